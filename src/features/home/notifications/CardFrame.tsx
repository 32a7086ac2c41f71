import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View, type ViewStyle} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf, PEARL} from '@/design-system/theme/colors';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexToRGB} from '@/design-tokens/colorMath';
import {findZolvaIcon} from '@/design-tokens/icons/zolvaIcons';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import {keepsTouch} from '@/platform/pointer';
import {formatMessage, RATING, type NotificationCardItem} from './cards';
import type {CardHandlers} from './useNotificationCards';

export type NotificationCardProps = CardHandlers & {item: NotificationCardItem};

type CardFrameProps = NotificationCardProps & {
  minHeight?: number;
  /** In the stack, a drag that starts on the card turns the stack instead of scrolling the page. */
  isStacked?: boolean;
  /** Draws the message in the card's ink. */
  children: (ink: string) => ReactNode;
};

const PRESSED_LOOK_MS = 300;
const SKELETON_HEIGHT = 104;

function lookOf(isRed: boolean, isPressed: boolean, isDarkMode: boolean) {
  const border = isRed ? 'rgba(255,255,255, 0.32)' : 'rgba(255,255,255, 0.08)';
  if (isPressed) return {border, ground: inkOf(isDarkMode), ink: inkOf(!isDarkMode)};
  if (isRed) return {border, ground: isDarkMode ? hexCrimsonDark : hexCrimson, ink: PEARL};
  return {border, ground: undefined, ink: inkOf(isDarkMode)};
}

/** The icon, the action link and the close control around a card's message. */
export function CardFrame({item, minHeight, isStacked, onAction, onCloseCard, children}: CardFrameProps) {
  const {pressed, press} = usePressDelay(undefined, PRESSED_LOOK_MS);
  const {border, ground, ink} = lookOf(item.theme === 'red', pressed, useIsDarkMode());

  function act() {
    press();
    onAction(item);
  }

  return (
    <ZolvaCard
      padding={false}
      shadow={false}
      bodyWidth
      customBgColor={ground}
      borderColor={border}
      contentLoading={!item.title}
      contentLoadingChildrenList>
      <View style={[styles.row, {minHeight: item.title ? minHeight : SKELETON_HEIGHT}]}>
        <TapArea
          label={[formatMessage(item), item.action].filter(Boolean).join(' ')}
          onPress={item.navScreen ? act : undefined}
          keepsDrags={isStacked}
          style={styles.content}>
          <ZolvaIcon
            icon={item.icon && findZolvaIcon(item.icon) ? item.icon : 'Megaphone'}
            customSize={24}
            customColor={ink}
          />
          <View style={styles.texts}>
            {children(ink)}
            {!!item.action && (
              // A rating is recorded for good, so only the link itself gives one.
              <TapArea label={item.action} onPress={item.type === RATING ? act : undefined}>
                <ZolvaText bold underline customSize={12} colorFixed={ink}>
                  {item.action}
                </ZolvaText>
              </TapArea>
            )}
          </View>
        </TapArea>
        <DimmingPressable
          role="button"
          aria-label={item.title ? `Close: ${item.title}` : 'Close'}
          onPress={() => onCloseCard(item)}
          style={[styles.close, {borderColor: hexToRGB(ink, 0.16)}]}>
          <ZdsIcon name="Close" size={16} colour={hexToRGB(ink, 0.64)} />
        </DimmingPressable>
      </View>
    </ZolvaCard>
  );
}

type TapAreaProps = {label: string; onPress?: () => void; keepsDrags?: boolean; style?: ViewStyle; children: ReactNode};

function TapArea({label, onPress, keepsDrags, style, children}: TapAreaProps) {
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Pressable
      {...(keepsDrags && keepsTouch)}
      role="button"
      aria-label={label}
      hitSlop={16}
      onPress={onPress}
      style={style}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', width: '100%'},
  content: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16},
  texts: {flex: 1, alignItems: 'flex-start', gap: 6},
  close: {width: 50, minHeight: 48, alignItems: 'center', justifyContent: 'center', borderLeftWidth: 1},
});
