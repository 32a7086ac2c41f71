import {useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useRechargeCatalogue} from '@/core/api/products';
import {formatPhoneNumberWithSpacing, parseRecipient} from '@/core/format/phone';
import {useDataContext} from '@/core/homeData/useDataContext';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaContactList, type ContactSelection} from '@/design-system/ZolvaContactList';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {isNumberRefused, useContactExistingMsisdn, useGiveWay} from '@/features/buy';
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {BearerTiles, TilePlaceholders} from './BearerTiles';
import {BAD_RECIPIENT, sendableTilesOf, type ChosenRecipient} from './recipient';

export function RechargeForOthers() {
  const {userEnabled} = useDataContext();
  const {recents, linked} = useContactExistingMsisdn();
  const [recipient, setRecipient] = useState<ChosenRecipient>();
  const [isUnreadable, setIsUnreadable] = useState(false);
  const catalogue = useRechargeCatalogue(recipient?.number ?? '', userEnabled);

  useGiveWay();

  function pick({name, phoneNumber}: ContactSelection) {
    const number = parseRecipient(phoneNumber);
    Keyboard.dismiss();
    setRecipient(number ? {name, number} : undefined);
    setIsUnreadable(!number);
  }

  function pickAgain() {
    setRecipient(undefined);
    setIsUnreadable(false);
  }

  const openBearer = useWhileShown((bundleType: string, msisdn: string) =>
    navigate('RechargeStack', {screen: 'RechargeScreen', params: {bundleType, someoneelse: true, msisdn}}),
  );

  return (
    <>
      {/* Hidden and not removed, so that it keeps the phone book and the search. */}
      <View style={recipient ? styles.hidden : styles.picker}>
        <ZolvaContactList
          someoneelse
          showList
          frame={ZolvaSafeAreaView}
          recentContacts={recents}
          linkedContacts={linked}
          onContactSelected={pick}
        />
      </View>
      {recipient && (
        <ZolvaSafeAreaView
          pageTitle="Buy for someone else"
          customNavCloseButton="Close"
          navCloseButtonAlign="right"
          isEnableCustomNavCloseButtonPressed
          customNavCloseButtonPressed={pickAgain}>
          <View style={styles.page}>
            <ZolvaHeading paddingBottom={false}>Choose something to send.</ZolvaHeading>
            <RecipientRow recipient={recipient} onEdit={pickAgain} />
            <ZolvaDivider />
            {catalogue.isLoading ? (
              <TilePlaceholders />
            ) : (
              <BearerTiles
                tiles={sendableTilesOf(catalogue.data)}
                onPress={name => openBearer(name, recipient.number)}
              />
            )}
            {catalogue.isLoadingError && <FallOut customHeading="Bundles couldn't load." refetch={catalogue.refetch} />}
          </View>
        </ZolvaSafeAreaView>
      )}
      <ZolvaBottomSheet
        {...BAD_RECIPIENT}
        open={isUnreadable || catalogue.data?.length === 0 || isNumberRefused(catalogue.error)}
        onDismiss={pickAgain}
        minHeightPercent={50}
        closeButtonText=""
        contentIcon="info"
        bottomButtonText="Choose contact"
        onBottomButtonPress={pickAgain}
      />
    </>
  );
}

function RecipientRow({recipient: {name, number}, onEdit}: {recipient: ChosenRecipient; onEdit: () => void}) {
  return (
    <View style={styles.recipient}>
      <ZolvaAvatar source="defaultAvatar" size={48} pressable={false} />
      <View style={styles.texts}>
        {!!name && (
          <ZolvaText bold customSize={16}>
            {name}
          </ZolvaText>
        )}
        <ZolvaText customSize={16}>{formatPhoneNumberWithSpacing(number)}</ZolvaText>
      </View>
      <ZolvaIcon
        testID="recharge-others-edit-button"
        icon="Edit"
        customSize={24}
        aria-label="Change recipient"
        onPress={onEdit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picker: {flex: 1},
  hidden: {display: 'none'},
  page: {gap: 24, padding: 16},
  recipient: {flexDirection: 'row', alignItems: 'center', gap: 16},
  texts: {flex: 1},
});
