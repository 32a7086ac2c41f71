import {createContext, useContext, useLayoutEffect, useState, type ReactNode} from 'react';
import {Modal} from 'react-native';
import {create} from 'zustand';
import {noteMovement} from '@/core/interaction/movement';

/** The open layers, each by the number that it drew when it was first drawn: the highest lies on top. */
const useLayers = create<{open: number[]; lastSheet: number}>(() => ({open: [], lastSheet: 0}));
let drawn = 0;

/** What has to be seen above every layer. The uppermost one draws it. */
export const AboveLayers = createContext<ReactNode>(null);

export const useIsLayerOpen = () => useLayers(({open}) => open.length > 0);
export const isLayerOpen = () => useLayers.getState().open.length > 0;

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
      {children}
      {isUppermost && above}
    </Modal>
  );
}

/** A see-through window of its own, above the screens and the layers opened before. Nothing under it can be used. */
export const Layer = (props: LayerProps) => <Window {...props} isSheet />;

/** A layer that also stays above those opened after it. */
export function TopLayer(props: LayerProps) {
  // Windows lie in the order of their opening, so it opens again after each.
  return <Window key={useLayers(({lastSheet}) => lastSheet)} {...props} isSheet={false} />;
}
