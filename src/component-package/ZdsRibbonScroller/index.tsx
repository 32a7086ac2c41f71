import {useRef, useState} from 'react';
import {Animated, ScrollView, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useSnapList} from '@/platform/snapList';
import {firmRule, Rule} from '../foundation/Rule';
import {colour, stops} from '../foundation/tokens';
import {Touchable} from '../foundation/Touchable';
import {ink, useMode, type Themed} from '../foundation/useMode';
import {useWidth} from '../foundation/useWidth';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsText} from '../ZdsText';
import {STRIP_PADDING, TAB_GAP, UNDERLINE_WIDTH, useUnderline} from './useUnderline';

export type ZdsRibbonMenuItem = {key: string; label: string; disabled?: boolean; accessibilityLabel?: string};

type ZdsRibbonScrollerProps = Themed & {
  menuItems: readonly ZdsRibbonMenuItem[];
  /** Held to the tabs that there are. */
  activeIndex?: number;
  onValueChange?: (index: number) => void;
  testId?: string;
};

const looks = {
  light: {label: colour['raven-64'], rule: [colour['raven-16'], 'rgba(255,255,255,0.40)'], underline: stops.deepBlue},
  dark: {label: colour['pearl-64'], rule: firmRule.dark, underline: stops.gold},
} as const;

export function ZdsRibbonScroller({
  menuItems,
  activeIndex = 0,
  onValueChange,
  testId,
  ...props
}: ZdsRibbonScrollerProps) {
  const mode = useMode(props.themeOverride);
  const [ribbonWidth, measure] = useWidth();
  const [widthByKey, setWidthByKey] = useState<Record<string, number>>({});
  const active = Number.isFinite(activeIndex) ? Math.max(0, Math.min(activeIndex, menuItems.length - 1)) : 0;
  const strip = useRef<ScrollView>(null);
  const drag = useSnapList(strip, {horizontal: true});
  const tabWidths = menuItems.map(({key}) => widthByKey[key] ?? 0);
  const underline = useUnderline(strip, tabWidths, active, ribbonWidth);
  const look = looks[mode];

  function keepWidth(key: string, width: number) {
    if (width > 0) setWidthByKey(known => ({...known, [key]: width}));
  }

  return (
    <View style={styles.ribbon} onLayout={measure}>
      <Rule colours={look.rule} style={styles.rule} />
      <ScrollView ref={strip} {...drag} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {menuItems.map(({key, label, disabled, accessibilityLabel = label}, index) => (
          <Touchable
            key={key}
            role="menuitem"
            aria-label={accessibilityLabel}
            aria-selected={index === active}
            disabled={disabled}
            testId={partId(testId, `item-${index}`)}
            style={styles.tab}
            onLayout={event => keepWidth(key, event.nativeEvent.layout.width)}
            onPress={() => onValueChange?.(index)}>
            <ZdsText size="MicroRegular" style={{color: index === active ? ink[mode] : look.label}}>
              {label}
            </ZdsText>
          </Touchable>
        ))}
        <Animated.View style={[styles.underline, underline]}>
          <ZdsGradient {...downwards} colors={look.underline} style={styles.bar} />
        </Animated.View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {width: '100%'},
  rule: {position: 'absolute', left: 0, right: 0, bottom: 16},
  strip: {alignItems: 'center', gap: TAB_GAP, paddingHorizontal: STRIP_PADDING, paddingBottom: 16},
  tab: {paddingHorizontal: 12, paddingVertical: 14},
  underline: {position: 'absolute', left: 0, bottom: 14, pointerEvents: 'none'},
  bar: {width: UNDERLINE_WIDTH, height: 6, borderRadius: 3},
});
