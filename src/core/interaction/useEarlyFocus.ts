import {useEffect, useRef} from 'react';
import {scheduleAfterInteractions} from '@/core/helpers/scheduler';
import type {TextInputHandle} from '@/platform/text';

/** A reference for the field that takes the focus once its screen has arrived, and gives it up when that closes. */
export function useEarlyFocus() {
  const field = useRef<TextInputHandle>(null);

  useEffect(() => {
    const handle = field.current;
    const cancel = scheduleAfterInteractions(() => field.current?.focus());
    return () => {
      cancel();
      handle?.blur();
    };
  }, []);

  return field;
}
