/*
 * Shows a row or grid of small icon cards with captions, of which one can be selected, as a list
 * of tabs. The selection is held here, follows `selectedIndex` and also moves on a tap. A tap on a
 * card or on its caption ends in `choose`, which moves the selection and then tells the owner.
 * `NavigationCard` holds no selection of its own and draws what it is told.
 */
import {StyleSheet, View} from 'react-native';
import {useFollowed} from '@/core/interaction/useFollowed';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {findZolvaIcon} from '@/design-tokens/icons/zolvaIcons';
import {ofMode} from '@/design-tokens/modes';
import * as palette from '@/design-tokens/palette';
import {Caption} from '../Caption';
import {useIsDarkMode} from '../theme';
import {inkOf, mutedInkOf} from '../theme/colors';
import {ZolvaCard} from '../ZolvaCard';
import {ZolvaGrid} from '../ZolvaGrid';
import {ZolvaText} from '../ZolvaText';

/**
 * Both fields may be absent: an item without a known icon gets the `Offers` icon, and one without
 * a name is identified by its position.
 */
export type CardNavigationItem = {bearerName?: string; bearerIcon?: string};

type ZolvaCardNavigationProps<Item extends CardNavigationItem = CardNavigationItem> = {
  items?: readonly Item[];
  /** Followed whenever it changes; a tap moves the selection too. */
  selectedIndex?: number;
  scrollEnabled?: boolean;
  columnView?: boolean;
  columnViewCols?: number;
  onItemPress?: (item: Item, index: number) => void;
};

type NavigationCardProps = {item: CardNavigationItem; index: number; isSelected: boolean; onPress: () => void};

/**
 * Both looks name a border colour, even if a transparent one, so the border stays 1 wide and the
 * card keeps its size when the selection moves. Here `cardStyle3` is the name of a gradient, not
 * the card property that would also change the radius.
 */
const looks = {
  selected: {
    gradientBg: 'lightModeGradientSunriseLight',
    borderColor: palette.hexSunshine,
    shadow: {light: palette.hexSunshineShadowLight, dark: palette.hexSunshineShadowDark},
    icon: {light: palette.hexRaven, dark: palette.hexRaven},
    label: inkOf,
  },
  other: {
    gradientBg: 'cardStyle3',
    borderColor: 'transparent',
    shadow: undefined,
    icon: {light: palette.hexCharcoalBlue, dark: palette.hexSteelBlue},
    label: mutedInkOf,
  },
} as const;

/**
 * The type parameter lets `onItemPress` hand back the owner's own item type with its extra fields.
 */
export function ZolvaCardNavigation<Item extends CardNavigationItem>({
  items = [],
  selectedIndex,
  scrollEnabled = true,
  columnView = false,
  columnViewCols = 3,
  onItemPress,
}: ZolvaCardNavigationProps<Item>) {
  const [selected, setSelected] = useFollowed(selectedIndex);

  const choose = (item: Item, index: number) => {
    // The selection moves before the owner is told and does not wait for a new `selectedIndex`. A
    // tap on the selected item is reported again.
    setSelected(index);
    onItemPress?.(item, index);
  };

  // Keys are positions because names may be missing or repeated. The least column width of 70
  // applies only to the row, not to the column view.
  return (
    <View role="tablist">
      <ZolvaGrid
        testID="CardNavigationGrid"
        marginFirstChild
        marginFirstChildGap={ZolvaConst.baseContainerSpacing}
        microCol
        revealIndex={selected}
        centerAlignContent
        align="flex-start"
        navigationTicker={false}
        scrollEnabled={scrollEnabled}
        columnView={columnView}
        columnViewCols={columnViewCols}
        colMinWidth={columnView ? undefined : 70}>
        {items.map((item, index) => (
          <NavigationCard
            key={index}
            item={item}
            index={index}
            isSelected={index === selected}
            onPress={() => choose(item, index)}
          />
        ))}
      </ZolvaGrid>
    </View>
  );
}

function NavigationCard({item: {bearerName, bearerIcon}, index, isSelected, onPress}: NavigationCardProps) {
  const isDarkMode = useIsDarkMode();
  const look = isSelected ? looks.selected : looks.other;
  // `||` makes an empty name count as missing, so a nameless third item becomes `item-2`. The
  // label's own id uses the position in either case.
  const testID = `item-${bearerName || index}`;

  // The card reports one tap twice, first as `hitState` and later as `card`. Acting on the first
  // alone selects at once and only once; without the test, `choose` would run twice. The caption
  // lies outside the card and calls `onPress` directly. Line breaks in a name become single spaces
  // for a screen reader, so "Gift\ncards" is read as "Gift cards".
  return (
    <View testID={testID} style={styles.item}>
      <ZolvaCard
        testID={`${testID}-card`}
        role="tab"
        aria-label={bearerName?.replace(/\s+/g, ' ')}
        aria-selected={isSelected}
        width={64}
        minHeight={64}
        alignItems="center"
        alignJustifyContent="center"
        shadow
        shadowLarge
        shadowGridContext
        gradientBg={look.gradientBg}
        borderColor={look.borderColor}
        shadowColor={look.shadow && ofMode<string>(look.shadow, isDarkMode)}
        icon={findZolvaIcon(bearerIcon) ? bearerIcon : 'Offers'}
        customIconColor={ofMode<string>(look.icon, isDarkMode)}
        onPress={event => event === 'hitState' && onPress()}
      />
      <Caption onPress={onPress}>
        <ZolvaText
          testID={`item-${index}-label`}
          size="small"
          align="center"
          numberOfLines={2}
          colorFixed={look.label(isDarkMode)}>
          {bearerName}
        </ZolvaText>
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  // The padding keeps the scroller from cutting the card's shadow.
  item: {minHeight: 116, alignItems: 'center', gap: 8, paddingTop: 8},
});
