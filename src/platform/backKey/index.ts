import {useEffect, useEffectEvent} from 'react';
import {addBackKeyListener} from './listeners';

export {onUnclaimedBackKey} from './listeners';

/**
 * Listens to the back key (Escape in the browser) while `isEnabled`. Whoever began to listen last is asked first, and
 * answers true to keep the key from the others. An open `Modal` takes the key itself, as its `onRequestClose`.
 */
export function useBackKey(onBack: () => boolean, isEnabled = true) {
  const handleBack = useEffectEvent(onBack);
  useEffect(() => (isEnabled ? addBackKeyListener(() => handleBack()) : undefined), [isEnabled]);
}
