import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {RefreshControl} from '@/platform/refreshControl';
import {getUsageText} from '../records/format';
import type {SubscriberLogic} from '../records/useDataShareHandlers';
import {InfoLink, SPACING, TermsPage} from './parts';

export const LOAD_FAILED = "Your DataShare couldn't load.";

/** Who shares with this number, how much of it is used, and the way to stop. */
export function BeneficiaryView({logic}: {logic: SubscriberLogic}) {
  const list = logic.queries.beneficiaries;

  if (!list?.masterMsisdn) {
    return (
      <TermsPage refreshControl={<RefreshControl refreshing={logic.isRefreshing} onRefresh={logic.handleRefresh} />}>
        <ZolvaAlert
          theme="opaque"
          composition="left"
          align="left"
          icon="Fault"
          customIconSize={24}
          boldTitle
          title={LOAD_FAILED}
          body="Swipe down to refresh the page"
          closeIcon={false}
          shadow={false}
        />
      </TermsPage>
    );
  }

  return (
    <TermsPage
      button={
        <ZolvaButton
          text="Stop receiving data"
          align="center"
          showLoader={logic.isLoading}
          disabled={logic.isLoading}
          onPress={() => logic.setPanel({kind: 'stopReceiving'})}
        />
      }>
      <View style={styles.top}>
        <ZolvaHeading size="small" align="center" paddingBottom={false}>
          {formatPhoneNumberWithSpacing(list.masterMsisdn) || 'Invalid number'}
        </ZolvaHeading>
        <ZolvaHeading size="small" align="center" paddingBottom={false}>
          is sharing data with you.
        </ZolvaHeading>
      </View>
      <InfoLink text="Learn more about DataShare" onPress={() => logic.setPanel({kind: 'info'})} />
      <ZolvaCard pressable={false} maxWidth={false} border shadow={false} customBorderRadius={24} minHeight={0}>
        <ZolvaText bold align="center">
          {getUsageText(list.beneficiaryListDetails?.[0])}
        </ZolvaText>
      </ZolvaCard>
      <ZolvaText align="center">
        {"To share data with somebody else, you'll need to leave this DataShare group."}
      </ZolvaText>
    </TermsPage>
  );
}

const styles = StyleSheet.create({top: {paddingTop: 2 * SPACING}});
