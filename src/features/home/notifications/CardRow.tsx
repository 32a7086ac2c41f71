import {useState, type ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';

const CARD_WIDTH = 350;
const GAP = 16;

/** The cards of a wide window, side by side. */
export function CardRow({children}: {children: ReactElement[]}) {
  // Measured, since a side bar may take part of the window.
  const [width, setWidth] = useState(Infinity);
  const overflows = children.length * (CARD_WIDTH + GAP) - GAP > width;

  return (
    <View onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setWidth(layout.width)}>
      <ZolvaGrid
        colMinWidth={CARD_WIDTH}
        scrollEnabled
        navigationTicker={overflows}
        navArrows={overflows}
        navArrowsPostTop={28}
        align="flex-start"
        style={overflows && styles.roomForArrows}>
        {children}
      </ZolvaGrid>
    </View>
  );
}

// The grid hangs its arrows outside its own edges.
const styles = StyleSheet.create({roomForArrows: {marginHorizontal: 32}});
