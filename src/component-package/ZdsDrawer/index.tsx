/*
 * Draws a bottom sheet, either over its parent or in a modal layer with a backdrop. `sheetHeight`
 * works out the height, and `useSheetMotion` uses it to say whether the sheet is shown, where it
 * stands and which drags it takes. The backdrop, the close control and the layer's own close
 * request just call `onClose`; the caller then has to clear `open`.
 */
import {useContext, type ReactNode} from 'react';
import {Animated, StatusBar, StyleSheet, useWindowDimensions, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {CAN_BLUR} from '@/platform/blur';
import {AboveKeyboard} from '@/platform/keyboard/AboveKeyboard';
import {partId} from '@/core/helpers/testId';
import {Layer} from '@/core/layout/Layer';
import {sheetColumn} from '@/core/layout/sheetColumn';
import {ownsDrags} from '@/platform/pointer';
import {Blur} from '../foundation/Blur';
import {colour, type Stops} from '../foundation/tokens';
import {Touchable} from '../foundation/Touchable';
import {ink, useMode, type Mode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient, type GradientPoint} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';
import {sheetHeight, type DrawerSize} from './geometry';
import {useSheetMotion, type SheetMotionProps} from './useSheetMotion';

type ZdsDrawerProps = Themed &
  SheetMotionProps & {
    /** What a screen reader calls it. */
    'aria-label'?: string;
    /** False draws the sheet over its parent, with no backdrop. */
    modalMode?: boolean;
    /**
     * Sets the height when `height` is missing or not readable. It also sets the room taken off at
     * the top, even from a height in points: 300 on a small sheet gives 288.
     */
    size?: DrawerSize;
    /** Points, or a share of the window such as "50%". */
    height?: number | string;
    showHandleBar?: boolean;
    showCloseSection?: boolean;
    /** The close section shows an icon instead of the word. */
    showCloseIcon?: boolean;
    /**
     * Replaces the default colour together with its alpha, so `opacity` then does nothing.
     * Gradient colours override both.
     */
    backgroundColor?: string;
    /** The alpha of the default background. */
    opacity?: number;
    gradientColors?: Stops;
    gradientStart?: GradientPoint;
    gradientEnd?: GradientPoint;
    /**
     * Removes the side padding of the content; the sheet itself gets no wider.
     */
    fullWidth?: boolean;
    /**
     * Drops the blur behind the sheet only. The touch area that dismisses it stays.
     */
    hideBlur?: boolean;
    /** Of the backdrop. */
    blurAmount?: number;
    /** Of the sheet itself. */
    drawerBlurAmount?: number;
    testId?: string;
    children?: ReactNode;
  };

// The sheet is see-through: the screen under it must be frosted well enough not to be read, or else covered.
const FROST = 2.5;

/**
 * `channels` is kept apart from the alpha so that the caller's `opacity` can be put in. `cover` is
 * opaque and goes under the ground where the platform cannot blur.
 */
const looks = {
  light: {channels: '230, 234, 235', opacity: 0.85, cover: '#F9F9F9', handle: colour['raven-24']},
  dark: {channels: '67, 72, 75', opacity: 0.72, cover: '#191919', handle: colour['pearl-32']},
};

export function ZdsDrawer(props: ZdsDrawerProps) {
  const {open = false, modalMode = true, size = 'small', showHandleBar, testId, onClose} = props;
  const mode = useMode(props.themeOverride);
  // Read from the context because the library's hook throws without a provider; here the inset is
  // then just undefined.
  const statusBar = useContext(SafeAreaInsetsContext)?.top;
  // `currentHeight` has a value on Android only. Elsewhere a large sheet falls back to an
  // allowance of 24.
  const height = sheetHeight(props.height, size, {...useWindowDimensions(), statusBar: StatusBar.currentHeight});
  const {isShown, placement, dragHandlers} = useSheetMotion(props, height);
  // The hooks must all stay above this return, so that they run in the same order on each render.
  if (!isShown) return null;

  // Drawn from back to front: cover, ground, content, handle. `placement` stands last in the
  // styles so that the others cannot override the motion.
  const sheet = (
    <Animated.View {...dragHandlers} style={[styles.sheet, props.draggable && ownsDrags('y'), placement]}>
      {!CAN_BLUR && <View style={[StyleSheet.absoluteFill, {backgroundColor: looks[mode].cover}]} />}
      <SheetGround {...props} mode={mode} />
      <View style={[styles.content, props.fullWidth && styles.fullWidth, showHandleBar && styles.underHandle]}>
        {props.showCloseSection && <CloseControl {...props} mode={mode} />}
        <View style={styles.fill}>{props.children}</View>
      </View>
      {showHandleBar && <View style={[styles.handle, {backgroundColor: looks[mode].handle}]} />}
    </Animated.View>
  );
  // The layer fills the parent but is `box-none`, so touches beside the sheet pass through it.
  if (!modalMode) return <View style={[StyleSheet.absoluteFill, styles.layer]}>{sheet}</View>;

  // The modal goes as soon as `open` is false, even if the motion hook still reports the sheet as
  // shown, so no backdrop is left to catch touches.
  if (!open) return null;

  return (
    <Layer label={props['aria-label']} onRequestClose={() => onClose?.()}>
      {!props.hideBlur && <Blur mode={mode} amount={FROST * (props.blurAmount || 28)} />}
      <Touchable
        role="button"
        aria-label="Dismiss"
        testId={partId(testId, 'backdrop')}
        style={StyleSheet.absoluteFill}
        onPress={() => onClose?.()}
      />
      <AboveKeyboard style={[styles.fill, styles.layer, {paddingTop: statusBar}]}>{sheet}</AboveKeyboard>
    </Layer>
  );
}

type PartProps = ZdsDrawerProps & {mode: Mode};

/**
 * A gradient gets a blur under it with or without a modal. A flat ground gets one only outside a
 * modal, where no backdrop blurs the screen.
 */
function SheetGround({mode, modalMode = true, gradientColors = [], ...props}: PartProps) {
  const {channels, opacity} = looks[mode];
  // Without an amount this is 2.5 × 32 = 80. An amount of 0 counts as missing and gives 80 too.
  const blur = <Blur mode={mode} amount={FROST * (props.drawerBlurAmount || 32)} />;
  if (gradientColors.length > 0) {
    const {gradientStart: start = downwards.start, gradientEnd: end = downwards.end} = props;
    // The blur lies under the gradient: over it, its tint would wash the colours out.
    return (
      <>
        {blur}
        <ZdsGradient colors={gradientColors} start={start} end={end} style={StyleSheet.absoluteFill} />
      </>
    );
  }
  // An `opacity` of 0 is kept and makes the ground fully clear. The light default comes out as
  // `rgba(230, 234, 235, 0.85)`.
  const backgroundColor = props.backgroundColor ?? `rgba(${channels}, ${props.opacity ?? opacity})`;
  return (
    <>
      {!modalMode && blur}
      <View style={[StyleSheet.absoluteFill, {backgroundColor}]} />
    </>
  );
}

/**
 * The press is wrapped so that `onClose` is called without the touch event.
 */
function CloseControl({mode, showCloseIcon, gradientColors, testId, onClose}: PartProps) {
  return (
    <Touchable
      role="button"
      aria-label="Close drawer"
      testId={partId(testId, 'close')}
      style={styles.close}
      onPress={() => onClose?.()}>
      {showCloseIcon ? (
        <ZdsIcon name="Close" size={24} colour={ink[mode]} />
      ) : (
        <ZdsText size={gradientColors?.length ? 'Body' : 'BodyBold'} style={[styles.closeWord, {color: ink[mode]}]}>
          Close
        </ZdsText>
      )}
    </Touchable>
  );
}

/**
 * In `close`, the padding of 12 widens the touch target and the margin of -12 cancels it, so the
 * word keeps to the content's edge. At the bottom 12 − 4 leaves 8 points before the children. The
 * handle ends at 16 + 4 = 20, so `underHandle` keeps 12 points clear below it.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  layer: {justifyContent: 'flex-end', overflow: 'hidden', pointerEvents: 'box-none'},
  sheet: {...sheetColumn, flexShrink: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden'},
  content: {flex: 1, paddingHorizontal: 24, paddingTop: 24, paddingBottom: 48},
  fullWidth: {paddingHorizontal: 0},
  underHandle: {paddingTop: 32},
  handle: {position: 'absolute', top: 16, alignSelf: 'center', width: 56, height: 4, borderRadius: 20},
  close: {alignSelf: 'flex-end', padding: 12, margin: -12, marginBottom: -4, zIndex: 1},
  closeWord: {lineHeight: 24},
});
