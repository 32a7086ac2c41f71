import {useState} from 'react';
import {hexRaven} from '@/design-tokens/palette';
import {RefreshControl} from '@/platform/refreshControl';
import type {RefreshProps} from './types';

const SPINNER_DELAY = 500;
const SPINNER_TIME = 50;

/** The `refreshControl` of the frame's scroll view. */
export function usePullToRefresh({refreshControl = false, onRefreshControlEvent}: RefreshProps) {
  const [isSpinning, setIsSpinning] = useState(false);

  // Never cancelled: a page that swaps the frame for a loader at the pull still waits for the "false".
  function handlePull() {
    onRefreshControlEvent?.(true);
    setTimeout(() => setIsSpinning(true), SPINNER_DELAY);
    setTimeout(() => {
      setIsSpinning(false);
      onRefreshControlEvent?.(false);
    }, SPINNER_DELAY + SPINNER_TIME);
  }

  return <RefreshControl enabled={refreshControl} refreshing={isSpinning} onRefresh={handlePull} colors={[hexRaven]} />;
}
