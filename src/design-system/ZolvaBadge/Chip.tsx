/*
 * Draws a chip in one of three looks: sunk while pressed, filled when selected, outlined
 * otherwise. The pressed flag comes from the parent, and the chip keeps no state. The layers rely
 * on their order: the ground first, the label over it, and last the close bubble, which sinks
 * together with the chip.
 */
import {StyleSheet, View} from 'react-native';
import {getGradients, type Gradient} from '@/design-tokens/gradients';
import {zolvaBaseOptionsDarkModePressed, zolvaBaseOptionsLightModePressed} from '@/design-tokens/palette';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {GradientFill} from '../theme/GradientFill';
import {ZolvaIcon} from '../ZolvaIcon';
import {SoftSurface} from '../ZolvaNeumorphism/SoftSurface';
import {BadgeLabel} from './BadgeLabel';
import type {ZolvaBadgeProps} from './types';

export function Chip({badge, pressed}: {badge: ZolvaBadgeProps; pressed: boolean}) {
  const {chipSelected, chipOn, hit} = badge;
  const isDarkMode = useIsDarkMode();

  // Pressed wins over selected, so a chosen chip first shows the hollow and then its fill. Exactly
  // one of the three grounds below is drawn in each state.
  const isFilled = !!chipSelected && !pressed;
  const ink = inkOf(isDarkMode);
  // This fill stands out against the theme, which is why the label on it takes the ink of the
  // opposite mode.
  const selectedFill = isDarkMode ? 'darkModeGradientContrast' : 'lightModeGradientContrastDark';

  return (
    <View style={[badge.style, styles.chip]}>
      {pressed && <Hollow isDarkMode={isDarkMode} />}
      {isFilled && <RimmedFill fill={selectedFill} isDarkMode={isDarkMode} reverseRim={isDarkMode} />}
      {!pressed && !chipSelected && <View style={[styles.ground, styles.outline, {borderColor: ink}]} />}
      <BadgeLabel badge={badge} size={12} color={isFilled ? inkOf(!isDarkMode) : ink} isBold={chipSelected || hit} />
      {chipOn && (
        <View style={styles.close}>
          {pressed ? (
            <Hollow isDarkMode={isDarkMode} />
          ) : (
            <RimmedFill fill={isDarkMode ? 'darkmodecard100' : 'lightmodecard100'} isDarkMode={isDarkMode} />
          )}
          <ZolvaIcon icon="Close" customSize={10} />
        </View>
      )}
    </View>
  );
}

/**
 * Serves both the chip and its close bubble, filling whichever view holds it.
 */
function Hollow({isDarkMode}: {isDarkMode: boolean}) {
  const ground = isDarkMode ? zolvaBaseOptionsDarkModePressed : zolvaBaseOptionsLightModePressed;
  return <SoftSurface inset borderRadius={16} customBg={ground} style={StyleSheet.absoluteFill} />;
}

/**
 * Makes a rim that is itself a gradient, which a plain border cannot be. The rim's gradient fills
 * the whole area and the second one lies over it, drawn in by a margin of 0.5 on each side. In the
 * other order the rim would cover the fill.
 */
function RimmedFill({fill, isDarkMode, reverseRim}: {fill: Gradient; isDarkMode: boolean; reverseRim?: boolean}) {
  const rim = getGradients({gradient: isDarkMode ? 'darkModeStrokeCard' : 'lightModeStrokeCard', reverse: reverseRim});
  return (
    <>
      <GradientFill colors={rim} angle={135} style={styles.ground} />
      <GradientFill colors={getGradients({gradient: fill})} angle={135} style={[styles.ground, styles.withinRim]} />
    </>
  );
}

const styles = StyleSheet.create({
  chip: {height: 32, paddingHorizontal: 16, justifyContent: 'center'},
  ground: {...StyleSheet.absoluteFill, borderRadius: 16},
  outline: {borderWidth: 1},
  withinRim: {margin: 0.5},
  close: {
    position: 'absolute',
    top: -12,
    right: -12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
