import {useEffect} from 'react';

const EVENTS = ['touchmove', 'click', 'contextmenu', 'dragstart'];

/** A browser would scroll the page under a drag, and end the drag with a click on whatever it began on. */
export function useDragGuard(isDragging: {current: boolean}) {
  useEffect(() => {
    function swallow(event: Event) {
      if (!isDragging.current) return;
      if (event.cancelable) event.preventDefault();
      if (event.type === 'click') event.stopPropagation();
    }
    // From the start: a browser decides at the first touch whether anybody may keep it from scrolling.
    for (const name of EVENTS) document.addEventListener(name, swallow, {capture: true, passive: false});
    return () => EVENTS.forEach(name => document.removeEventListener(name, swallow, {capture: true}));
  }, [isDragging]);
}
