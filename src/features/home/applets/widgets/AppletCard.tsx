import {Image, type ImageProps} from 'expo-image';
import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import type {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import {ThemeContext, useIsDarkMode} from '@/design-system/theme';
import {ZolvaAnimatedToScreen} from '@/design-system/ZolvaAnimatedToScreen';
import {ZolvaCard, type CardPressEvent, type ZolvaCardProps} from '@/design-system/ZolvaCard';
import {ZolvaText, type ZolvaTextProps} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {imageAssets, type ImageKey} from '@/design-tokens/images';

export type AppletCardProps = Omit<ZolvaCardProps, 'children' | 'style' | 'onPress'> & {
  target?: {navStack?: IRoutesStack; navScreen: IRoutes; navParams?: object};
  /** In place of a target, for a tap that has more to do. */
  onOpen?: () => void;
  /** The first and the second button of the error face. */
  onRetry?: () => void;
  onContinue?: () => void;
  height?: number;
  contentStyle?: StyleProp<ViewStyle>;
  /** The pressed card swaps dark and light, so content that depends on the theme takes it from here. */
  children?: ReactNode | ((isDark: boolean) => ReactNode);
};

/** In place of the usual look: a ground of its own, the same in both themes and under the finger. */
export const BRAND_LOOK = {cardStyle2: false, customBorderRadius: 32, hitStateBg: false} satisfies ZolvaCardProps;

/** The frame of a widget: a card that leads somewhere, unless it shows an error or is being edited. */
export function AppletCard(props: AppletCardProps) {
  const {target, onOpen, onRetry, onContinue, contentStyle, children, ...rest} = props;
  const {height = ZolvaConst.appletDefaultHeight, pressable = !props.iconAddRemove, ...card} = rest;
  const [isHit, setHit] = useState(false);
  const isDark = useIsDarkMode() !== (isHit && card.hitStateBg !== false);
  const border = card.hitStateBg === false ? 0 : 1;

  function handlePress(event: CardPressEvent) {
    setHit(event === 'hitState');
    if (event === 'card') onOpen?.();
    if (event === 'error') onRetry?.();
    if (event === 'error1') onContinue?.();
  }

  return (
    <ZolvaAnimatedToScreen {...target} aria-label={card['aria-label']} canNavigate={pressable && !card.showError}>
      <ZolvaCard
        cardStyle2
        maxWidth={false}
        padding={false}
        border={border > 0}
        role="link"
        pressable={pressable && !!(target ?? onOpen)}
        onPress={handlePress}
        {...card}>
        <ThemeContext value={isDark}>
          <View style={[styles.content, {height: height - 2 * border}, contentStyle]}>
            {typeof children === 'function' ? children(isDark) : children}
          </View>
        </ThemeContext>
      </ZolvaCard>
    </ZolvaAnimatedToScreen>
  );
}

export const AppletTitle = (props: ZolvaTextProps) => <ZolvaText upperCase numberOfLines={1} {...props} />;

/** A built-in picture that only decorates. */
export function AppletPicture({name, ...props}: ImageProps & {name: ImageKey}) {
  return <Image source={imageAssets[name]} contentFit="contain" accessibilityLabel="" {...props} />;
}

export const {centred} = StyleSheet.create({centred: {alignItems: 'center', justifyContent: 'center', gap: 8}});

const styles = StyleSheet.create({content: {padding: 16}});
