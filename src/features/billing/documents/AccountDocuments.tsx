/*
 * Shows the statements or the invoices of the default number's billing account. Both tabs run the
 * same component and differ only in a constant that carries the fetch, the texts and the bill
 * type. The query's result is combined with the loading of the linked numbers and passed to the
 * list, and a tapped row goes to the viewer. Customers who are not businesses also get the account
 * card above the list.
 */
import {useQuery} from '@tanstack/react-query';
import {getInvoices, getStatements} from '@/core/api/billing';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {FallOut} from '@/shell/FallOut';
import {documentAccountOf, useDefaultRecord, useIsBusiness, useSegment} from '../account';
import {Section} from '../components/layout';
import {AccountSwitcher} from '../details/AccountSwitcher';
import {DETAILS_FAILED, useAccountSwitcher} from '../details/useBillingAccount';
import {loadAfter} from '../load';
import {BILL_TYPES, documentsOf, type BillingDocument, type BillType} from './billingDocument';
import {DocumentList, type ListWords} from './DocumentList';
import {useOpenDocument} from './queries';

type Kind = {
  name: string;
  /**
   * The parameters are those of the statements call, and the invoices call is given the same ones
   * in the same order: number, billing account, account, segment.
   */
  fetch: (...account: Parameters<typeof getStatements>) => Promise<BillingDocument[]>;
  pageTitle: string;
  billType: BillType;
  containerId?: string;
  words: ListWords;
};

/**
 * The name is the first part of the query key, so it must differ between kinds or they would share
 * cached rows.
 */
const STATEMENTS: Kind = {
  name: 'statements',
  fetch: async (...account) => documentsOf((await getStatements(...account)).statements, 'Statement'),
  pageTitle: 'Your statement',
  billType: BILL_TYPES.STATEMENT,
  words: {
    failed: 'Your statements couldn’t load.',
    empty: "You don't have any statements for this month.",
    listId: 'billing-statements',
    toggleId: 'billing-statements-show-more',
  },
};

const INVOICES: Kind = {
  name: 'invoices',
  fetch: async (...account) => documentsOf((await getInvoices(...account)).invoices, 'Invoice'),
  pageTitle: 'Your invoice',
  billType: BILL_TYPES.INVOICE,
  containerId: 'billing-invoices-container',
  words: {
    failed: 'Your invoices couldn’t load.',
    empty: "You don't have any invoice for this month.",
    listId: 'billing-invoices-transactions',
    toggleId: 'billing-invoices-show-more',
    isIntroMuted: true,
  },
};

export const Statements = () => <AccountDocuments kind={STATEMENTS} />;

export const Invoices = () => <AccountDocuments kind={INVOICES} />;

/** One kind of document of the default number's billing account. */
function AccountDocuments({kind}: {kind: Kind}) {
  const {msisdn, linkedNumbersData} = useDataContext();
  const record = useDefaultRecord();
  const segment = useSegment();
  const isBusiness = useIsBusiness();
  const open = useOpenDocument(kind.pageTitle);
  const billingAccount = textOf(record?.billingAccount);
  // The query stays idle until the record yields a document account, so no request goes out with
  // an empty one.
  const query = useQuery({
    queryKey: [kind.name, msisdn, billingAccount],
    queryFn: () => kind.fetch(msisdn, billingAccount, textOf(record?.account), segment),
    enabled: documentAccountOf(record, isBusiness) !== '',
  });

  // The bill type is put on a copy of the row, which leaves the cached row as it was fetched; the
  // email form later sends that type along.
  return (
    <Section testID={kind.containerId}>
      {!isBusiness && <AccountCard />}
      <DocumentList
        {...kind.words}
        load={loadAfter(linkedNumbersData, query)}
        onOpen={row => void open({...row, billType: kind.billType})}
      />
    </Section>
  );
}

/**
 * Being a component of its own, it runs the account query only when mounted, so a business
 * customer does not trigger it. What remains after the two names taken out is passed on as the
 * switcher's props.
 */
function AccountCard() {
  const {fetchBillingDetails, hasFailed, ...account} = useAccountSwitcher();
  if (hasFailed) return <FallOut customHeading={DETAILS_FAILED} refetch={fetchBillingDetails} />;
  return <AccountSwitcher {...account} />;
}
