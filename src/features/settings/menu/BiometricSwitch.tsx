import {useEffect, useState} from 'react';
import {biometryUserEnabled, nativeBiometrics} from '@/core/session/biometrics';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaText} from '@/design-system/ZolvaText';

export function BiometricSwitch() {
  const [hasSensor, setHasSensor] = useState(false);
  const [isEnabled, setIsEnabled] = useState(() => biometryUserEnabled('get'));

  useEffect(() => void nativeBiometrics('biometryType').then(type => setHasSensor(Boolean(type))), []);

  if (!hasSensor) return <ZolvaText>Disabled</ZolvaText>;
  return (
    <ZolvaSwitch
      aria-label="Biometric access"
      align="right"
      value={isEnabled}
      onPress={isOn => setIsEnabled(biometryUserEnabled('set', isOn))}
    />
  );
}
