import {Children, useEffectEvent, useLayoutEffect, useMemo, useRef, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {partId} from '@/core/helpers/testId';
import {useFollowed} from '@/core/interaction/useFollowed';
import {ZolvaPicker} from '../ZolvaPicker';
import {insideList} from '../ZolvaPicker/slots';
import {ZolvaSpacer} from '../ZolvaSpacer';
import {ZolvaText} from '../ZolvaText';
import {bundleKeyOf, isPrimary, neededRowsOf, type SliderBundle} from './bundles';
import {SliderValuesView} from './SliderValuesView';

export type {SliderBundle};

type ZolvaRechargeProps = {
  testID?: string;
  sliderItems: readonly SliderBundle[];
  /** The bundle to show; followed whenever it changes, and where another list starts. */
  activeIndex?: number;
  sliderContainerWidth?: number;
  sliderContainerHeight?: number;
  valueContainerStyle?: StyleProp<ViewStyle>;
  sliderContainerStyle?: StyleProp<ViewStyle>;
  showBottomPagination?: boolean;
  children?: ReactNode;
  /** Another bundle is on display, also while the strip still glides: what is bought is what is shown. */
  onSliderChange?: (index: number) => void;
  /** Told true when the strip starts to move and false when it rests: take no order in between. */
  onMovingChange?: (isMoving: boolean) => void;
};

/** The bundle slider: a large display of one bundle over a strip with a bar for each. */
export function ZolvaRecharge(props: ZolvaRechargeProps) {
  const {testID, sliderItems, sliderContainerHeight = 64, children} = props;
  const isBrowser = useAppDimensions(state => state.appDimensions.platformOs === 'web');
  const bars = useMemo(() => sliderItems.map(bundle => ({primary: isPrimary(bundle)})), [sliderItems]);
  const listKey = useMemo(() => sliderItems.map(bundleKeyOf).join(), [sliderItems]);
  const rows = useMemo(() => neededRowsOf(sliderItems), [sliderItems]);
  const [shown, show] = useShownIndex(props, listKey);

  const bundle = sliderItems[shown];
  if (!bundle) return null;
  const hasChoice = sliderItems.length > 1;

  return (
    <View>
      <SliderValuesView testID={testID} bundle={bundle} rows={rows} style={props.valueContainerStyle} />
      {hasChoice && (
        <View testID={partId(testID, 'swipeContent')} style={props.sliderContainerStyle}>
          <ZolvaPicker
            key={listKey}
            testID={partId(testID, 'strip')}
            aria-label="bundle"
            pickerType="style2"
            items={bars}
            activeIndex={shown}
            viewHeight={sliderContainerHeight}
            viewWidth={props.sliderContainerWidth}
            showNavigation={isBrowser}
            spokenValueOf={() => [bundle.value, bundle.type, bundle.displayName1].filter(Boolean).join(' ')}
            onScroll={show}
            onChange={show}
            onMovingChange={props.onMovingChange}
          />
        </View>
      )}
      <ZolvaSpacer marginBottom={Children.toArray(children).length > 0 ? 0 : 32} />
      {children}
      {hasChoice && props.showBottomPagination && <SliderValuesBottomView index={shown} count={sliderItems.length} />}
    </View>
  );
}

function SliderValuesBottomView({index, count}: {index: number; count: number}) {
  return <ZolvaText customSize={12} align="center" mutedOpacity={0.64}>{`${index + 1} OF ${count}`}</ZolvaText>;
}

/** The one index that the display, the pager, the strip and the caller go by. */
function useShownIndex({sliderItems, activeIndex = 0, onSliderChange}: ZolvaRechargeProps, listKey: string) {
  const start = useMemo(() => ({index: activeIndex, listKey}), [activeIndex, listKey]);
  const [place, setPlace] = useFollowed(start);
  const shown = insideList(place.index, sliderItems.length);
  const known = useRef(activeIndex);
  /** Ahead of `shown` between a scroll event and its drawing. */
  const latest = useRef(shown);

  const tellCaller = useEffectEvent(() => {
    if (shown === known.current || sliderItems.length === 0) return;
    known.current = shown;
    onSliderChange?.(shown);
  });

  // Layout effects, so that the caller knows the new bundle before anybody can see it and tap.
  useLayoutEffect(() => {
    known.current = activeIndex;
  }, [activeIndex]);
  useLayoutEffect(() => {
    latest.current = shown;
    tellCaller();
  }, [shown, start]);

  const show = (index: number) => {
    if (index !== latest.current) setPlace({index, listKey});
    latest.current = index;
  };
  return [shown, show] as const;
}
