/*
 * Lays a blurred demonstration over the window: a strip of bars that moves on timers, with an
 * animated hand drawn over it. useOneTimeHint decides at mount whether it shows, and takes it away
 * after its time or when the close icon calls hide. The two movements are not linked: the timers
 * drive activeIndex, while the hand plays at its own speed, so a change to one needs a look at the
 * other.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions, View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {animationAssets} from '@/design-tokens/animations';
import {hexPearl} from '@/design-tokens/palette';
import {Lottie} from '@/platform/lottie';
import {useIsDarkMode} from '../theme';
import {useSafeInsets} from '../theme/useSafeInsets';
import {ZolvaBlurView} from '../ZolvaBlurView';
import {ZolvaGlow} from '../ZolvaGlow';
import {ZolvaIcon} from '../ZolvaIcon';
import {PickerStrip} from '../ZolvaPicker/PickerStrip';
import {useOneTimeHint} from './useOneTimeHint';

export type GestureHintProps = {
  /**
   * Looked up in the list of known hints; an id that is not in it shows nothing.
   */
  displayOnlyOnceId?: string;
  width?: DimensionValue;
  /**
   * Sizes both the band and the hand, and a third of it becomes the margin above the strip: 250
   * puts the bars about 83 down.
   */
  height?: number;
  color?: string;
  /** Anything but "horizontal" turns the hand by a quarter. */
  diction?: string;
  /** Where the demonstration stands on the screen's height. */
  align?: ViewStyle['justifyContent'];
  glow?: boolean;
  /**
   * Goes to the band after its own styles, so it can override the height and the padding.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * Values run from 1 to 30. The primary bars are those at index 6, 12, 18 and 24, so values 7, 13,
 * 19 and 25; the test for index > 0 keeps the first bar out, as 0 % 6 is 0 too.
 */
const BARS = Array.from({length: 30}, (_, index) => ({value: index + 1, primary: index > 0 && index % 6 === 0}));
/**
 * Times are in ms from mount and indexes point into BARS: the strip goes to value 7 after 0.8 s
 * and to value 21 after 3.8 s.
 */
const MOVES = [
  {at: 800, index: 6},
  {at: 3800, index: 20},
];

/** A hand that swipes over a slider which moves by itself, on a layer that takes every touch. */
export function GestureHint(props: GestureHintProps) {
  const {
    width = '100%',
    height = 250,
    color = hexPearl,
    diction = 'horizontal',
    align = 'flex-end',
    glow = true,
  } = props;
  const isDarkMode = useIsDarkMode();
  const window = useWindowDimensions();
  const insets = useSafeInsets();
  // The 6000 ms must outlast the last of MOVES; at present 2200 ms remain after it.
  const {isVisible, hide} = useOneTimeHint(props.displayOnlyOnceId, 6000);
  const [activeIndex, setActiveIndex] = useState(0);

  // The empty dependencies start the timers once, so a redraw does not restart the demonstration.
  // The cleanup stops them from setting state after the component has gone.
  useEffect(() => {
    const timers = MOVES.map(({at, index}) => setTimeout(() => setActiveIndex(index), at));
    return () => timers.forEach(clearTimeout);
  }, []);

  // Stays below the hooks, since React needs the same hooks in the same order whether the hint is
  // visible or not.
  if (!isVisible) return null;
  return (
    <View style={[styles.layer, {height: window.height, justifyContent: align}]}>
      <ZolvaBlurView />
      <ZolvaIcon icon="Close" customSize={25} onPress={hide} style={[styles.close, {top: insets.top + 24}]} />
      <View aria-hidden style={[styles.band, {height}, props.style]}>
        {glow && <ZolvaGlow distance={300} bgColor={isDarkMode ? 'rgba(255,255,255, .20)' : 'rgba(0,0,0, .20)'} />}
        <View style={{marginTop: height / 3, alignItems: 'center'}}>
          <PickerStrip items={BARS} activeIndex={activeIndex} viewHeight={70} viewWidth={window.width - 64} />
        </View>
        <View style={[StyleSheet.absoluteFill, diction !== 'horizontal' && styles.turned]}>
          <Lottie source={animationAssets.swipeGesture()} speed={0.5} tints={{hand: color}} style={{width, height}} />
        </View>
      </View>
    </View>
  );
}

/**
 * The band lets touches through so that the strip cannot be dragged, and the layer behind catches
 * them. The zIndex of close lifts the icon over the band, which comes later in the tree.
 */
const styles = StyleSheet.create({
  layer: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 9999, overflow: 'hidden'},
  close: {position: 'absolute', right: 16, zIndex: 1},
  band: {paddingHorizontal: 16, pointerEvents: 'none'},
  turned: {transform: [{rotate: '90deg'}]},
});
