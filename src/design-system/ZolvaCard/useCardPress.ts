import {useContext, useRef} from 'react';
import type {PressableProps} from 'react-native';
import {PRESS_DELAY, usePressDelay} from '@/core/interaction/usePressDelay';
import {TapTargetContext} from '../ZolvaAnimatedToScreen/TapTargetContext';
import type {Card} from './readCard';
import type {CardPressEvent} from './types';

const LONG_PRESS = 200;

/** The card's pressed flag, the way its parts report, and the properties of its pressable area if it has one. */
export function useCardPress(card: Card) {
  const {onPress, showError} = card;
  const {pressed, press} = usePressDelay(onPress);
  const openTarget = useContext(TapTargetContext);
  const isHeld = useRef(false);

  const report = (part: CardPressEvent) => {
    if (showError) return onPress?.(part);
    onPress?.('hitState');
    press(part);
  };

  const tap = () => {
    report('card');
    openTarget?.();
  };

  const hold = () => {
    isHeld.current = true;
    report('onLongPress');
  };

  // A quick tap can end after its press has been delivered; only a long press is followed by a report of its end.
  const release = () => {
    if (isHeld.current && pressed) setTimeout(() => report('onPressOut'), PRESS_DELAY);
    isHeld.current = false;
  };

  const asControl = {
    role: card.role ?? 'button',
    'aria-label': card['aria-label'],
    'aria-checked': card['aria-checked'],
    'aria-selected': card['aria-selected'],
    'aria-busy': card.contentLoading,
  };
  const area: PressableProps = {
    // Inside a link it is the link that a keyboard and a screen reader meet.
    ...(openTarget ? {accessible: false, tabIndex: -1} : asControl),
    ...(card.longPressEnbaled && {delayLongPress: LONG_PRESS, onLongPress: hold, onPressOut: release}),
    testID: card.testID,
    onPress: tap,
  };
  const takesTaps = card.pressable && !showError && !!(onPress || openTarget);

  return {isHit: pressed, report, area: takesTaps ? area : undefined};
}
