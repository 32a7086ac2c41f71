/*
 * Draws a stack of cards from one template and a list of records, which the user can drag, step or
 * leave to play by itself. `useCardStack` holds the state: `front` is the whole place at rest, and
 * `position` is the animated value that follows the finger. Each render lays out the places around
 * `front`, finds the record of each with `cardAt` and clones the template for it. `lookAt` derives
 * offset, scale and opacity from a card's distance to `position`, so the moves of a drag need no
 * new render.
 */
import {cloneElement, useState, type ReactElement} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {partId} from '@/core/helpers/testId';
import {ownsDrags} from '@/platform/pointer';
import {ZolvaNavigation} from '../ZolvaNavigation';
import {cardAt, useCardStack} from './useCardStack';

type Handed = {data1?: unknown; isLoading?: boolean; isError?: boolean; coachMark?: unknown};

/** What every copy of the template is given, unless the template has its own. */
export type CarouselCardProps<Item> = Handed & {
  index?: number;
  activeIndex?: number;
  item?: Item;
  data?: readonly Item[];
  onCloseCard?: () => void;
};

type LookProps = {
  mode?: 'vertical-stack' | 'horizontal-stack' | 'parallax';
  snapDirection?: 'left' | 'right';
  stackInterval?: number;
  scaleInterval?: number;
};

type ZolvaCarouselCardProps<Item> = Handed &
  LookProps & {
    testID?: string;
    data?: readonly Item[];
    /** The template of a card. */
    children?: ReactElement<CarouselCardProps<Item>>;
    /** The number of dots; one for each record by default. */
    childrenCount?: number;
    /** Give the buttons of a vertical stack's cards `keepsTouch`, or the page scrolls instead. */
    isVertical?: boolean;
    pagingEnabled?: boolean;
    snapEnabled?: boolean;
    height?: number;
    /**
     * Added to the cards' box only; neither the outer height nor the drag length of a vertical
     * stack grows with it.
     */
    heightOffset?: number;
    /** Any width fixes the cards at 350. */
    width?: number;
    defaultIndex?: number;
    /** A demonstration: starts at the second card and plays slowly. Read at first show. */
    animatePlay?: boolean;
    autoPlay?: boolean;
    autoPlayReverse?: boolean;
    loop?: boolean;
    visibleItems?: number;
    showNavigation?: boolean;
    onSlideChange?: (index: number) => void;
    onItemClose?: (item: Item) => void;
  };

/**
 * Any action other than `increment` steps back. Without a loop, a step beyond either end is
 * clamped by the stack and changes nothing.
 */
const ACTIONS = [{name: 'increment'}, {name: 'decrement'}];

