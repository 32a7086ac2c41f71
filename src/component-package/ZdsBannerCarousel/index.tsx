import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useAutoPlay} from '@/core/interaction/useAutoPlay';
import {useSnapList} from '@/platform/snapList';
import {dotColours, dotStyles} from '../foundation/dots';
import {colour} from '../foundation/tokens';
import {useReport} from '../foundation/Touchable';
import {useMode, type Mode} from '../foundation/useMode';
import {useWidth} from '../foundation/useWidth';
import {ZdsBanner, type BannerContent} from '../ZdsBanner';

export type ZdsBannerItem = BannerContent & {
  id: string | number;
  /** Picks dots that can be seen on the picture. */
  imageBrightness?: Mode;
};

type ZdsBannerCarouselProps<Item> = {
  items: readonly Item[];
  /** In milliseconds; 0 is off. */
  autoPlayInterval?: number;
  activeDotColor?: string;
  inactiveDotColor?: string;
  onPageChange?: (page: number) => void;
  onBannerPress?: (item: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

const dotsOnPicture = {
  light: {active: colour.raven, rest: colour['raven-32']},
  dark: {active: colour.sunshine, rest: colour['pearl-32']},
};

export function ZdsBannerCarousel<Item extends ZdsBannerItem>(props: ZdsBannerCarouselProps<Item>) {
  const {items, autoPlayInterval = 0, onBannerPress, testId} = props;
  const mode = useMode();
  const report = useReport();
  const windowWidth = useWindowDimensions().width;
  const [measured, measure] = useWidth();
  const [scrolledPage, setScrolledPage] = useState(0);
  const width = measured || windowWidth;
  const page = Math.min(scrolledPage, items.length - 1);
  const list = useRef<ScrollView>(null);

  const showPage = (index: number, animated: boolean) => list.current?.scrollTo({x: index * width, animated});
  const {holds, noteScroll, noteGrab} = useAutoPlay(items.length > 1 ? autoPlayInterval : 0, () =>
    showPage((page + 1) % items.length, true),
  );
  const snap = useSnapList(list, {horizontal: true, interval: width, isOnePerFling: true, onGrab: noteGrab});
  const keepPage = useEffectEvent(() => showPage(page, false));
  useEffect(() => void keepPage(), [width]);

  function follow(offset: number) {
    noteScroll();
    const next = Math.round(offset / width);
    if (next === page || !items[next]) return;
    report(partId(testId, `page-${next}`));
    setScrolledPage(next);
    props.onPageChange?.(next);
  }

  if (items.length === 0) return null;
  const brightness = items[page]?.imageBrightness;
  const dots = (brightness && dotsOnPicture[brightness]) || dotColours[mode];
  const activeDot = {width: 12, height: 6, backgroundColor: props.activeDotColor ?? dots.active};
  const otherDot = {width: 6, height: 6, backgroundColor: props.inactiveDotColor ?? dots.rest};

  return (
    <View {...holds} style={[styles.frame, props.style]} onLayout={measure}>
      <ScrollView
        ref={list}
        {...snap}
        bounces={false}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        testID={testId}
        onScroll={event => follow(event.nativeEvent.contentOffset.x)}>
        {items.map((item, index) => (
          <View key={item.id} aria-hidden={index !== page} style={{width}}>
            <ZdsBanner
              {...item}
              testId={partId(testId, `page-${index}`)}
              onBannerPress={onBannerPress && (() => onBannerPress(item, index))}
            />
          </View>
        ))}
      </ScrollView>
      <View style={dotStyles.row}>
        {items.length > 1 &&
          items.map((item, index) => (
            <View key={item.id} style={[dotStyles.dot, index === page ? activeDot : otherDot]} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({frame: {width: '100%'}});
