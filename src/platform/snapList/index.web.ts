import {useEffect, useRef} from 'react';
import type {ScrollerRef, SnapOptions, SnapProps} from './types';
import {watchScroller} from './watchScroller.web';

export function useSnapList(scroller: ScrollerRef, options: SnapOptions): SnapProps {
  const latest = useRef(options);
  const watched = useRef<{node?: unknown; stop?: () => void}>({});

  // After every drawing, because the scroller may be drawn later than its owner, or be replaced.
  useEffect(() => {
    latest.current = options;
    const node = scroller.current?.getScrollableNode();
    if (node === watched.current.node) return;
    watched.current.stop?.();
    watched.current = {node, stop: node instanceof HTMLElement ? watchScroller(node, () => latest.current) : undefined};
  });

  useEffect(
    () => () => {
      watched.current.stop?.();
      watched.current = {};
    },
    [],
  );

  return {horizontal: options.horizontal};
}
