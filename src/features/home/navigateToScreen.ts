import {navigateByName} from '@/core/navigation/navigationRef';
import {openLink} from '@/platform/links';
import {showMissingPage} from '@/shell/webView/missingPage';
import {destinationOf, isNewDataShareEnabled, type Navigable} from './appletTargets';
import {checkPermissions} from './hotSpot/checkPermissions';
import {namesHotSpot} from './hotSpot/hotSpotRules';

/** Opens what a server's tile, promotion or banner leads to, in the app or outside it. Never fails. */
export async function navigateToScreen(record: Navigable) {
  if (namesHotSpot(record.title) && !(await checkPermissions())) return;

  const destination = destinationOf(record, isNewDataShareEnabled());
  if (!destination) return;
  if (destination === 'noAddress') showMissingPage();
  else if ('route' in destination) navigateByName(destination.route, destination.params);
  else if (!(await openLink(destination.outside))) showMissingPage();
}
