import {View} from 'react-native';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';

export function GlowingAvatar({avatar, onPress}: {avatar: string; onPress: () => void}) {
  return (
    <View>
      <ZolvaGlow distance={120} />
      <ZolvaAvatar
        source={avatar || 'defaultAvatar'}
        size={104}
        align="center"
        aria-label="Change profile picture"
        onPress={onPress}
      />
    </View>
  );
}
