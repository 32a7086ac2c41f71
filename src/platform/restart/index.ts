import {reloadAppAsync} from 'expo';
import {incomingLinks} from '../incomingLinks';

export function restartApp() {
  void incomingLinks
    .skipLaunchLinkOnce()
    .catch(() => {})
    .then(() => reloadAppAsync());
}
