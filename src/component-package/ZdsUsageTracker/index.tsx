/*
 * Shows usage as a ring around an icon, beside a description and a menu button, with a helper line
 * below the card. The mode is worked out once; it picks the colours here and is passed down
 * through ThemeScope, so texts given as description or helperText follow the tracker's
 * themeOverride too. The component keeps no state of its own.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {firmRule, Rule} from '../foundation/Rule';
import {colour, stops} from '../foundation/tokens';
import {Touchable, type Labelled} from '../foundation/Touchable';
import {useMode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import {ZdsDonut} from '../ZdsDonut';
import {diagonally, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';

type ZdsUsageTrackerProps = Themed &
  Labelled & {
    /**
     * Goes to ZdsDonut unchecked. The donut's tests expect out-of-range input to be clamped: 150
     * of 100 draws a full ring, -5 or NaN an empty one.
     */
    usedPercentage: number;
    description?: ReactNode;
    helperText?: ReactNode;
    /** Replaces the warning icon of the helper line. */
    helperTextIcon?: ReactNode;
    /**
     * Matters only without a helperTextIcon, which is shown even when this is false. A null
     * helperTextIcon counts as none, so hiding the warning icon takes false here.
     */
    showHelperTextIcon?: boolean;
    /** Of the more-options button. */
    onPress?: () => void;
  };

const looks = {
  light: {
    ground: colour['raven-16'],
    ring: {trackColor: colour['pearl-32'], innerColor: colour['pearl-64']},
    knob: stops.lightKnob,
    icon: colour.raven,
    warning: 'rgba(219, 3, 22, 1)',
  },
  dark: {
    ground: 'rgba(0, 0, 0, 0.48)',
    ring: {trackColor: colour['raven-8'], innerColor: 'rgba(255, 255, 255, 0.08)'},
    knob: stops.darkKnob,
    icon: colour.sunshine,
    warning: 'rgba(253, 118, 130, 1)',
  },
};

/**
 * The accessibilityLabel names the menu button, not the tracker as a whole. The testId marks the
 * outer column, and the button's id is derived from it.
 */
export function ZdsUsageTracker({
  usedPercentage,
  description,
  helperText,
  helperTextIcon,
  showHelperTextIcon = true,
  onPress,
  accessibilityLabel = 'More options',
  themeOverride,
  testId,
}: ZdsUsageTrackerProps) {
  const mode = useMode(themeOverride);
  const look = looks[mode];

  return (
    <ThemeScope darkMode={mode === 'dark'}>
      <View testID={testId} style={styles.column}>
        <View style={[styles.card, {backgroundColor: look.ground}]}>
          <View style={styles.usage}>
            <ZdsDonut {...look.ring} value={usedPercentage} size={40} strokeWidth={4}>
              <ZdsGradient {...diagonally} colors={look.knob} style={styles.knob}>
                <ZdsIcon name="airtime" colour={look.icon} />
              </ZdsGradient>
            </ZdsDonut>
            <View style={styles.shrink}>{description}</View>
          </View>
          <Rule vertical colours={firmRule[mode]} />
          <Touchable
            role="button"
            aria-label={accessibilityLabel}
            testId={partId(testId, 'menu')}
            style={styles.menu}
            onPress={() => onPress?.()}>
            <ZdsIcon name="VerticalOther" size={24} colour="white" />
          </Touchable>
        </View>
        <View style={styles.helper}>
          {helperTextIcon ?? (showHelperTextIcon && <ZdsIcon name="Fault" colour={look.warning} />)}
          <View style={styles.shrink}>{helperText}</View>
        </View>
      </View>
    </ThemeScope>
  );
}

/**
 * React Native does not shrink flex children by default, so shrink is what lets a long description
 * or helper text wrap beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  column: {alignSelf: 'stretch', gap: 8},
  card: {flexDirection: 'row', borderRadius: 16, borderWidth: 1, borderColor: colour['pearl-16']},
  usage: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16},
  knob: {width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center'},
  shrink: {flexShrink: 1},
  menu: {padding: 16, justifyContent: 'center'},
  helper: {maxWidth: 305, flexDirection: 'row', alignItems: 'center', gap: 8},
});
