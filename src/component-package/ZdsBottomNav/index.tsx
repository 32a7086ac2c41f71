import {memo, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {partId} from '@/core/helpers/testId';
import {Touchable} from '../foundation/Touchable';
import {useMode, type Mode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

export type ZdsBottomNavTab = {
  key: string;
  label: string;
  iconName?: string;
  /** Draws the icon larger and in two colours. */
  featured?: boolean;
  renderIcon?: (selected: boolean) => ReactNode;
};

type ZdsBottomNavProps = Themed & {
  tabs: readonly ZdsBottomNavTab[];
  activeIndex?: number;
  onTabPress?: (index: number, key: string) => void;
  style?: StyleProp<ViewStyle>;
  useSafeArea?: boolean;
  testId?: string;
};

const looks = {
  light: {
    bar: {backgroundColor: '#EDF0F1', boxShadow: '0px 0px 6px rgba(0, 0, 0, 0.12)'},
    inactive: '#0000008F',
    active: '#000',
    featured: {colour: '#FFCB05', accentColour: '#000'},
    featuredActive: {colour: '#000', accentColour: '#FFCB05'},
  },
  dark: {
    bar: {backgroundColor: '#14171A', boxShadow: '0px 0px 10px rgba(0, 0, 0, 0.24)'},
    inactive: '#FFFFFF8F',
    active: '#FFF',
    featured: {colour: '#000', accentColour: '#FFCB05'},
    featuredActive: {colour: '#FFCB05', accentColour: '#FFF'},
  },
};

export const ZdsBottomNav = memo(function ZdsBottomNav({
  tabs,
  activeIndex,
  onTabPress,
  style,
  useSafeArea = true,
  themeOverride,
  testId,
}: ZdsBottomNavProps) {
  const mode = useMode(themeOverride);
  const look = looks[mode];
  const frame = [styles.frame, look.bar];

  const bar = (
    <ThemeScope darkMode={mode === 'dark'}>
      <View role="tablist" style={[styles.bar, style]}>
        {tabs.map((tab, index) => {
          const selected = index === activeIndex;
          return (
            <Touchable
              key={tab.key}
              role="tab"
              aria-label={tab.label}
              aria-selected={selected}
              testId={partId(testId, `tab-${index}`)}
              style={styles.tab}
              onPress={() => onTabPress?.(index, tab.key || '0')}>
              <TabIcon tab={tab} selected={selected} mode={mode} />
              <ZdsText size="MicroLight" style={[styles.label, {color: selected ? look.active : look.inactive}]}>
                {tab.label}
              </ZdsText>
            </Touchable>
          );
        })}
      </View>
    </ThemeScope>
  );
  return useSafeArea ? (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={frame}>
      {bar}
    </SafeAreaView>
  ) : (
    <View style={frame}>{bar}</View>
  );
});

function TabIcon({tab, selected, mode}: {tab: ZdsBottomNavTab; selected: boolean; mode: Mode}) {
  const look = looks[mode];
  if (tab.renderIcon) return tab.renderIcon(selected);
  if (tab.featured)
    return <ZdsIcon name={tab.iconName} size={32} {...(selected ? look.featuredActive : look.featured)} />;
  return <ZdsIcon name={tab.iconName} size={24} colour={selected ? undefined : look.inactive} />;
}

const styles = StyleSheet.create({
  frame: {width: '100%'},
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    paddingVertical: 16,
    paddingHorizontal: 24,
    overflow: 'hidden',
  },
  tab: {minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'flex-end', gap: 8},
  label: {textAlign: 'center'},
});
