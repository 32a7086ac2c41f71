/*
 * Draws the themed card on which the lower part of a page rests. The gradient is a layer of its
 * own behind the children and carries the rounded upper corners and the shadow.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useIsDarkMode} from '@/design-system/theme';
import {GradientFill} from '@/design-system/theme/GradientFill';
import {softShadow} from '@/design-system/theme/shadows';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {getGradients} from '@/design-tokens/gradients';

/** A card with square lower corners that fills the rest of the page. */
export function PageCard({children}: {children: ReactNode}) {
  // The hook picks the gradient at render time, so the card follows a change of theme.
  const colors = getGradients({gradient: useIsDarkMode() ? 'darkmodecard100' : 'lightmodecard100'});
  return (
    <View style={[styles.card, {paddingBottom: 24 + useSafeInsets().bottom}]}>
      <GradientFill colors={colors} style={styles.ground} />
      {children}
    </View>
  );
}

/**
 * Growing and shrinking together let the card fill a tall page and give way on a short one.
 */
const styles = StyleSheet.create({
  card: {flexGrow: 1, flexShrink: 1, paddingTop: 20},
  ground: {borderTopLeftRadius: 24, borderTopRightRadius: 24, boxShadow: [softShadow('rgba(0, 0, 0, 0.12)', 20)]},
});
