/*
 * Lists the itemised bills of one number, which the user can switch without changing the app's
 * default number. The choice is resolved to a record, and its number and document account drive
 * the list of months. Opening a month depends on the customer: a business goes to the PDF viewer,
 * others get a sheet with the usage lines.
 */
import {useState} from 'react';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {documentAccountOf, useDefaultRecord, useIsBusiness} from '../account';
import {Section} from '../components/layout';
import {NumberSwitch} from '../components/NumberSwitch';
import {BILL_TYPES, type BillingDocument} from '../documents/billingDocument';
import {DocumentList} from '../documents/DocumentList';
import {useOpenDocument} from '../documents/queries';
import {ItemisedBill} from './ItemisedBill';
import {useItemisedBills, type BilledNumber} from './queries';

/** Keeps a number of its own, which the page's other tabs do not follow. */
export function ItemisedBilling() {
  const numbers = useDataContext().linkedNumbersData.data ?? [];
  const defaultRecord = useDefaultRecord();
  const isBusiness = useIsBusiness();
  const [chosen, setChosen] = useState<string>();

  // Before a choice, or when the chosen number is no longer among the linked ones, the default
  // record applies.
  const record = numbers.find(({msisdn}) => msisdn === chosen) ?? defaultRecord;
  const msisdn = textOf(record?.msisdn);
  // Only numbers marked exactly "PREPAID" are left out, so one without a type stays selectable.
  const contracts = numbers.filter(({subscriberType}) => subscriberType !== 'PREPAID');

  // The number as key remounts the months on a switch, which closes an open bill and collapses the
  // list, so nothing of the previous number remains on view.
  return (
    <>
      <NumberSwitch numbers={contracts} msisdn={msisdn} select={setChosen} />
      <Months key={msisdn} number={{msisdn, account: documentAccountOf(record, isBusiness)}} />
    </>
  );
}

function Months({number}: {number: BilledNumber}) {
  const isBusiness = useIsBusiness();
  const load = useItemisedBills(number);
  const openDocument = useOpenDocument('Your itemised bill');
  // Doubles as the open state of the sheet: it is mounted while a bill is set, and dismissing it
  // clears the bill.
  const [bill, setBill] = useState<BillingDocument>();

  function open(row: BillingDocument) {
    // A business row is sent on as an invoice, so that is the type its heading and email request
    // carry.
    if (isBusiness) void openDocument({...row, billType: BILL_TYPES.INVOICE});
    else setBill({...row, billType: BILL_TYPES.ITEMISED_BILL});
  }

  return (
    <Section>
      <DocumentList
        load={load}
        failed="Your itemised bills couldn’t load."
        empty="You don't have any itemised bill for this month."
        listId="billing-itemised-bills"
        toggleId="billing-itemised-bills-show-more"
        isIntroMuted
        onOpen={open}
      />
      {bill && (
        <ZolvaBottomSheet
          open
          aria-label="Your itemised bill."
          scrollEnabled={false}
          paddingContent={false}
          closeButtonText="Close"
          onDismiss={() => setBill(undefined)}>
          <ItemisedBill key={bill.reference} selectedBill={bill} number={number} />
        </ZolvaBottomSheet>
      )}
    </Section>
  );
}
