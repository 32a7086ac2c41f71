/*
 * Shows a fetched statement or invoice as a PDF, with a menu for downloading or emailing it. The
 * document travels in the route parameters, so the screen itself does not fetch on opening. An
 * empty or unreadable document leads to a retry, which fetches again and navigates here with new
 * content. Where PDFs can't be shown, a notice opens the same menu as the header button does.
 */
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
import {FallOut} from '@/shell/FallOut';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {BillingNotice} from '../components/BillingNotice';
import {Section} from '../components/layout';
import {contentOf, type BillingDocument, type DocumentReply} from './billingDocument';
import {DocumentActions} from './DocumentActions';
import {DOCUMENT_FAILED, useOpenDocument} from './queries';

/**
 * Adds this screen's parameters to the app's shared route types, which is what lets the screen
 * props below be typed by name.
 */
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
  const reopen = useOpenDocument(title);
  const base64Data = contentOf(content);
  // The sheet gets the content already fetched, so downloading from it needs no second request
  // unless that content is empty.
  const openMenu = () => setIsMenuOpen(true);

  // Parameters from a link are refused even if they look complete, and so is a missing
  // transaction. This return has to stay below the hooks, which must run in the same order on each
  // render.
  if (isFromLink(route.params) || !isRecord(currentTransaction)) return <DeadEndPage title="Billing" />;

  // The content is the viewer's key, so new content mounts a fresh one and clears the unreadable
  // mark. Identical content keeps the old mount, and with it the mark.
  return (
    <ZolvaSafeAreaView
      pageTitle={title}
      routeTitle="Billing"
      scrollEnabled={false}
      navStackCloseButton
      navStackCloseButtonPressed={goBack}
      customNavCloseButton="EllipsisVertical"
      isEnableCustomNavCloseButtonPressed
      customNavCloseButtonPressed={openMenu}>
      <PdfViewScreen
        key={base64Data}
        base64Data={base64Data}
        title={title}
        onDownload={openMenu}
        onRetry={() => reopen(currentTransaction)}
      />
      <ZolvaBottomSheet aria-label={title} open={isMenuOpen} setOpen={setIsMenuOpen} closeButtonText="Close">
        <DocumentActions transaction={currentTransaction} downloadContent={content} />
      </ZolvaBottomSheet>
    </ZolvaSafeAreaView>
  );
}

type PdfViewScreenProps = {base64Data: string; title: string; onDownload: () => void; onRetry: () => unknown};

function PdfViewScreen({base64Data, title, onDownload, onRetry}: PdfViewScreenProps) {
  const insets = useSafeInsets();
  // The initial value is read only on mounting, so empty content starts out as unreadable; later
  // only an error from the PDF view sets it.
  const [isUnreadable, setIsUnreadable] = useState(!base64Data);

  // Checked before the browser's ability, so a document that failed offers a retry even where PDFs
  // can't be shown.
  if (isUnreadable) return <FallOut customHeading={DOCUMENT_FAILED} refetch={onRetry} />;
  if (!canShowPdf()) {
    return (
      <Section>
        <BillingNotice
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
