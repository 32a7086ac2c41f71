import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';

const CARD_WIDTH = 350;
const GAP = 16;

/** The cards of a wide window, side by side. */
export function CardRow({children}: {children: ReactElement[]}) {
  const width = useAppDimensions(state => state.appDimensions.width);
  const overflows = children.length * (CARD_WIDTH + GAP) + GAP > width;

  return (
    <ZolvaGrid
      colMinWidth={CARD_WIDTH}
      scrollEnabled
      navArrows={overflows}
      navArrowsPostTop={28}
      align="flex-start"
      style={overflows && styles.roomForArrows}>
      {children}
    </ZolvaGrid>
  );
}

// The grid hangs its arrows outside its own edges.
const styles = StyleSheet.create({roomForArrows: {marginHorizontal: 32}});
