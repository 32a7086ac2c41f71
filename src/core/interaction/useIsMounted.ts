import {useEffect, useRef} from 'react';

/** Gives a way to ask later whether the caller is still there, be its screen shown or covered. */
export function useIsMounted() {
  const hasGone = useRef(false);

  useEffect(() => {
    hasGone.current = false;
    return () => void (hasGone.current = true);
  }, []);

  return () => !hasGone.current;
}
