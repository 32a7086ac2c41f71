import {LandingScreen} from '@/core/analytics/testIds';
import {ENV} from '@/core/config/buildFlags';
import {settings} from '@/core/settings';
import {ZolvaButton, type ZolvaButtonProps} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import {device} from '@/platform/device';
import {TextLink} from './TextLink';

export function LoginButton(props: ZolvaButtonProps) {
  return <ZolvaButton testID={LandingScreen.LOGIN} text="Log in" fullWidth {...props} />;
}

export function RegisterButton(props: ZolvaButtonProps) {
  return <ZolvaButton testID={LandingScreen.REGISTRATION} text="Register" fullWidth {...props} />;
}

export function SelfRicaLink({color, onPress}: {color: string; onPress: () => void}) {
  return (
    <TextLink testID={LandingScreen.SELF_RICA} bold colorFixed={color} onPress={onPress}>
      Self RICA
    </TextLink>
  );
}

export function VersionLine({color}: {color: string}) {
  const {appVersion, buildNumber} = device.readFacts();
  return (
    <ZolvaText customSize={11} align="center" colorFixed={color}>
      {`V${appVersion} (${buildNumber}) ${settings.ENV === ENV.staging ? '- Staging' : ''}`}
    </ZolvaText>
  );
}
