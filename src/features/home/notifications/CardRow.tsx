import type {ReactElement} from 'react';
import {View} from 'react-native';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';

const CARD_WIDTH = 350;

/** The cards of a wide window, side by side. */
export function CardRow({children}: {children: ReactElement[]}) {
  return (
    <View>
      <ZolvaGrid colMinWidth={CARD_WIDTH} scrollEnabled navArrows align="flex-start">
        {children}
      </ZolvaGrid>
    </View>
  );
}
