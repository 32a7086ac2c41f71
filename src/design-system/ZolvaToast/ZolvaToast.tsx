/*
 * Turns a flag in the props into a call that puts a toast in the shared store, so the toast
 * outlives this component.
 */
import {useEffect, useEffectEvent} from 'react';
import type {ZolvaAlertProps} from '../ZolvaAlert';
import {showToast, type Toast} from './toasts';

export type ZolvaToastProps = ZolvaAlertProps & Omit<Toast, 'data'> & {showToast?: boolean};

/** Raises one toast each time `showToast` turns on; draws nothing itself. */
export function ZolvaToast({
  showToast: isOn = false,
  placement = 'bottom',
  duration,
  onClose,
  onPress,
  closeIcon = false,
  composition = 'center',
  color = 'default',
  ...alert
}: ZolvaToastProps) {
  // As an effect event it reads the latest props without being a dependency; a title changed while
  // the flag stays on raises nothing.
  const raise = useEffectEvent(() => {
    const alertProps = {...alert, closeIcon, composition, color};
    showToast({placement, duration, onClose, onPress, data: {title: alert.title, alertProps}});
  });

  useEffect(() => {
    if (isOn) raise();
  }, [isOn]);

  return null;
}
