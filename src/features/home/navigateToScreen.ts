import {isKnownRoute, navigateByName} from '@/core/navigation/navigationRef';
import {openLink} from '@/platform/links';
import {showMissingPage} from '@/shell/webView/missingPage';
import {destinationOf, isNewDataShareEnabled, type Destination, type Navigable} from './appletTargets';
import {checkPermissions} from './hotSpot/checkPermissions';
import {namesHotSpot} from './hotSpot/hotSpotRules';

/** False when there is no such page, or none in this version of the app. */
async function open(destination: Destination) {
  if (destination === 'noAddress') return false;
  if ('outside' in destination) return openLink(destination.outside);
  if (!isKnownRoute(destination.route)) return false;
  navigateByName(destination.route, destination.params);
  return true;
}

/**
 * Opens what a server's tile, promotion or banner leads to, in the app or outside it. Never fails. `complete` adds what
 * must be fresh, such as the token, which the hot-spot gate may renew.
 */
export async function navigateToScreen(record: Navigable, complete = () => record) {
  if (namesHotSpot(record.title) && !(await checkPermissions())) return;

  const destination = destinationOf(complete(), isNewDataShareEnabled());
  if (destination && !(await open(destination))) showMissingPage();
}
