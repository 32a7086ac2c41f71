import {Animated, StyleSheet} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {colour, stops} from '../foundation/tokens';
import {Touchable, type Labelled} from '../foundation/Touchable';
import {useMode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';

type ZdsSwitchProps = Themed &
  Labelled & {value?: boolean; disabled?: boolean; size?: keyof typeof sizes; onValueChange?: (value: boolean) => void};

const GLIDE_MS = 200;

const sizes = {
  small: {width: 36, height: 18, thumbSize: 14, travel: 16},
  medium: {width: 48, height: 24, thumbSize: 20, travel: 22},
  large: {width: 60, height: 30, thumbSize: 26, travel: 28},
};

const brightBorder = 'rgba(255, 255, 255, 0.48)';
const looks = {
  light: {
    on: {track: colour.sunshine, thumb: stops.lightKnob, border: brightBorder},
    off: {track: colour['pearl-64'], thumb: [colour['raven-32']], border: brightBorder},
    onDisabled: {track: colour['raven-16'], thumb: ['#E1E5E7'], border: colour['pearl-16']},
    offDisabled: {track: '#B5B0AF', thumb: ['#E1E5E7'], border: colour['pearl-16']},
  },
  dark: {
    on: {track: colour.sunshine, thumb: stops.darkKnob, border: brightBorder},
    off: {track: colour['pearl-24'], thumb: [colour['pearl-64']], border: colour['pearl-16']},
    onDisabled: {track: colour['pearl-16'], thumb: ['#25242B'], border: colour['pearl-16']},
    offDisabled: {track: colour['pearl-16'], thumb: ['#25242B'], border: colour['pearl-16']},
  },
};

/** Shows `value` and asks for its opposite; it never flips by itself. */
export function ZdsSwitch({value = false, disabled, size = 'medium', onValueChange, ...props}: ZdsSwitchProps) {
  const look = looks[useMode(props.themeOverride)][`${value ? 'on' : 'off'}${disabled ? 'Disabled' : ''}`];
  const {width, height, thumbSize, travel} = sizes[size];
  const translateX = useGlide(value ? travel : 0, GLIDE_MS, {isNative: true});

  return (
    <Touchable
      role="switch"
      aria-label={props.accessibilityLabel}
      aria-checked={value}
      disabled={disabled}
      hitSlop={(48 - height) / 2}
      testId={props.testId}
      style={[styles.track, {width, height, backgroundColor: look.track, borderColor: look.border}]}
      onPress={() => onValueChange?.(!value)}>
      <Animated.View style={[styles.thumb, {width: thumbSize, height: thumbSize, transform: [{translateX}]}]}>
        <ZdsGradient {...downwards} colors={look.thumb} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: {justifyContent: 'center', paddingHorizontal: 2, borderWidth: 1, borderRadius: 15},
  thumb: {borderRadius: 13, overflow: 'hidden', boxShadow: '0px 4px 12px rgba(0, 0, 0, 0.08)'},
});
