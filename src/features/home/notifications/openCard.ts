import {navigateByName} from '@/core/navigation/navigationRef';
import {showMissingPage} from '@/shell/webView/missingPage';
import type {NotificationCardItem} from './cards';

/** Opens the target of a card that has one. */
export function openCard({navStack, navScreen, navParams}: NotificationCardItem) {
  if (navStack) navigateByName(navStack, {screen: navScreen, params: navParams});
  else if (navParams.url) navigateByName('WebviewScreen', {url: navParams.url});
  else showMissingPage();
}
