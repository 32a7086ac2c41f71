import {useState} from 'react';
import {View} from 'react-native';
import {textOf} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {isFromLink} from '@/core/navigation/fromLink';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useGoBack} from '@/core/navigation/useGoBack';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {canShowPdf, PdfView} from '@/platform/pdf';
import {replayMask} from '@/platform/sessionReplay';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Section} from '../components/layout';
import {Notice} from '../components/Notice';
import {contentOf, type BillingDocument, type DocumentReply} from './billingDocument';
import {DocumentActions} from './DocumentActions';
import {DOCUMENT_FAILED} from './queries';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ViewStatementInvoice: {pageTitle?: string; currentTransaction?: BillingDocument; content?: DocumentReply};
  }
}

export function ViewStatementInvoice({route}: ScreenProps<'ViewStatementInvoice'>) {
  const {pageTitle, currentTransaction, content} = route.params ?? {};
  const goBack = useGoBack();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const title = textOf(pageTitle);
  const base64Data = contentOf(content);
  const openMenu = () => setIsMenuOpen(true);

  // Opened without a document, there is nothing to download or send.
  const menu = isRecord(currentTransaction) && {
    navStackCloseButton: true,
    navStackCloseButtonPressed: goBack,
    customNavCloseButton: 'EllipsisVertical',
    isEnableCustomNavCloseButtonPressed: true,
    customNavCloseButtonPressed: openMenu,
  };

  if (isFromLink(route.params)) return <DeadEndPage title="Billing" />;

  return (
    <ZolvaSafeAreaView
      pageTitle={title}
      routeTitle="Billing"
      scrollEnabled={false}
      customNavCloseButton="ChevronLeft"
      {...menu}>
      <PdfViewScreen key={base64Data} base64Data={base64Data} title={title} onDownload={openMenu} />
      {currentTransaction && (
        <ZolvaBottomSheet open={isMenuOpen} setOpen={setIsMenuOpen} closeButtonText="Close">
          <DocumentActions transaction={currentTransaction} downloadContent={content} />
        </ZolvaBottomSheet>
      )}
    </ZolvaSafeAreaView>
  );
}

type PdfViewScreenProps = {base64Data: string; title: string; onDownload: () => void};

function PdfViewScreen({base64Data, title, onDownload}: PdfViewScreenProps) {
  const insets = useSafeInsets();
  const [isUnreadable, setIsUnreadable] = useState(!base64Data);

  if (isUnreadable) {
    return (
      <Section>
        <Notice title={DOCUMENT_FAILED} body="Please try again later." />
      </Section>
    );
  }
  if (!canShowPdf()) {
    return (
      <Section>
        <Notice
          icon="Info"
          title="This browser can’t show your document."
          body="Download it, or have it sent to you by eMail."
          action={{text: 'Get your document', onPress: onDownload}}
        />
      </Section>
    );
  }
  return (
    <View {...replayMask} style={{flex: 1, marginBottom: insets.bottom}}>
      <PdfView base64={base64Data} label={title} onError={() => setIsUnreadable(true)} />
    </View>
  );
}
