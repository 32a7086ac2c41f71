/*
 * Draws a full-width gradient card with a header, a chevron and free content, all within one
 * pressable surface. The mode chooses between two gradients, and the caller can replace either.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {stops, type Stops} from '../foundation/tokens';
import {cardRole, Touchable, type Labelled, type PressHandler} from '../foundation/Touchable';
import {useMode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';

type ZdsLargeCardProps = Themed &
  Labelled & {
    /**
     * Called as a plain function during the card's render, not mounted as a component, so a hook
     * used inside would belong to the card.
     */
    title: () => ReactNode;
    content: () => ReactNode;
    customGradientLight?: Stops;
    customGradientDark?: Stops;
    onPress?: PressHandler;
  };

export function ZdsLargeCard({
  title,
  content,
  customGradientLight = stops.deepBlue,
  customGradientDark = ['#193947', '#0C1C24'],
  onPress,
  themeOverride,
  accessibilityLabel,
  testId,
}: ZdsLargeCardProps) {
  // Just the ground follows the mode: chevron and border stay white, so a custom light gradient
  // must be dark enough to show them.
  const ground = useMode(themeOverride) === 'dark' ? customGradientDark : customGradientLight;
  return (
    <ZdsGradient {...downwards} colors={ground} style={styles.card}>
      <Touchable
        {...cardRole(onPress)}
        aria-label={accessibilityLabel}
        testId={testId}
        style={styles.surface}
        onPress={onPress}>
        <View style={styles.header}>
          {title()}
          <ZdsIcon name="ChevronRight" colour="white" />
        </View>
        {content()}
      </Touchable>
    </ZdsGradient>
  );
}

/**
 * The surface grows to fill the card's minimum height of 150, so short content does not shrink the
 * pressable area. Both radii are 24, which keeps the border on the clipped corner.
 */
const styles = StyleSheet.create({
  card: {width: '100%', minHeight: 150, borderRadius: 24, overflow: 'hidden'},
  surface: {flexGrow: 1, padding: 22, gap: 16, borderWidth: 1, borderColor: '#ffffff32', borderRadius: 24},
  header: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center'},
});
