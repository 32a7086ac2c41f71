import {createContext, useContext, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {appInsets} from '@/core/holders';
import {device} from '@/platform/device';
import {stickyBottomOf} from './buttonLayout';
import type {ZolvaButtonProps} from './types';

/** True inside a footer that keeps to the bottom by itself. Sticky buttons there stand in its flow and cover nothing. */
export const InFooterContext = createContext(false);

const INSET_BEFORE_FIRST_FRAME = 64;

export function Sticky({button, children}: {button: ZolvaButtonProps; children: ReactNode}) {
  if (useContext(InFooterContext)) return <View style={styles.inFlow}>{children}</View>;

  const bottom = stickyBottomOf(
    button,
    appInsets.value?.bottom ?? INSET_BEFORE_FIRST_FRAME,
    device.readFacts().hasDynamicIsland,
  );
  return <View style={[styles.floating, {bottom}]}>{children}</View>;
}

const styles = StyleSheet.create({
  inFlow: {marginTop: 16},
  floating: {position: 'absolute', left: 0, right: 0, zIndex: 999, pointerEvents: 'box-none'},
});
