/*
 * Shows the usage of one number in one billing month as a scrolling list with a tab for each kind
 * of usage. One query brings all three kinds together, so a change of tab picks another list out
 * of the same answer and asks for nothing new. The chosen tab also decides how a row is worded and
 * what the empty message says. A failure is told in the list's header, which leaves the caller's
 * children and the tabs in place.
 */
import {memo, useMemo, useState, type ReactNode} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import type {ItemisedUsageRow} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaTabs} from '@/design-system/ZolvaTabs';
import {ZolvaText} from '@/design-system/ZolvaText';
import {FallOut} from '@/shell/FallOut';
import {Ends, MUTED, SHEET_SIDES, SPACING} from '../components/layout';
import type {BillingDocument} from '../documents/billingDocument';
import {useUsageLines, type BilledNumber} from './queries';

type ItemsListProps = {
  selectedBill: BillingDocument;
  number: BilledNumber;
  /** Stands above the tabs, and scrolls away with them. */
  children: ReactNode;
};

/**
 * `list` is the key under which the answer holds that kind of usage, and `as const` keeps it
 * narrow enough to index the answer with. The order here is the order of the tabs, as `position`
 * counts into this array.
 */
const TABS = [
  {title: 'Data', list: 'data'},
  {title: 'SMS', list: 'sms'},
  {title: 'Voice', list: 'voice'},
] as const;

export function ItemsList({selectedBill, number, children}: ItemsListProps) {
  const {data, isError, refetch} = useUsageLines(number, selectedBill.monthYear);
  const [position, setPosition] = useState(0);
  // An index outside the array falls back to the first tab, so `title` and `list` are always set.
  const {title, list} = TABS[position] ?? TABS[0];
  // Memoised so that the list gets the same array until the answer or the tab changes, and other
  // renders don't hand it new data.
  const lines = useMemo(() => recordsOf(data?.[list]), [data, list]);

  // The empty message needs an answer without lines: `undefined` means that none has come yet, and
  // an error already has its own block in the header. A `null` answer, for a month that calls for
  // no request, does show it. Rows are keyed by their index, so they must hold no state of their
  // own: after a change of tab the same keys stand for other lines.
  return (
    <FlatList
      data={lines}
      keyExtractor={(_line, index) => String(index)}
      renderItem={({item}) => <UsageLine line={item} isData={list === 'data'} />}
      initialNumToRender={8}
      windowSize={3}
      contentContainerStyle={SHEET_SIDES}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <View style={styles.head}>
          {children}
          <ZolvaText size="large" align="center" mutedOpacity={MUTED}>
            You are viewing:
          </ZolvaText>
          <ZolvaTabs tabItems={TABS} activeIndex={position} onPress={setPosition} />
          {isError && <FallOut customHeading="Your usage couldn’t load." refetch={refetch} />}
        </View>
      }
      ListEmptyComponent={data === undefined || isError ? null : <NoLines title={title} />}
    />
  );
}

const Separator = () => <ZolvaDivider cardContext />;

/**
 * Data lines name the network and give the date alone; the others give the dialled number, and
 * date and time joined by a bar. Empty parts are dropped before joining, so a line with a date but
 * no time shows no stray bar.
 */
const UsageLine = memo(function UsageLine({line, isData}: {line: ItemisedUsageRow; isData: boolean}) {
  const date = textOf(line.displayDate);
  return (
    <View style={styles.line}>
      <Ends
        left={
          <ZolvaText customSize={16} numberOfLines={1}>
            {textOf(isData ? line.network : line.dialledNumber)}
          </ZolvaText>
        }
        right={
          <ZolvaText bold customSize={16} numberOfLines={1}>
            {textOf(line.charge)}
          </ZolvaText>
        }
      />
      <Ends
        left={
          <ZolvaText size="small" numberOfLines={1} mutedOpacity={MUTED}>
            {isData ? date : [date, textOf(line.time)].filter(Boolean).join(' | ')}
          </ZolvaText>
        }
        right={<ZolvaBadge mode="pill" size={50} value={textOf(line.value)} />}
      />
    </View>
  );
});

function NoLines({title}: {title: string}) {
  return (
    <View style={styles.none}>
      <ZolvaHeading size="extraSmall" align="center">
        {`You don't have any ${title.toLowerCase()} bills for this month.`}
      </ZolvaHeading>
      <ZolvaText align="center">Try selecting a different usage type.</ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {gap: SPACING, marginBottom: SPACING / 2},
  line: {gap: 4, paddingVertical: 12},
  none: {paddingVertical: 2 * SPACING},
});
