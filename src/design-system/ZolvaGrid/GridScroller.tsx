import {Children, useEffect, useEffectEvent, useRef, useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type DimensionValue} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useFollowed} from '@/core/interaction/useFollowed';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {isNotTouchDevice} from '@/platform/pointer';
import {useSnapList} from '@/platform/snapList';
import {pageAt} from '@/platform/snapList/slots';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaNavigation} from '../ZolvaNavigation';

export type ScrollerOptions = {
  /** Leaves room for the cells' shadows. */
  colShadowSpacing?: boolean;
  /** Page dots. On by default. */
  navigationTicker?: boolean;
  navigationTickerOffset?: number;
  darkContext?: boolean;
  /** Arrows for wide windows without touch. */
  navArrows?: boolean;
  navArrowsPostTop?: DimensionValue;
  showsHorizontalScrollIndicator?: boolean;
  /** The page to show; followed whenever it changes. */
  scrollToIndex?: number;
  /** The cell to bring into view, in a scroller of equal cells; followed whenever it changes. */
  revealIndex?: number;
  /** The page on which the scroller has come to rest. */
  onScrollEndDrag?: (page: number) => void;
};

type GridScrollerProps = ScrollerOptions & {
  pageCount: number;
  interval: number;
  fullscreen?: boolean;
  children: ReactNode;
};

export function GridScroller(props: GridScrollerProps) {
  const {pageCount, interval, scrollToIndex = 0, navigationTicker = true, onScrollEndDrag} = props;
  const {showDrawer, height} = useAppDimensions(state => state.appDimensions);
  const scroller = useRef<ScrollView>(null);
  const end = useRef(Infinity);
  const [restedOn, setRestedOn] = useFollowed(scrollToIndex);
  const [revealed, setRevealed] = useFollowed(props.revealIndex);

  const restOn = (page: number) => {
    setRestedOn(page);
    onScrollEndDrag?.(page);
  };

  const snap = useSnapList(scroller, {
    horizontal: true,
    // Snapping would pull a revealed cell away again, so it waits until the user takes hold of the scroller.
    interval: (revealed === undefined && interval) || undefined,
    isOnePerFling: interval > 0,
    onGrab: () => revealed !== undefined && setRevealed(undefined),
    onRest: offset => pageCount > 0 && restOn(pageAt(offset, end.current, props)),
  });

  // When the cells change their width, the page that the user was on stays in view.
  const showPage = useEffectEvent(() => scroller.current?.scrollTo({x: restedOn * interval}));
  useEffect(() => {
    // A scroller that has only just been drawn has no content to scroll yet.
    const timer = setTimeout(() => showPage());
    return () => clearTimeout(timer);
  }, [scrollToIndex, interval]);

  const [content, setContent] = useState(0);
  const [room, setRoom] = useState(0);
  const cell = content / Children.count(props.children);
  useEffect(() => {
    if (revealed === undefined || !cell || !room) return;
    const x = Math.max(0, (revealed + 0.5) * cell - room / 2);
    // No glide: in a browser, a loader that the chosen cell raises can cut it short.
    const timer = setTimeout(() => scroller.current?.scrollTo({x, animated: false}));
    return () => clearTimeout(timer);
  }, [revealed, cell, room]);

  const page = Math.min(restedOn, pageCount - 1);
  const hasArrows = props.navArrows && showDrawer && isNotTouchDevice();
  const isTall = props.fullscreen && height >= ZolvaConst.smallDeviceBreakpointHeight;
  const top = props.navArrowsPostTop ?? (isTall ? '60%' : '40%');

  const turnTo = (target: number) => {
    scroller.current?.scrollTo({x: target * interval});
    restOn(target);
  };

  return (
    <>
      <ScrollView
        ref={scroller}
        {...snap}
        {...(props.revealIndex !== undefined && {
          onContentSizeChange: setContent,
          onLayout: ({nativeEvent}) => setRoom(nativeEvent.layout.width),
        })}
        nestedScrollEnabled
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
        scrollEventThrottle={16}
        onScroll={({nativeEvent: {contentSize, layoutMeasurement}}) => {
          // Under another screen the scroller has no size.
          if (layoutMeasurement.width > 0) end.current = contentSize.width - layoutMeasurement.width;
        }}
        contentContainerStyle={props.colShadowSpacing && styles.shadowRoom}>
        {props.children}
      </ScrollView>
      {navigationTicker && pageCount > 1 && (
        <View style={[styles.dots, {top: props.navigationTickerOffset}]}>
          <ZolvaNavigation darkContext={props.darkContext} activeIndex={page} itemsLen={pageCount} />
        </View>
      )}
      {hasArrows && page > 0 && (
        <View style={[styles.arrow, {top, left: -30}]}>
          <ZolvaIcon icon="ChevronLeft" aria-label="Previous page" customSize={25} onPress={() => turnTo(page - 1)} />
        </View>
      )}
      {hasArrows && page < pageCount - 1 && (
        <View style={[styles.arrow, {top, right: -40}]}>
          <ZolvaIcon icon="ChevronRight" aria-label="Next page" customSize={25} onPress={() => turnTo(page + 1)} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  shadowRoom: {paddingVertical: 15},
  dots: {marginTop: 16, pointerEvents: 'none'},
  arrow: {position: 'absolute', width: 25, zIndex: 999},
});
