import {format} from 'date-fns/format';
import {View} from 'react-native';
import {ENV} from '@/core/config/buildFlags';
import {settings} from '@/core/settings';
import {ZolvaText} from '@/design-system/ZolvaText';
import {device} from '@/platform/device';

const LOOK = {size: 'small', align: 'center', mutedOpacity: 0.64} as const;

export function BuildLines() {
  const {appVersion, buildNumber} = device.readFacts();
  const builtAt = Date.parse(settings.BUILD_DATE);
  return (
    <View>
      <ZolvaText
        {...LOOK}>{`V${appVersion} (${buildNumber})${settings.ENV === ENV.staging ? ' - Staging' : ''}`}</ZolvaText>
      {!Number.isNaN(builtAt) && <ZolvaText {...LOOK}>Last updated {format(builtAt, 'd MMM yyyy HH:mm')}</ZolvaText>}
    </View>
  );
}
