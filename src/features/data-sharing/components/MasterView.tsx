import {StyleSheet, View} from 'react-native';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {SubscriberLogic} from '../logic/useDataShareHandlers';
import {allowActivity, isCounted, remainingActivityCount, showsSlots, slotsOf} from '../rules/allowance';
import {InfoLink, MUTED, PageWithTerms, SPACING} from './parts';
import {BeneficiaryPicker, ContactPicker} from './slotCards';

/** What the two sets of screens spell differently. */
export type MasterTexts = {limitReached: string; cannotShareUntil: string};

type ViewProps = {logic: SubscriberLogic; texts: MasterTexts};

/** The shareable balance, the opt-in switch and the group, for every number that is no beneficiary. */
export function MasterView({logic, texts}: ViewProps) {
  return (
    <PageWithTerms>
      <View style={styles.top}>
        <InfoLink text="Shareable data balance" onPress={() => logic.setPanel({kind: 'info'})} />
        {logic.shareableBundle !== undefined && (
          <ZolvaHeading customSize={48} align="center">
            {logic.shareableBundle || '0 GB'}
          </ZolvaHeading>
        )}
        <ZolvaSwitch
          aria-label="Share my data"
          value={logic.hasOptedIn}
          changeOnPress={false}
          disabled={logic.isProcessingError || logic.isLoading || !logic.queries.subscriberDetails}
          onPress={isOn => (isOn ? logic.handleOptInDataShare() : logic.setPanel({kind: 'stopSharing'}))}
        />
      </View>
      <Group logic={logic} texts={texts} />
    </PageWithTerms>
  );
}

function Group({logic, texts}: ViewProps) {
  const {queries, hasOptedIn} = logic;

  // An unknown group is not drawn as an empty one. That it could not be loaded is told above.
  if (queries.beneficiariesError && !queries.beneficiaries) return null;
  if (showsSlots(queries.beneficiaries, hasOptedIn)) {
    return (
      <>
        <Slots logic={logic} />
        <EditsLeft logic={logic} texts={texts} />
      </>
    );
  }
  return (
    <View style={styles.limitReached}>
      <ZolvaText bold customSize={24} align="center">
        {`You've reached your limit of ${queries.beneficiaries?.dataShareDetails?.allowableActivityCount} edits for this month.`}
      </ZolvaText>
      {!queries.subscriberLoading && (
        <ZolvaText customSize={16} align="center">{`${texts.cannotShareUntil}${queries.renewalDate}.`}</ZolvaText>
      )}
    </View>
  );
}

function Slots({logic}: {logic: SubscriberLogic}) {
  const {beneficiaries, beneficiariesError} = logic.queries;
  const isDarkMode = useIsDarkMode();

  return (
    <View style={styles.grid}>
      {slotsOf(beneficiaries).map((slot, place) => (
        <View key={place} style={styles.cell}>
          {slot.beneficiaryMsisdn ? (
            <BeneficiaryPicker
              beneficiary={slot}
              isDarkMode={isDarkMode}
              hitState={logic.hitState}
              disabled={logic.isLoading}
              onPress={logic.handleBeneficiarySelected}
            />
          ) : (
            <ContactPicker
              hasOptedIn={logic.hasOptedIn}
              canAddContacts={!logic.isLoading && allowActivity(beneficiaries?.dataShareDetails)}
              beneficiariesError={beneficiariesError}
              onPress={logic.openContactList}
            />
          )}
        </View>
      ))}
    </View>
  );
}

function EditsLeft({logic, texts}: ViewProps) {
  const {beneficiaries, renewalDate} = logic.queries;
  const allowance = beneficiaries?.dataShareDetails;
  if (!isCounted(allowance)) return null;

  if (!allowActivity(allowance)) {
    return (
      <ZolvaAlert
        composition="left"
        icon="Fault"
        customTitleSize={13}
        title={`${texts.limitReached}\nYou can add or remove contacts again from\n${renewalDate}.`}
      />
    );
  }
  return (
    <View>
      <ZolvaText align="center" mutedOpacity={MUTED}>
        {`${remainingActivityCount(allowance)}/${allowance?.allowableActivityCount} edits (add or remove) remaining until`}
      </ZolvaText>
      <ZolvaText align="center" mutedOpacity={MUTED}>
        {renewalDate}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  top: {paddingBottom: 8},
  grid: {flexDirection: 'row', flexWrap: 'wrap', margin: -SPACING / 2},
  cell: {width: '50%', padding: SPACING / 2},
  limitReached: {gap: 8, padding: SPACING},
});
