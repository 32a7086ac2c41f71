import {memo, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaShowMore} from '@/design-system/ZolvaShowMore';
import {ZolvaTabs} from '@/design-system/ZolvaTabs';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {ShownGift} from './gift';

const FIRST_ROWS = 3;

const CLAIMED = {title: 'Claimed', date: 'redeemedDate', empty: 'No gifts have been claimed yet.'} as const;
const EXPIRED = {title: 'Expired', date: 'expiryDate', empty: 'No gifts have expired yet. '} as const;
const TABS = [CLAIMED, EXPIRED];

type GiftHistoryProps = {claimed: ShownGift[]; expired: ShownGift[]};

/** Stands at the foot of a list, whose scrolling its own rows follow. */
export const GiftHistory = memo(function GiftHistory({claimed, expired}: GiftHistoryProps) {
  // A choice holds for the lists that it was made on: new ones open on "Claimed".
  const [choice, setChoice] = useState({index: 0, claimed, expired});
  const [isExpanded, setIsExpanded] = useState(false);

  const index = choice.claimed === claimed && choice.expired === expired ? choice.index : 0;
  const [tab, gifts] = index === 0 ? [CLAIMED, claimed] : [EXPIRED, expired];
  const shown = isExpanded ? gifts : gifts.slice(0, FIRST_ROWS);

  return (
    <View style={styles.history}>
      <ZolvaHeading size="small">Gift history.</ZolvaHeading>
      <ZolvaCard maxWidth={false}>
        <ZolvaTabs tabItems={TABS} activeIndex={index} onPress={next => setChoice({index: next, claimed, expired})} />
        <FlatList
          data={shown}
          keyExtractor={(_, position) => String(position)}
          ItemSeparatorComponent={Divider}
          renderItem={({item}) => <Row gift={item} label={tab.title} date={item[tab.date]} />}
          ListEmptyComponent={
            <View style={styles.empty}>
              <ZolvaText align="center">{tab.empty}</ZolvaText>
            </View>
          }
        />
        {gifts.length > FIRST_ROWS && (
          <View style={styles.more}>
            <Divider />
            <ZolvaShowMore
              upperCase
              buttonType="showMore"
              isExpanded={isExpanded}
              customIcon={isExpanded ? 'Subtract' : ''}
              subText={`Showing ${shown.length} of ${gifts.length}`}
              onPress={setIsExpanded}
            />
          </View>
        )}
      </ZolvaCard>
    </View>
  );
});

const Divider = () => <ZolvaDivider cardContext />;

function Row({gift, label, date}: {gift: ShownGift; label: string; date: string}) {
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={styles.description}>
          <ZolvaText numberOfLines={3}>{gift.description}</ZolvaText>
        </View>
        <ZolvaText bold>{gift.historySize}</ZolvaText>
      </View>
      <View style={styles.date}>
        <ZolvaText bold upperCase customSize={10} mutedOpacity={0.64}>
          {label}
        </ZolvaText>
        <ZolvaText bold customSize={10}>
          {date}
        </ZolvaText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  history: {paddingTop: 24},
  empty: {minHeight: 100, justifyContent: 'center'},
  more: {gap: 12},
  row: {gap: 4, paddingVertical: 16},
  line: {flexDirection: 'row', gap: 16},
  description: {flex: 1},
  date: {flexDirection: 'row', gap: 4},
});
