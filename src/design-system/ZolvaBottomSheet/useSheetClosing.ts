import {useEffect, useRef, useState} from 'react';
import type {ZolvaBottomSheetProps} from './types';

/** Whether the sheet shows, and the one routine by which it closes itself. */
export function useSheetClosing({
  open = false,
  dismissible = true,
  onDismiss,
  setOpen,
  onDismissDisabled,
}: ZolvaBottomSheetProps) {
  // An owner that ignores the closing sees the sheet again as soon as it passes anything new of these.
  const request = [open, dismissible, onDismiss, setOpen];
  const [refused, setRefused] = useState<unknown[]>();
  if (refused?.some((value, index) => value !== request[index])) setRefused(undefined);

  const closeNow = () => {
    if (!dismissible) return onDismissDisabled?.();
    setRefused(request);
    onDismiss?.();
    setOpen?.(false);
  };

  const latest = useRef(closeNow);
  useEffect(() => {
    latest.current = closeNow;
  });

  // Always later than the press, so that the owner's own handler has run and its answer counts.
  const close = (delay = 0) => void setTimeout(() => latest.current(), delay);

  return {isShown: open && !refused, close};
}
