/*
 * Draws a pill with a sliding knob and keeps its own on/off state, which follows `value`. A tap
 * runs `flip`, which changes that state, tells the owner and dips the text. The state drives
 * `position` from 0 to 1, and the knob's place and the colours are interpolated from it, while
 * sizes and colour pairs come from `look`.
 */
import {useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {useFollowed} from '@/core/interaction/useFollowed';
import {useGlide} from '@/core/interaction/useGlide';
import type {Align} from '@/design-tokens/enumerations';
import {Pressable} from '@/platform/pressable';
import {useIsDarkMode} from '../theme';
import {ControlRow} from '../theme/ControlRow';
import {GradientFill} from '../theme/GradientFill';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {KNOB_INSET, switchColors, switchSize, type SwitchShape, type SwitchStyle} from './look';

const SLIDE_DURATION = 200;

type ZolvaSwitchProps = SwitchShape &
  SwitchStyle & {
    testID?: string;
    /** The key under which a `ZolvaForm` files the value. */
    name?: string;
    'aria-label'?: string;
    /** Taken whenever it changes. In between the switch moves by itself, unless `changeOnPress` is off. */
    value?: boolean;
    /**
     * When off, a tap only calls the callbacks, and the knob waits for the owner to change
     * `value`.
     */
    changeOnPress?: boolean;
    align?: Align;
    /** Gets the new value once the knob has arrived. */
    onPress?: (isOn: boolean) => void;
    /** Gets the new value at the tap, for an owner that moves the knob itself. */
    onFlip?: (isOn: boolean) => void;
  };

export function ZolvaSwitch(props: ZolvaSwitchProps) {
  const {value = false, changeOnPress = true, align = 'center', disabled, text, onPress} = props;
  const isDarkMode = useIsDarkMode();
  const [isOn, setIsOn] = useFollowed(value);
  // Not asked to run natively, because `left` and `backgroundColor` are beyond the native driver.
  const position = useGlide(isOn ? 1 : 0, SLIDE_DURATION);
  const [textOpacity] = useState(() => new Animated.Value(1));

  // `isOn` is the state at the time of the tap throughout, so both callbacks get the same new
  // value although one runs later, after the state has changed.
  function flip() {
    if (changeOnPress) setIsOn(!isOn);
    props.onFlip?.(!isOn);
    if (text) {
      const fade = (toValue: number, duration: number) =>
        Animated.timing(textOpacity, {toValue, duration, useNativeDriver: false});
      // The text changes sides at once while the knob is still sliding. Dropping to 0 in 50 ms and
      // returning over 800 ms softens that jump.
      Animated.sequence([fade(0, 50), fade(1, 800)]).start();
    }
    // Shares its constant with the glide, so changing the slide's length moves this call too.
    setTimeout(() => onPress?.(!isOn), SLIDE_DURATION);
  }

  const {width, height, knob} = switchSize(props);
  const colors = switchColors(props, isOn, isDarkMode);
  // Without text the switch is 48 wide with a knob of 20, so `left` runs from 2 to 48 - 20 - 2 =
  // 26.
  const along = (outputRange: string[] | number[]) => position.interpolate({inputRange: [0, 1], outputRange});
  const layer = [StyleSheet.absoluteFill, {borderRadius: height / 2}];

  return (
    <ControlRow align={align}>
      <Pressable
        testID={props.testID}
        role="switch"
        aria-label={props['aria-label'] ?? text ?? props.name}
        aria-checked={isOn}
        disabled={disabled}
        hitSlop={12}
        onPress={flip}
        style={{width, height, borderRadius: height / 2}}>
        <GradientFill colors={colors.gradient} angle={180} style={layer} />
        <Animated.View style={[layer, {backgroundColor: along(colors.fill)}]} />
        {!!text && (
          <Animated.View
            style={[layer, styles.centred, isOn ? {right: height} : {left: height}, {opacity: textOpacity}]}>
            <ZolvaText bold numberOfLines={1} colorFixed={colors.text}>
              {text}
            </ZolvaText>
          </Animated.View>
        )}
        <Animated.View
          style={[
            styles.knob,
            styles.centred,
            {width: knob, height: knob, borderRadius: knob / 2, opacity: disabled ? 0.5 : 1},
            {left: along([KNOB_INSET, width - knob - KNOB_INSET]), backgroundColor: along(colors.knob)},
          ]}>
          {props.sunshineTheming && <ZolvaIcon icon={isOn ? 'ChevronLeft' : 'ChevronRight'} pressable={false} />}
        </Animated.View>
      </Pressable>
    </ControlRow>
  );
}

ZolvaSwitch.displayName = 'ZolvaSwitch';

const styles = StyleSheet.create({
  knob: {position: 'absolute', top: KNOB_INSET},
  centred: {alignItems: 'center', justifyContent: 'center'},
});
