import {isMeantForFormer, noteMovement, touchedAt} from '@/core/interaction/movement';
import {useIsStillShown, useWhileShown} from '@/core/navigation/useGoBack';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {useBackKey} from '@/platform/backKey';
import type {TopBarProps} from './types';

export type BarControl = {icon: string; label: string; onPress: () => void};

const LABELS: Record<string, string> = {ChevronLeft: 'Back', EllipsisVertical: 'More'};

const controlOf = (icon: string, onPress: () => void): BarControl => ({icon, label: LABELS[icon] ?? 'Close', onPress});

/** Shorter than elsewhere: whoever walks back through several pages taps every 350 ms or slower. */
const DOUBLE_TAP_MS = 300;
/** All bars share it: the second tap of a double tap finds the arrow of the step or page that has come back under it. */
let leftAt = -Infinity;

/** The two controls of a top bar, narrow or wide: the step back that some screens have, and the close control. */
export function useBarControls(props: TopBarProps, closeIcon: string) {
  const inTurn = useWhileShown((leave: () => unknown) => {
    const at = touchedAt();
    if (at - leftAt < DOUBLE_TAP_MS && isMeantForFormer()) return;
    leftAt = at;
    leave();
    noteMovement();
  });
  const stepBack = () => inTurn(() => props.navStackCloseButtonPressed?.());
  const close = () =>
    inTurn(() => (props.isEnableCustomNavCloseButtonPressed ? props.customNavCloseButtonPressed?.() : goBackOrHome()));
  return {
    back: props.navStackCloseButton ? controlOf(props.navStackCloseButtonIcon || 'ChevronLeft', stepBack) : undefined,
    close: controlOf(props.customNavCloseButton || closeIcon, close),
  };
}

/** A page with a step back takes it on the back key too, rather than be left with all that was typed. */
export function useStepBackKey({navStackCloseButton, navStackCloseButtonPressed}: TopBarProps) {
  const isStillShown = useIsStillShown();
  useBackKey(() => {
    if (!isStillShown()) return false;
    navStackCloseButtonPressed?.();
    return true;
  }, Boolean(navStackCloseButton));
}
