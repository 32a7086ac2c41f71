/*
 * Lays children out in pages of equal width that snap into place when swiped, with optional dots
 * below. The page number is the one piece of state: it changes when the snap list comes to rest,
 * and it drives the dots and the scroll position after a change of content size.
 */
import {Children, useRef, useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {partId} from '@/core/helpers/testId';
import {useSnapList} from '@/platform/snapList';
import {ZolvaGrid} from '../ZolvaGrid';
import {ZolvaNavigation} from '../ZolvaNavigation';

type ZolvaCarouselProps = {
  testID?: string;
  children?: ReactNode;
  itemsPerView?: number;
  height?: number;
  width?: number;
  /** The page at first show. */
  index?: number;
  showIndicator?: boolean;
  indicatorContainerStyle?: StyleProp<ViewStyle>;
  onScrollEndDrag?: (page: number) => void;
};

/** Pages of one or more children to swipe through, with dots. */
export function ZolvaCarousel(props: ZolvaCarouselProps) {
  const {testID, itemsPerView = 1, height = 250, showIndicator = true} = props;
  // The same width sizes the pages and sets the snap interval; if they differed, pages would stop
  // off centre.
  const width = useAppDimensions(state => props.width ?? state.appDimensions.bodyWidth);
  // Read once, so a later change of `index` does not turn the page.
  const [page, setPage] = useState(props.index ?? 0);
  const scroller = useRef<ScrollView>(null);

  const turnTo = (_offset: number, next: number) => {
    // Coming to rest on the same page is not reported.
    if (next !== page) props.onScrollEndDrag?.(next);
    setPage(next);
  };
  const snap = useSnapList(scroller, {horizontal: true, interval: width, isOnePerFling: true, onRest: turnTo});

  // `toArray` drops null and booleans and flattens lists, so the page count matches what is shown.
  const items = Children.toArray(props.children);
  // Rounded up for a part-filled last page: 5 items at 2 per view make 3 pages.
  const pageCount = Math.ceil(items.length / itemsPerView);
  // With a width of 360 and 2 per view, a box is 132 wide after a margin of 32, so 16 of its 180
  // remain free.
  const box = {width: width / itemsPerView - 48, marginLeft: 32};
  // A last page that runs out of items still gets empty boxes, which keep the others in their
  // columns.
  const boxesFrom = (first: number) =>
    Array.from({length: itemsPerView}, (_, place) => (
      <View key={place} testID={partId(testID, `child${first + place}`)} style={box}>
        {items[first + place]}
      </View>
    ));

  // Scrolling waits until the content has a size. This brings up the first page and restores the
  // current one when the width changes, without a visible slide.
  return (
    <View style={{width, height}}>
      <ScrollView
        ref={scroller}
        testID={partId(testID, 'swiper')}
        {...snap}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => scroller.current?.scrollTo({x: page * width, animated: false})}>
        {Array.from({length: pageCount}, (_, index) => (
          <View key={index} style={{width}}>
            {itemsPerView === 1 ? items[index] : <ZolvaGrid>{boxesFrom(index * itemsPerView)}</ZolvaGrid>}
          </View>
        ))}
      </ScrollView>
      {showIndicator && (
        <View style={[styles.dots, props.indicatorContainerStyle]}>
          <ZolvaNavigation testID={partId(testID, 'navigation')} itemsLen={pageCount} activeIndex={page} />
        </View>
      )}
    </View>
  );
}

/**
 * The dots are drawn 20 higher, over the pages, and let swipes through.
 */
const styles = StyleSheet.create({dots: {top: -20, pointerEvents: 'none'}});
