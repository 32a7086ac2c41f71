import {createContext, useContext, type ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {appInsets} from '@/core/config/holders';
import type {Align} from '@/design-tokens/enumerations';
import {device} from '@/platform/device';
import {stickyBottomOf} from './buttonLayout';
import type {ZolvaButtonProps} from './types';

/**
 * True inside a sheet's footer, which keeps to the bottom by itself: sticky buttons there stand in its flow. Its main
 * button takes no press before the user can have read it.
 */
export const InFooterContext = createContext(false);

const INSET_BEFORE_FIRST_FRAME = 64;

export function Sticky({button, children}: {button: ZolvaButtonProps; children: ReactNode}) {
  const row = [styles.row, packings[button.align ?? 'center']];
  if (useContext(InFooterContext)) return <View style={[row, styles.inFlow]}>{children}</View>;

  const bottom = stickyBottomOf(
    button,
    appInsets.value?.bottom ?? INSET_BEFORE_FIRST_FRAME,
    device.readFacts().hasDynamicIsland,
  );
  return <View style={[row, styles.floating, {bottom}]}>{children}</View>;
}

const packings: Partial<Record<Align, ViewStyle>> = {
  center: {justifyContent: 'center'},
  right: {justifyContent: 'flex-end'},
};

const styles = StyleSheet.create({
  // Beside the button, touches reach the content that scrolls under it.
  row: {flexDirection: 'row', pointerEvents: 'box-none'},
  inFlow: {marginTop: 16},
  floating: {position: 'absolute', left: 0, right: 0, zIndex: 999},
});
