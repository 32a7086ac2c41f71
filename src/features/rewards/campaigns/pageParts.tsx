import {useEffect, useState, type ReactNode} from 'react';
import {Animated, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {useNativeDriver} from '@/platform/animation';

export type CampaignPageProps = {closeCampaignScreenEvent?: () => void};

export const GLOW = 'rgba(255, 255, 255, 0.2)';

type FadeInProps = {duration?: number; style?: StyleProp<ViewStyle>; children: ReactNode};

export function FadeIn({duration = 1000, style, children}: FadeInProps) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {toValue: 1, duration, useNativeDriver});
    fade.start();
    return () => fade.stop();
  }, [opacity, duration]);

  return <Animated.View style={[style, {opacity}]}>{children}</Animated.View>;
}

export function PageButton({text, bottom, onPress}: {text: string; bottom: number; onPress?: () => void}) {
  const insets = useSafeInsets();
  return (
    <View style={{position: 'absolute', left: 0, right: 0, bottom: Math.max(bottom, insets.bottom + 16)}}>
      <ZolvaButton text={text} align="center" onPress={onPress} />
    </View>
  );
}
