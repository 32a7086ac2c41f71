/*
 * Shows usage as a ring of slices or, with `semiCircle`, as a half-circle gauge, with an icon,
 * texts and children in the middle. The component works out size and scale, reserves room for the
 * drawing and passes the data on to `Pie` or `Gauge`. The same `Middle` goes into either, and the
 * whole becomes a button only when there is an `onPress`.
 */
import type {ReactNode} from 'react';
import {Animated, Pressable, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useGlide} from '@/core/interaction/useGlide';
import {useIsSmallDevice} from '../theme/useIsSmallDevice';
import {ZolvaIcon, type ZolvaIconProps} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {Discs} from './Discs';
import {Gauge, type GaugeCaptions} from './Gauge';
import {Pie} from './Pie';
import {shareOf} from './slices';

type MiddleProps = Pick<ZolvaIconProps, 'icon'> & {
  heading?: string;
  subHeading?: string;
  /** Draws a half-circle gauge of the largest value instead of the ring. */
  semiCircle?: boolean;
  children?: ReactNode;
};

type ZolvaCircularProgressProps = MiddleProps &
  GaugeCaptions & {
    testID?: string;
    /** Shares of 100. A single value is drawn with its rest. */
    data?: readonly number[];
    /** One for each slice; for a single value, [track, fill]. */
    customColors?: readonly string[];
    /** The slice to raise, counted as drawn. */
    selectIndex?: number;
    /** Larger discs and a thinner ring, for thumbnails. */
    compact?: boolean;
    /** Scales the drawing with its children, and the room that it takes. */
    scale?: number;
    onPress?: () => void;
  };

export function ZolvaCircularProgress(props: ZolvaCircularProgressProps) {
  // The gauge takes the largest share; the 0 put before the spread keeps an empty list from giving
  // -Infinity.
  const {testID, data = [], selectIndex, semiCircle, onPress} = props;
  const [usualScale, smallScale] = semiCircle ? [1.1, 1] : [1, 0.9];
  const isSmallDevice = useIsSmallDevice();
  // A scale of 0 counts as none given and falls back to the default for the device.
  const scale = props.scale || (isSmallDevice ? smallScale : usualScale);
  const drawnScale = useGlide(scale, 300, {isNative: true});

  // A raised slice needs the larger canvas. The test is against `undefined`, because 0 is a valid
  // slice.
  const size = selectIndex === undefined ? 310 : 340;
  const height = semiCircle ? size / 2 : size - 16;
  // A transform doesn't alter layout, so the room is scaled by hand. At 0.9 a ring of 310 by 294
  // takes 279 by 264.6. Above 1 the room stays as it is and the drawing reaches beyond it: a gauge
  // at 1.1 is 341 wide in a room of 310.
  const room = {width: size * Math.min(scale, 1), height: height * Math.min(scale, 1)};
  const middle = <Middle {...props} />;
  const Area = onPress ? Pressable : View;
  const pressing = onPress && {onPress, role: 'button' as const, 'aria-label': props.heading ?? 'Usage'};

  return (
    <View style={styles.row}>
      <Area testID={partId(testID, 'Pressable')} {...pressing} style={[styles.centred, room]}>
        <Animated.View
          testID={partId(testID, 'CircularProgress')}
          style={[styles.centred, styles.drawing, {width: size, height, transform: [{scale: drawnScale}]}]}>
          {semiCircle ? (
            <Gauge {...props} share={Math.max(0, ...data.map(shareOf))} size={size}>
              {middle}
            </Gauge>
          ) : (
            <Discs
              size={props.compact ? 268 : 225}
              pie={<Pie data={data} customColors={props.customColors} selectIndex={selectIndex} size={size} />}>
              {middle}
            </Discs>
          )}
        </Animated.View>
      </Area>
    </View>
  );
}

/**
 * The emphasis changes with the shape: the ring has a large heading over a small subheading, the
 * gauge the reverse. `!!` turns an empty text into `false`, since a bare string may not stand
 * directly in a native view.
 */
function Middle({icon, heading, subHeading, semiCircle = false, children}: MiddleProps) {
  const text = {align: 'center', numberOfLines: 2} as const;
  return (
    <>
      <ZolvaIcon icon={icon} customSize={semiCircle ? 28 : 24} />
      {!!heading && (
        <ZolvaText {...text} theme="blue" bold={!semiCircle} customSize={semiCircle ? 12 : 24}>
          {heading}
        </ZolvaText>
      )}
      {!!subHeading && (
        <ZolvaText {...text} upperCase={!semiCircle} customSize={semiCircle ? 20 : 10} mutedOpacity={0.62}>
          {subHeading}
        </ZolvaText>
      )}
      {children}
    </>
  );
}

/**
 * `drawing` is absolute so that its unscaled size doesn't push against the smaller room.
 */
const styles = StyleSheet.create({
  row: {alignItems: 'center'},
  centred: {alignItems: 'center', justifyContent: 'center'},
  drawing: {position: 'absolute', pointerEvents: 'box-none'},
});
