import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Delayed} from '@/core/layout/Delayed';
import {hexCharcoalBlue} from '@/design-tokens/palette';

const WIDEST = 600;

/** From edge to edge on a phone. In a wider window that would fill the screen, so there it is a card. */
export function BannerFrame({children}: {children: ReactNode}) {
  const isCard = useWindowDimensions().width > WIDEST;
  return (
    <Delayed waitBeforeShow={100}>
      <View style={[styles.frame, isCard && styles.card]}>{children}</View>
    </Delayed>
  );
}

const styles = StyleSheet.create({
  // On this ground the light texts can be read while a picture loads, and when it never does.
  frame: {marginTop: 8, overflow: 'hidden', backgroundColor: hexCharcoalBlue},
  card: {alignSelf: 'center', width: WIDEST - 32, borderRadius: 24},
});
