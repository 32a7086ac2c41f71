import {createContext, useCallback, useContext, useLayoutEffect, useState, type ReactNode} from 'react';
import {Modal} from 'react-native';
import {create} from 'zustand';
import {noteMovement} from '@/core/interaction/movement';
import {useIsScreenShown} from '@/core/navigation/useIsScreenShown';

/** The open layers, each by the number that it drew when it was first drawn: the highest lies on top. */
const useLayers = create<{open: number[]; lastSheet: number}>(() => ({open: [], lastSheet: 0}));
let drawn = 0;

/** What has to be seen above every layer. The uppermost one draws it. */
export const AboveLayers = createContext<ReactNode>(null);

export const useIsLayerOpen = () => useLayers(({open}) => open.length > 0);
export const isLayerOpen = () => useLayers.getState().open.length > 0;

/** The number of the layer that a component lies in; 0 for a screen. */
const RankContext = createContext(0);

/** Gives a way to ask whether no layer lies over the caller. */
export function useIsOnTop() {
  const rank = useContext(RankContext);
  return useCallback(() => useLayers.getState().open.every(other => other <= rank), [rank]);
}

type LayerProps = {
  label?: string;
  /** The back key. */
  onRequestClose: () => void;
  children: ReactNode;
};

function Window({label, onRequestClose, children, isSheet}: LayerProps & {isSheet: boolean}) {
  const [rank] = useState(() => ++drawn);
  const isUppermost = useLayers(({open}) => rank >= Math.max(...open));
  const above = useContext(AboveLayers);

  useLayoutEffect(() => {
    useLayers.setState(({open, lastSheet}) => ({open: [...open, rank], lastSheet: isSheet ? rank : lastSheet}));
    noteMovement();
    return () => {
      useLayers.setState(({open}) => ({open: open.filter(other => other !== rank)}));
      noteMovement();
    };
  }, [rank, isSheet]);

  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent aria-label={label} onRequestClose={onRequestClose}>
      <RankContext value={rank}>{children}</RankContext>
      {isUppermost && above}
    </Modal>
  );
}

/**
 * A see-through window of its own, above the screens and the layers opened before. Nothing under it can be used. It shows
 * only while its screen does: over another, most of its buttons would do nothing.
 */
export const Layer = (props: LayerProps) => useIsScreenShown() && <Window {...props} isSheet />;

/** A layer that also stays above those opened after it. */
export function TopLayer(props: LayerProps) {
  // Windows lie in the order of their opening, so it opens again after each.
  return <Window key={useLayers(({lastSheet}) => lastSheet)} {...props} isSheet={false} />;
}
