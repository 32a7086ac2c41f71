import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {getPlexanoPaymentURL} from '@/core/api/subscription';
import {log} from '@/core/log';
import {navigateByName} from '@/core/navigation/navigationRef';
import {showLoading, showResult} from '@/core/stores/overlay';
import {showMissingPage} from '@/shell/webView/missingPage';
import {contentField, MISSED_PAYMENT, type NotificationCardItem} from './cards';

function openPage(url: unknown) {
  if (url) navigateByName('WebviewScreen', {url});
  else showMissingPage();
}

/** A payment page serves one payment, so every tap asks for a new one. */
async function openPaymentPage(content: unknown) {
  const release = showLoading();
  try {
    const msisdn = contentField(content, 'msisdn') ?? '';
    const answer = await getPlexanoPaymentURL(msisdn, contentField(content, 'pricePlanId') ?? '');
    openPage(answer?.orderRedirectUrl);
  } catch (error) {
    log.warn('getPlexanoPaymentURL error:', error);
    showResult(TECHNICAL_ISSUE);
  }
  release();
}

/** Opens the target of a card that has one. */
export async function openCard({type, content, navStack, navScreen, navParams}: NotificationCardItem) {
  if (type === MISSED_PAYMENT) await openPaymentPage(content);
  else if (navStack) navigateByName(navStack, {screen: navScreen, params: navParams});
  else openPage(navParams.url);
}
