/*
 * Offers the two ways to receive a document: saving it on the device or having it sent by email.
 * Choosing email swaps the whole view for the form, which hands control back once its outcome was
 * told elsewhere. The download state is held here, above that switch, so it survives a visit to
 * the form. Each row carries its own action, and the list simply calls the one that was tapped.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {ItemisedBillingScreen} from '@/core/analytics/testIds';
import {textOf} from '@/core/format/values';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {queryClient} from '@/core/query/queryClient';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {MUTED, Panel, SPACING} from '../components/layout';
import {contentOf, type BillingDocument, type DocumentReply} from './billingDocument';
import {useDocumentOptions} from './queries';
import {SendEmail} from './SendEmail';
import {useDownload} from './useDownload';

type DocumentActionsProps = {
  transaction: BillingDocument;
  /** Without it a download waits for the document, or fetches it anew. */
  downloadContent?: DocumentReply;
  /** The caller's fetch of the document has failed. */
  hasFailed?: boolean;
};

type Mode = 'All' | 'Email';

const DownloadTitle = {default: 'Download now', loading: 'Downloading...', complete: 'Download', retry: 'Try again'};

export function DocumentActions({transaction, downloadContent, hasFailed}: DocumentActionsProps) {
  const [mode, setMode] = useState<Mode>('All');
  const {downloadFile, isLoading, error, isComplete} = useDownload();
  // The same number and reference give the same query key as in the itemised bill's sheet, so a
  // download can join a fetch still running there.
  const options = useDocumentOptions(textOf(transaction.reference));

  // Content at hand is used directly; when it is missing or empty, the query is fetched instead.
  // The name is the current time in milliseconds, so repeated downloads get different names, and
  // the extension is added on saving.
  const download = useGuardedAction(() => {
    const content = contentOf(downloadContent);
    return downloadFile(String(Date.now()), () => (content ? {content} : queryClient.fetchQuery(options)));
  });

  // The order matters: loading comes first, so a retry shows progress although the caller's
  // failure flag may still be set, and a failure outranks an earlier completed download.
  function downloadRow() {
    if (isLoading) return {title: DownloadTitle.loading, itemIcon: 'Download'};
    if (error || hasFailed) return {title: DownloadTitle.retry, itemIcon: 'Refresh'};
    return {title: isComplete ? DownloadTitle.complete : DownloadTitle.default, itemIcon: 'Download'};
  }

  if (mode === 'Email') return <SendEmail transaction={transaction} onTold={() => setMode('All')} />;
  return (
    <View style={{gap: SPACING}}>
      <ZolvaHeading customSize={24} paddingBottom={false}>
        {`${textOf(transaction.title)} ${textOf(transaction.billType)}.`}
      </ZolvaHeading>
      <ZolvaText customSize={16} mutedOpacity={MUTED}>
        How would you like to receive this document?
      </ZolvaText>
      <Panel padding={false}>
        <ZolvaListView
          testID={ItemisedBillingScreen.DOWNLOAD}
          items={[
            {...downloadRow(), disablePressable: isLoading, act: (): void => void download()},
            {title: 'eMail', itemIcon: 'Email', act: () => setMode('Email')},
          ]}
          hasItemsDivider
          clearHitState
          onPress={({selectedItem}) => selectedItem.act()}
        />
      </Panel>
    </View>
  );
}
