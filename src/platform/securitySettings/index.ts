import {Linking} from 'react-native';
import {device} from '../device';

const HUAWEI_SECURITY_PAGE = 'content://com.huawei.systemmanager/security';

/** Opens the settings in which a finger or a face is enrolled, or the nearest page that the phone has. */
export function openSecuritySettings() {
  const opening =
    device.readFacts().brand === 'HUAWEI'
      ? Linking.openURL(HUAWEI_SECURITY_PAGE).catch(() => Linking.openSettings())
      : Linking.sendIntent('android.settings.SECURITY_SETTINGS').catch(() =>
          Linking.sendIntent('android.settings.SETTINGS'),
        );
  opening.catch(() => {});
}
