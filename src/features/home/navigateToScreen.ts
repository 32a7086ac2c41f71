import {navigateByName} from '@/core/navigation/navigationRef';
import {openLink} from '@/platform/links';
import {showMissingPage} from '@/shell/webView/missingPage';
import {destinationOf, isNewDataShareEnabled, type Navigable} from './appletTargets';
import {checkPermissions} from './hotSpot/checkPermissions';
import {namesHotSpot} from './hotSpot/hotSpotRules';

/**
 * Opens what a server's tile, promotion or banner leads to, in the app or outside it. Never fails. `complete` adds what
 * must be fresh, such as the token, which the hot-spot gate may renew.
 */
export async function navigateToScreen(record: Navigable, complete = () => record) {
  if (namesHotSpot(record.title) && !(await checkPermissions())) return;

  const destination = destinationOf(complete(), isNewDataShareEnabled());
  if (!destination) return;
  if (destination === 'noAddress') showMissingPage();
  else if ('route' in destination) navigateByName(destination.route, destination.params);
  else if (!(await openLink(destination.outside))) showMissingPage();
}
