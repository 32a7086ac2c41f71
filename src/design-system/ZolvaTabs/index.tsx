/*
 * Lays out equally wide tabs in a grid inside a bar and marks the selected one with a highlight
 * that springs from cell to cell. A press on a tab goes through `choose`, which tells the owner
 * and moves the selection; the new index then reaches the tabs and the highlight as props. The
 * selection also follows `activeIndex`, so the owner can move it without a press.
 */
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {partId} from '@/core/helpers/testId';
import {useFollowed} from '@/core/interaction/useFollowed';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {hexToRGB} from '@/design-tokens/colorMath';
import type {Color} from '@/design-tokens/enumerations';
import {getGradients} from '@/design-tokens/gradients';
import {colorBodyDark, colorBodyLight} from '@/design-tokens/palette';
import {useNativeDriver} from '@/platform/animation';
import {GradientView} from '@/platform/gradient';
import {Pressable} from '@/platform/pressable';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaGrid} from '../ZolvaGrid';
import {SoftSurface} from '../ZolvaNeumorphism/SoftSurface';
import {ZolvaText} from '../ZolvaText';

export type TabItem = {title: string};

type ZolvaTabsProps<Item extends TabItem = TabItem> = {
  testID?: string;
  tabItems?: readonly Item[];
  /** Followed whenever it changes; without it the tabs keep their own selection. */
  activeIndex?: number;
  /**
   * Used by the neumorphic bar only, which otherwise takes the window's width less 64.
   */
  width?: number;
  neumorphic?: boolean;
  theme?: Color;
  /**
   * Called for a press on the tab already selected too.
   */
  onPress?: (index: number) => void;
};

type BarProps = Pick<ZolvaTabsProps, 'width' | 'neumorphic' | 'theme'> & {children: ReactNode};
type TabProps = {testID?: string; title: string; isSelected: boolean; onPress: () => void};

/**
 * Shared by tab, divider and highlight, which must be equally high to line up.
 */
const TAB_HEIGHT = 31;
/** The grid's gap and the borders of two cells. */
const BETWEEN_TABS = 16 + 2;

export function ZolvaTabs<Item extends TabItem>({
  testID,
  tabItems = [],
  activeIndex = 0,
  onPress,
  ...bar
}: ZolvaTabsProps<Item>) {
  const [selected, setSelected] = useFollowed(activeIndex);

  // The selection moves even if the owner leaves `activeIndex` as it was.
  const choose = (index: number) => {
    onPress?.(index);
    setSelected(index);
  };

  if (tabItems.length === 0) return null;
  // Up to three tabs share the width; from the fourth on the grid scrolls. Aiming at half the
  // index keeps some earlier tabs in view: tab 5 scrolls to index 2. Spreading `false` adds no
  // props.
  const scrolling = tabItems.length > 3 && {
    scrollEnabled: true,
    colMinWidth: 80,
    scrollToIndex: Math.floor(selected / 2),
  };
  // The highlight sits in the first cell before its tab, so the titles are drawn over it. An index
  // outside the list, such as -1 or 3 of three tabs, fails the `in` test and shows no highlight.
  return (
    <Bar {...bar}>
      <ZolvaGrid marginLastChild={false} {...scrolling}>
        {tabItems.map(({title}, index) => (
          <View key={index} style={styles.cell}>
            {index === 0 ? (
              selected in tabItems && <Highlight testID={partId(testID, 'highlight')} index={selected} />
            ) : (
              <View style={styles.divider}>
                <ZolvaDivider orientation="vertical" cardContext />
              </View>
            )}
            <Tab
              testID={partId(testID, `tab-${title || index}`)}
              title={title}
              isSelected={index === selected}
              onPress={() => choose(index)}
            />
          </View>
        ))}
      </ZolvaGrid>
    </Bar>
  );
}

/**
 * Both forms put the 'tablist' role on the row that directly holds the tabs. They differ in the
 * surface around it.
 */
