import {ZolvaIcon} from '../ZolvaIcon';

type EyeIconProps = {isHidden: boolean; onPress: () => void; testID?: string};

export function EyeIcon({isHidden, onPress, testID}: EyeIconProps) {
  return (
    <ZolvaIcon
      testID={testID}
      aria-label={isHidden ? 'Show PIN' : 'Hide PIN'}
      icon={isHidden ? 'PasswordHide' : 'Password'}
      customSize={24}
      onPress={onPress}
    />
  );
}
