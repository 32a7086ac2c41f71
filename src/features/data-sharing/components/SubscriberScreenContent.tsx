import type {ReactNode} from 'react';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {textOf} from '@/core/format/values';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaContactList} from '@/design-system/ZolvaContactList';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import type {SubscriberLogic} from '../logic/useDataShareHandlers';
import {parseSubscriberBalance} from '../rules/format';
import {BeneficiaryView, UnknownMaster} from './BeneficiaryView';
import {MasterView, type MasterTexts} from './MasterView';
import {balanceRenderer, FRAME, LOAD_FAILED, LoadFailed, REFRESH_HINT, WHICH_NUMBER} from './parts';

type SubscriberScreenContentProps = {
  logic: SubscriberLogic;
  texts: MasterTexts;
  onNumberChosen: (msisdn: string) => void;
  /** Stays open whatever the page shows, so that no failure or half-made choice is lost to a reload. */
  sheet: ReactNode;
};

function balanceOf(number: LinkedNumberSummary) {
  const {value, uom} = number.shareableBundle?.totalRemaining ?? {};
  return textOf(value) && textOf(uom) ? `${value} ${uom}` : parseSubscriberBalance(number);
}

/** One number's sharing, as its master or as a beneficiary, with the phone book. */
export function SubscriberScreenContent({logic, texts, onNumberChosen, sheet}: SubscriberScreenContentProps) {
  const {msisdn, queries, linkedNumbers = []} = logic;
  const isBeneficiary = queries.subscriberDetails?.isDataShareBenefeciary;
  const linkedContacts = linkedNumbers
    .filter(number => textOf(number.msisdn) !== msisdn)
    .map(number => ({phoneNumbers: [{label: 'Home', number: textOf(number.msisdn)}]}));

  function body() {
    if (queries.isLoading || logic.isBalanceLoading) return <AppLoadingScreen bgColor="transparent" />;
    if (isBeneficiary && !queries.beneficiaries?.masterMsisdn) return <UnknownMaster logic={logic} />;
    return (
      <>
        {logic.hasFailed && <LoadFailed logic={logic} />}
        {isBeneficiary ? <BeneficiaryView logic={logic} /> : <MasterView logic={logic} texts={texts} />}
      </>
    );
  }

  return (
    <>
      <ZolvaSafeAreaView
        {...FRAME}
        headerBar={!isBeneficiary}
        headerBarContent={{
          numberSwitch: true,
          dropdownTitle: WHICH_NUMBER,
          shownNumber: msisdn,
          linkedNumberCustomContent: linkedNumbers.map(number => balanceRenderer(balanceOf(number))),
          onNumberChosen,
        }}
        pageError={queries.subscriberDetailsError && !queries.subscriberDetails}
        pageErrorTitle={LOAD_FAILED}
        pageErrorSubTitle={REFRESH_HINT}
        pageErrorBusyLoading={logic.isRefreshing}
        pageErrorBtnPressed={logic.handleRefresh}>
        {body()}
      </ZolvaSafeAreaView>
      <ZolvaContactList
        showList={logic.showContactList}
        linkedContacts={linkedContacts}
        customNewNumberHeader="Share data with a new number."
        onContactSelected={logic.handleContactSelected}
        onDismiss={logic.handleContactListDismissed}
      />
      {sheet}
    </>
  );
}