/** A stack of cards to flick through, one at a time. */
export function ZolvaCarouselCard<Item>(props: ZolvaCarouselCardProps<Item>) {
  const {
    data = [],
    children,
    isVertical = false,
    loop = true,
    visibleItems = 3,
    heightOffset = 0,
    showNavigation,
  } = props;
  const {data1, isLoading, isError, coachMark} = props;
  const windowWidth = useAppDimensions(state => state.appDimensions.width);
  const [isDemonstration] = useState(props.animatePlay);

  const count = data.length;
  const hasSideDots = isVertical && showNavigation;
  // A window 390 wide gives cards of 358, or 342 with side dots, which take up the other 16
  // themselves.
  const width = (props.width || windowWidth > 768 ? 350 : windowWidth - 32) - (hasSideDots ? 16 : 0);
  const height = props.height || 300;
  const autoStep = props.autoPlayReverse ? -1 : 1;

  // Has to stay above the early return, because hooks must run in the same order at every render.
  // `start` counts at the first render only, so a later `defaultIndex` moves nothing. `onSnap`
  // fires as a move to another card begins, not when its glide ends.
  const {front, position, handlers, turn} = useCardStack({
    count,
    loop,
    isVertical,
    isPaging: props.pagingEnabled ?? true,
    isSnapping: props.snapEnabled ?? true,
    start: isDemonstration ? 1 : (props.defaultIndex ?? 0),
    stride: isVertical ? height : width * (props.snapDirection === 'right' ? -1 : 1),
    moveMs: isDemonstration ? 3000 : 1000,
    autoStep: props.autoPlay || isDemonstration ? autoStep : 0,
    onSnap: props.onSlideChange,
  });

  if (!children || count === 0) return null;

  const activeIndex = cardAt(front, count);
  // With five records, three visible and `front` at 0, a loop gives the places 3, 2, 1, 0 and -1,
  // where -1 shows record 4. Without a loop, -1 is filtered out. A short loop can show one record
  // at two places, so the items are keyed by place and not by record.
  const depth = Math.min(count, visibleItems);
  // From the back to the front, and last the card that has just left.
  const places = Array.from({length: depth + 2}, (_, step) => front + depth - step).filter(
    place => (loop && count > 1) || (place >= 0 && place < count),
  );

  // The template's own props are spread last and therefore win, `onCloseCard` included.
  const cardOf = (index: number) => {
    const item = data[index] as Item;
    const given = {index, activeIndex, item, data, data1, isLoading, isError, coachMark};
    return cloneElement(children, {...given, onCloseCard: () => props.onItemClose?.(item), ...children.props});
  };

  return (
    <View style={[styles.whole, {height: props.mode === 'parallax' ? height + 32 : height}]}>
      <View
        testID={partId(props.testID, 'carousel')}
        {...handlers}
        style={[{width, height: height + heightOffset}, ownsDrags(isVertical ? 'y' : 'x')]}>
        {places.map(place => (
          <CarouselItem
            key={place}
            isFront={place === front}
            style={lookAt(Animated.subtract(place, position), depth, props)}>
            {cardOf(cardAt(place, count))}
          </CarouselItem>
        ))}
      </View>
      {showNavigation && (
        <View
          accessible
          role="slider"
          aria-label={`Card ${activeIndex + 1} of ${count}`}
          accessibilityActions={ACTIONS}
          onAccessibilityAction={event => turn(event.nativeEvent.actionName === 'increment' ? 1 : -1)}
          style={isVertical ? [styles.sideDots, {height}] : styles.lowerDots}>
          <View style={isVertical && styles.turned}>
            <ZolvaNavigation activeIndex={activeIndex} itemsLen={props.childrenCount ?? count} />
          </View>
        </View>
      )}
    </View>
  );
}

type CarouselItemProps = {isFront: boolean; style: ReturnType<typeof lookAt>; children: ReactElement};

/**
 * The items fill the same box, so their order among the siblings decides which lies on top. Those
 * behind take no touches and are hidden from screen readers.
 */
function CarouselItem({isFront, style, children}: CarouselItemProps) {
  return (
    <Animated.View
      aria-hidden={!isFront}
      style={[StyleSheet.absoluteFill, style, {pointerEvents: isFront ? 'auto' : 'none'}]}>
      {children}
    </Animated.View>
  );
}

/** The look of a card that lies `behind` places behind the front one; at -1 it has left. */
function lookAt(behind: Animated.AnimatedSubtraction<number>, depth: number, props: LookProps) {
  const {mode = 'vertical-stack', stackInterval = 25, scaleInterval = 0.04, snapDirection} = props;
  // Only the left end is clamped, so every further place adds another `step`: with an interval of
  // 25, a card two places behind sits 50 lower.
  const through = (left: number, front: number, step: number) =>
    behind.interpolate({inputRange: [-1, 0, 1], outputRange: [left, front, front + step], extrapolateLeft: 'clamp'});
  // At a depth of 3 a card stays opaque up to two places behind, is half visible at 2.5 and gone
  // at 3. The extra card at the back thus fades in while the front one leaves.
  const opacity = behind.interpolate({
    inputRange: [-1, 0, depth - 1, depth],
    outputRange: [0, 1, 1, 0],
    extrapolate: 'clamp',
  });

  if (mode === 'parallax')
    return {opacity, transform: [{translateY: through(-20, 0, 10)}, {scale: through(1, 1, -0.05)}]};
  // Cards leave sideways in both stack modes, even when `isVertical` makes the drag vertical:
  // `mode` sets the look and `isVertical` the gesture.
  const away = snapDirection === 'right' ? 500 : -500;
  const [right, down] = mode === 'vertical-stack' ? [0, stackInterval] : [18, 0];
  return {
    opacity,
    transform: [
      {translateX: through(away, 0, right)},
      {translateY: through(0, 0, down)},
      {scale: through(1, 1, -scaleInterval)},
    ],
  };
}

const styles = StyleSheet.create({
  whole: {width: '100%', flexDirection: 'row', justifyContent: 'center'},
  lowerDots: {position: 'absolute', bottom: -16, width: '100%'},
  sideDots: {width: 16, alignItems: 'center', justifyContent: 'center', left: 4},
  turned: {transform: [{rotate: '90deg'}]},
});
