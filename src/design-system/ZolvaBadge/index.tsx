/*
 * Picks the drawing for the badge's mode and wraps it in a pressable when there is an `onPress` to
 * call. The pressed flag is held by usePressDelay and reaches only the chip; it is started by a
 * tap on the chip or by `hit` turning true.
 */
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {Pressable} from '@/platform/pressable';
import {ControlRow} from '../theme/ControlRow';
import {slopFor} from '../theme/touchTarget';
import {Bubble} from './Bubble';
import {Chip} from './Chip';
import {Ribbon} from './Ribbon';
import type {ZolvaBadgeProps} from './types';

export type {ZolvaBadgeProps};

const PRESSED_FOR = 350;

export function ZolvaBadge(badge: ZolvaBadgeProps) {
  const {mode = 'badge', size = 20, hit, pressable = true, onPress} = badge;
  const {pressed, press} = usePressDelay(undefined, PRESSED_FOR);

  // As an effect event, `press` stays out of the dependencies, so the look starts when `hit`
  // changes and not on other renders.
  const showPressed = useEffectEvent(press);
  useEffect(() => {
    if (hit) showPressed();
  }, [hit]);

  const isChip = mode === 'chip';
  const tap = () => {
    // A second tap on a chip that is still sunk would undo the choice just made.
    if (isChip && pressed) return;
    if (isChip) press();
    onPress?.();
  };

  // `badge` and `pill` both go to Bubble, which tells them apart itself.
  const Label = mode === 'ribbon' ? Ribbon : Bubble;
  const content = isChip ? <Chip badge={badge} pressed={pressed} /> : <Label badge={badge} />;
  const area = {testID: partId(badge.testID, 'badge'), 'aria-label': badge['aria-label'], style: styles.area};

  // A chip hands its fixed height of 32 to slopFor, because `size` does not shape it.
  return (
    <ControlRow align={badge.align}>
      {onPress && pressable ? (
        <Pressable
          {...area}
          role={isChip ? 'checkbox' : 'button'}
          aria-checked={isChip ? !!badge.chipSelected : undefined}
          hitSlop={slopFor(isChip ? 32 : size)}
          onPress={tap}>
          {content}
        </Pressable>
      ) : (
        <View {...area}>{content}</View>
      )}
    </ControlRow>
  );
}

const styles = StyleSheet.create({area: {maxWidth: '100%'}});
