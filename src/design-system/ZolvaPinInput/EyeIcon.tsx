import {Pressable} from 'react-native';
import {usePressDelay} from '@/core/usePressDelay';
import {ZolvaIcon} from '../ZolvaIcon';

type EyeIconProps = {isHidden: boolean; onPress: () => void; testID?: string};

export function EyeIcon({isHidden, onPress, testID}: EyeIconProps) {
  const {pressed, press} = usePressDelay(onPress);
  return (
    <Pressable role="button" aria-label={isHidden ? 'Show PIN' : 'Hide PIN'} hitSlop={12} onPress={() => press()}>
      <ZolvaIcon
        testID={testID}
        icon={isHidden ? 'PasswordHide' : 'Password'}
        customSize={24}
        pressable={false}
        hitState={pressed}
      />
    </Pressable>
  );
}
