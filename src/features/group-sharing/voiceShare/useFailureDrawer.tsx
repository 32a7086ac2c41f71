import {useState} from 'react';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {ErrorDrawer} from './drawers';
import {showFailure, type Failure} from './failures';

/** The error drawer and the way to open it. Hold it above the view that the fetch after a failure may take away. */
export function useFailureDrawer({showCloseIcon = true} = {}) {
  // The texts outlast the closing, so that the drawer does not slide away empty.
  const [failure, setFailure] = useState<Failure>();
  const [isOpen, setIsOpen] = useState(false);
  const isStillShown = useIsStillShown();

  function onFailure(next: Failure) {
    if (!isStillShown()) return showFailure(next);
    setFailure(next);
    setIsOpen(true);
  }

  const failureDrawer = (
    <ErrorDrawer {...failure} open={isOpen} showCloseIcon={showCloseIcon} onClose={() => setIsOpen(false)} />
  );
  return {failureDrawer, onFailure};
}