function Bar({width, neumorphic = true, theme = 'gradientStyleBody', children}: BarProps) {
  const isDarkMode = useIsDarkMode();
  const windowWidth = useAppDimensions(state => state.appDimensions.width);

  if (!neumorphic) {
    // A tenth of the opposite theme's body colour tints the flat bar: light on dark and dark on
    // light.
    const backgroundColor = hexToRGB(isDarkMode ? colorBodyLight : colorBodyDark, 0.1);
    return (
      <View role="tablist" style={[styles.row, {backgroundColor}]}>
        {children}
      </View>
    );
  }
  return (
    <SoftSurface
      inset
      hitState
      borderRadius={16}
      baseTheme={theme}
      colorTheme="button"
      style={[styles.bar, {width: width ?? windowWidth - 64}]}>
      <View role="tablist" style={styles.row}>
        {children}
      </View>
    </SoftSurface>
  );
}

function Tab({testID, title, isSelected, onPress}: TabProps) {
  const isDarkMode = useIsDarkMode();
  // `pressed` gives the title its full opacity before the selection itself has changed.
  const {pressed, press} = usePressDelay(onPress, 150);

  // The highlight contrasts with the theme, so the selected title needs the opposite ink:
  // `isDarkMode !== isSelected` is true for a selected tab in light mode and for an unselected one
  // in dark mode.
  return (
    <Pressable
      testID={partId(testID, 'button')}
      role="tab"
      aria-label={title}
      aria-selected={isSelected}
      hitSlop={9}
      onPress={() => press()}
      style={styles.tab}>
      <ZolvaText
        testID={partId(testID, 'button-text')}
        customSize={14}
        numberOfLines={1}
        bold={isSelected}
        mutedOpacity={isSelected || pressed ? 1 : 0.64}
        colorFixed={inkOf(isDarkMode !== isSelected)}>
        {title}
      </ZolvaText>
    </Pressable>
  );
}

/** Lies in the first cell and moves by that cell's measured width, since all cells are equally wide. */
function Highlight({testID, index}: {testID?: string; index: number}) {
  const isDarkMode = useIsDarkMode();
  // Starting at the current index puts the highlight in place when it first appears, without a
  // slide from the first tab.
  const [place] = useState(() => new Animated.Value(index));
  // Stays 0 until the first layout, and is measured again when the bar's width changes.
  const [cellWidth, setCellWidth] = useState(0);

  useEffect(() => {
    // A new index during a move sends the same value on from where it is, so quick presses do not
    // make the highlight jump back.
    Animated.spring(place, {toValue: index, stiffness: 220, damping: 24, useNativeDriver}).start();
  }, [place, index]);

  // With cells of 100 and index 2 the highlight moves 2 * (100 + 18) = 236. Only `place` is
  // animated, so a new cell width applies at once.
  const translateX = Animated.multiply(place, cellWidth + BETWEEN_TABS);
  const gradient = isDarkMode ? 'darkModeGradientContrast' : 'lightModeGradientContrastDark';
  return (
    <Animated.View
      testID={testID}
      onLayout={event => setCellWidth(event.nativeEvent.layout.width)}
      style={[styles.highlight, {transform: [{translateX}]}]}>
      <GradientView colors={getGradients({gradient})} angle={155} style={styles.highlightFill} />
    </Animated.View>
  );
}

/**
 * The highlight takes no touches, since it may lie over any tab. Its width of 100% refers to the
 * first cell, not to the bar.
 */
const styles = StyleSheet.create({
  bar: {maxWidth: '100%', alignSelf: 'center'},
  row: {width: '100%', paddingHorizontal: 2, borderRadius: 16},
  cell: {marginVertical: 2},
  tab: {height: TAB_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  divider: {position: 'absolute', left: -10, height: TAB_HEIGHT, flexDirection: 'row'},
  highlight: {position: 'absolute', width: '100%', height: TAB_HEIGHT, pointerEvents: 'none'},
  highlightFill: {flex: 1, borderRadius: 12},
});
