import {queryOptions} from '@tanstack/react-query';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {getPdfBase64} from '@/core/api/billing';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigate} from '@/core/navigation/navigationRef';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {showLoading, showResult} from '@/core/stores/overlay';
import {contentOf, type BillingDocument} from './billingDocument';

export const DOCUMENT_FAILED = 'Your document couldn’t load.';

/** The query for a document's PDF. Every document goes by the default number, and none outlives what shows it. */
export function useDocumentOptions(reference: string) {
  const msisdn = useDefaultMsisdn();
  return queryOptions({
    queryKey: ['billDocument', msisdn, reference],
    queryFn: async () => {
      const content = reference && contentOf(await getPdfBase64(msisdn, reference));
      if (!content) throw new Error('The document is empty');
      return {content};
    },
    gcTime: 0,
  });
}

/** Fetches a document under the loader and opens it in the viewer, unless the user has left meanwhile. */
export function useOpenDocument(pageTitle: string) {
  const msisdn = useDefaultMsisdn();
  const isStillShown = useIsStillShown();

  return useGuardedAction(async (currentTransaction: BillingDocument) => {
    const release = showLoading();
    const {reference} = currentTransaction;
    const content = reference ? await getPdfBase64(msisdn, reference).catch(() => null) : null;
    release();
    if (!isStillShown()) return;
    if (!content) return showResult({...TECHNICAL_ISSUE, title: DOCUMENT_FAILED});
    const params = {pageTitle, currentTransaction, content};
    navigate('AccountManagementStack', {screen: 'ViewStatementInvoice', params});
  });
}
