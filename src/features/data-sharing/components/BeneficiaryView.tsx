import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {RefreshControl} from '@/platform/refreshControl';
import type {SubscriberLogic} from '../logic/useDataShareHandlers';
import {getUsageText} from '../rules/format';
import {InfoLink, LoadFailed, PageWithTerms, SPACING} from './parts';

/** For a number that receives data, while it is not known from whom. */
export const UnknownMaster = ({logic}: {logic: SubscriberLogic}) => (
  <PageWithTerms refreshControl={<RefreshControl refreshing={logic.isRefreshing} onRefresh={logic.handleRefresh} />}>
    <View style={styles.flush}>
      <LoadFailed logic={logic} hint="Swipe down to refresh the page" />
    </View>
  </PageWithTerms>
);

/** Who shares with this number, how much of it is used, and the way to stop. */
export function BeneficiaryView({logic}: {logic: SubscriberLogic}) {
  const {masterMsisdn = '', beneficiaryListDetails} = logic.queries.beneficiaries ?? {};

  return (
    <PageWithTerms
      button={
        <ZolvaButton
          text="Stop receiving data"
          align="center"
          showLoader={logic.isLoading}
          disabled={logic.isLoading}
          onPress={() => logic.setPanel({kind: 'stopReceiving', from: masterMsisdn})}
        />
      }>
      <View style={styles.top}>
        <ZolvaHeading size="small" align="center" paddingBottom={false}>
          {formatPhoneNumberWithSpacing(masterMsisdn) || 'Invalid number'}
        </ZolvaHeading>
        <ZolvaHeading size="small" align="center" paddingBottom={false}>
          is sharing data with you.
        </ZolvaHeading>
      </View>
      <InfoLink text="Learn more about DataShare" onPress={() => logic.setPanel({kind: 'info'})} />
      <ZolvaCard pressable={false} maxWidth={false} border shadow={false} customBorderRadius={24} minHeight={0}>
        <ZolvaText bold align="center">
          {getUsageText(beneficiaryListDetails?.[0])}
        </ZolvaText>
      </ZolvaCard>
      <ZolvaText align="center">
        {"To share data with somebody else, you'll need to leave this DataShare group."}
      </ZolvaText>
    </PageWithTerms>
  );
}

const styles = StyleSheet.create({
  top: {paddingTop: 2 * SPACING},
  // The notice brings its own padding.
  flush: {marginHorizontal: -SPACING},
});
