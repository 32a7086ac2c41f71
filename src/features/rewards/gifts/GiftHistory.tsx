// The history is a section of the screen's one list, so that only the rows in sight are drawn. Its card is made of a
// head, the rows and a foot on the same ground.
import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaShowMore} from '@/design-system/ZolvaShowMore';
import {ZolvaTabs} from '@/design-system/ZolvaTabs';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {ShownGift} from './gift';

/**
 * Up to this many rows the foot has no button, as nothing is held back.
 */
const FIRST_ROWS = 3;

/**
 * Holds all that differs between the tabs. The list and date entries are property names that the
 * code indexes gifts with, so they need the literal types that "as const" gives them.
 */
const CLAIMED = {
  title: 'Claimed',
  list: 'claimed',
  date: 'redeemedDate',
  empty: 'No gifts have been claimed yet.',
} as const;
const EXPIRED = {title: 'Expired', list: 'expired', date: 'expiryDate', empty: 'No gifts have expired yet. '} as const;
/**
 * The order sets the indexes that chooseTab stores. The head finds the active one with indexOf,
 * which compares by identity, so the hook has to hand out these very objects and not copies.
 */
const TABS = [CLAIMED, EXPIRED];

type GiftHistory = ReturnType<typeof useGiftHistory>;

/** The tab and the rows on show. */
export function useGiftHistory(lists?: {claimed: ShownGift[]; expired: ShownGift[]}) {
  // A choice holds for the lists that it was made on: new ones open on "Claimed".
  const [choice, setChoice] = useState({index: 0, lists});
  // Belongs to no tab and no lists, so an expanded history stays expanded when either changes.
  const [isExpanded, setIsExpanded] = useState(false);
  // Lists are compared by identity, which resets the tab without an effect: if "Expired" was
  // chosen on one set of lists and another arrives, the comparison fails and "Claimed" is shown.
  // An index outside TABS ends there too.
  const tab = (choice.lists === lists && TABS[choice.index]) || CLAIMED;
  const gifts = lists?.[tab.list] ?? [];

  // The count is that of the whole list, while the rows may be cut: with 7 gifts the foot reads
  // "Showing 3 of 7" until the list is expanded, then "Showing 7 of 7".
  return {
    tab,
    count: gifts.length,
    rows: isExpanded ? gifts : gifts.slice(0, FIRST_ROWS),
    isExpanded,
    setIsExpanded,
    chooseTab: (index: number) => setChoice({index, lists}),
  };
}

export function GiftHistoryHead({tab, chooseTab}: GiftHistory) {
  return (
    <View style={styles.head}>
      <ZolvaDivider thickness={3} />
      <ZolvaHeading size="small" paddingBottom={false}>
        Gift history.
      </ZolvaHeading>
      <Ground style={styles.top}>
        <ZolvaTabs tabItems={TABS} activeIndex={TABS.indexOf(tab)} onPress={chooseTab} />
      </Ground>
    </View>
  );
}

export function GiftHistoryRow({
  gift,
  index,
  history: {tab, count},
}: {
  gift: ShownGift;
  index: number;
  history: GiftHistory;
}) {
  // The last row goes without a divider unless the button follows it: of 2 gifts only the first
  // has one, of 5 each shown row has one.
  return (
    <Ground>
      <View style={styles.row}>
        <View style={styles.line}>
          <View style={styles.description}>
            <ZolvaText numberOfLines={3}>{gift.description}</ZolvaText>
          </View>
          <ZolvaText bold>{gift.historySize}</ZolvaText>
        </View>
        <View style={styles.date}>
          <ZolvaText bold upperCase customSize={10} mutedOpacity={0.64}>
            {tab.title}
          </ZolvaText>
          <ZolvaText bold customSize={10}>
            {gift[tab.date]}
          </ZolvaText>
        </View>
      </View>
      {(count > FIRST_ROWS || index < count - 1) && <ZolvaDivider cardContext />}
    </Ground>
  );
}

/**
 * Needed even without rows, because it closes the card with its rounded corners. An empty list
 * adds its message here, 1 to 3 gifts add nothing, and more add the button.
 */
export function GiftHistoryFoot({tab, count, rows, isExpanded, setIsExpanded}: GiftHistory) {
  return (
    <Ground style={styles.bottom}>
      {count === 0 && (
        <View style={styles.empty}>
          <ZolvaText align="center">{tab.empty}</ZolvaText>
        </View>
      )}
      {count > FIRST_ROWS && (
        <ZolvaShowMore
          upperCase
          buttonType="showMore"
          isExpanded={isExpanded}
          customIcon={isExpanded ? 'Subtract' : ''}
          subText={`Showing ${rows.length} of ${count}`}
          onPress={setIsExpanded}
        />
      )}
    </Ground>
  );
}

/**
 * The given style comes last, so a part of the card can override the shared padding and colour.
 */
function Ground({style, children}: {style?: ViewStyle; children: ReactNode}) {
  const backgroundColor = useIsDarkMode() ? '#333A3E' : '#E4E8E9';
  return <View style={[styles.sides, {backgroundColor}, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  head: {gap: 24, paddingTop: 16},
  sides: {paddingHorizontal: 16},
  top: {paddingTop: 16, borderTopLeftRadius: 24, borderTopRightRadius: 24},
  bottom: {paddingVertical: 12, borderBottomLeftRadius: 24, borderBottomRightRadius: 24},
  empty: {minHeight: 100, justifyContent: 'center'},
  row: {gap: 4, paddingVertical: 16},
  line: {flexDirection: 'row', gap: 16},
  description: {flex: 1},
  date: {flexDirection: 'row', gap: 4},
});
