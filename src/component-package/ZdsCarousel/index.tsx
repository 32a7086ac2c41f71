import {useRef, useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View, type ScrollViewProps} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useSnapList} from '@/platform/snapList';
import {dotColours, dotStyles} from '../foundation/dots';
import {useReport} from '../foundation/Touchable';
import type {Themed} from '../foundation/useMode';
import {useWidth} from '../foundation/useWidth';
import {dotsOf, LEAST_SPACING, pageCount, pageOfRow, respaced, visibleCount} from './paging';

type Scrolling = Pick<
  ScrollViewProps,
  | 'snapToAlignment'
  | 'disableIntervalMomentum'
  | 'decelerationRate'
  | 'scrollEventThrottle'
  | 'showsHorizontalScrollIndicator'
>;

type ZdsCarouselProps<Item> = Themed &
  Scrolling & {
    items: readonly Item[];
    template: (item: Item) => ReactNode;
    itemsPerPage: number;
    /** The margin on either side of an item. */
    spacing?: number;
    /** Room before the first item's margin and after the last one's: 8, none, or as given. */
    edgePadding?: boolean | number;
    alignItemsToStart?: boolean;
    testId?: string;
  };

// On a phone the list runs from edge to edge whatever its parent's padding; a wider window also holds the side bar.
const PHONE_WIDTH = 600;
const EDGE = 8;

/** A snapping row of items over page dots. The dots are dark only by `themeOverride`, not by the provider. */
export function ZdsCarousel<Item extends {id: string | number}>({
  items,
  template,
  itemsPerPage,
  spacing: givenSpacing,
  edgePadding = true,
  alignItemsToStart,
  disableIntervalMomentum,
  themeOverride = 'light',
  testId,
  ...scrolling
}: ZdsCarouselProps<Item>) {
  const report = useReport();
  const windowWidth = useWindowDimensions().width;
  const [width, measureList] = useWidth();
  const [itemWidth, measureItem] = useWidth();
  const [contentWidth, setContentWidth] = useState(0);
  const [scrolledPage, setScrolledPage] = useState(0);
  const [first] = useState({itemsPerPage, givenSpacing});
  const isRespaced = itemWidth > 0 && (itemsPerPage !== first.itemsPerPage || givenSpacing !== first.givenSpacing);
  const spacing = isRespaced ? respaced(givenSpacing, itemsPerPage, itemWidth, width) : (givenSpacing ?? LEAST_SPACING);
  const edge = edgePadding === true ? EDGE : edgePadding || 0;
  // Of all items together: the first amount of airtime is the narrowest.
  const pitch = contentWidth && (contentWidth - 2 * edge) / items.length;
  const row = {count: items.length, itemsPerPage, width, pitch};
  const pages = pageCount(row);
  const page = Math.max(0, Math.min(scrolledPage, pages - 1));
  const list = useRef<ScrollView>(null);
  const snap = useSnapList(list, {
    horizontal: true,
    interval: row.pitch || undefined,
    isOnePerFling: disableIntervalMomentum,
  });

  function follow(offset: number) {
    const next = pageOfRow(offset, row);
    if (next !== page) report(partId(testId, `page-${next}`));
    setScrolledPage(next);
  }

  return (
    <View style={styles.frame}>
      <ScrollView
        ref={list}
        {...snap}
        decelerationRate={0.5}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        {...scrolling}
        testID={testId}
        style={{width: windowWidth <= PHONE_WIDTH ? windowWidth : '100%'}}
        contentContainerStyle={{
          paddingHorizontal: edge,
          alignItems: alignItemsToStart ? 'flex-start' : 'center',
        }}
        onLayout={measureList}
        onContentSizeChange={wide => wide > 0 && setContentWidth(wide)}
        onScroll={({nativeEvent: {contentOffset, layoutMeasurement}}) => {
          // Under another screen the list has no size, and seems to stand at its start.
          if (layoutMeasurement.width > 0) follow(contentOffset.x);
        }}>
        {items.map((item, index) => (
          <View
            key={item.id}
            aria-hidden={index < page || index >= page + visibleCount(row)}
            style={[styles.item, {marginHorizontal: spacing}]}
            onLayout={index === 0 ? measureItem : ignore}>
            {template(item)}
          </View>
        ))}
      </ScrollView>
      <View style={dotStyles.row}>
        {dotsOf(page, pages).map(({page: dot, ...size}) => (
          <View
            key={dot}
            style={[
              dotStyles.dot,
              size,
              {backgroundColor: dotColours[themeOverride][dot === page ? 'active' : 'rest']},
            ]}
          />
        ))}
      </View>
    </View>
  );
}

// A browser watches only the views that had a listener when they were mounted, and any item may come to be the first.
const ignore = () => {};

const styles = StyleSheet.create({
  frame: {alignSelf: 'stretch', alignItems: 'center'},
  item: {marginTop: 16, marginBottom: 30, alignItems: 'center'},
});
