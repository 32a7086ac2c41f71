import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {DigitalSubscription, LinkedNumberSubscriptions, SubscriptionPromo} from '@/core/api/records/plans';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {capitalizeFirstLetter} from '@/core/format/text';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {GroupSubCards, PromoSubCards} from './cards';
import {isInPeriod} from './rules';
import {handleGroupedByStatus} from './statusGroups';

type SubCardProps = {
  data: LinkedNumberSubscriptions;
  promoData: SubscriptionPromo[];
  onOpen: (subscription: DigitalSubscription) => void;
};

/** One number's subscriptions by status. The offers lead them until a renewal period is chosen. */
export function SubCard({data, promoData, onOpen}: SubCardProps) {
  const [period, setPeriod] = useState<string>();
  const periods = recordsOf(data.filter).map(({displayName, title}) => ({
    value: capitalizeFirstLetter(displayName),
    title: capitalizeFirstLetter(title),
    subTitle: textOf(displayName).includes('ALL') ? undefined : textOf(displayName),
    titleNumberOfLines: 1,
    actionIcon: null,
  }));

  const chooser = recordsOf(data.subscriptions).length > 1 && (
    <ZolvaDropdown
      variant="button"
      btnCompact
      fullWidth={false}
      align="right"
      icon="SortBy"
      text="Sort by..."
      title="Sort by renewal period."
      closeButtonText="Close"
      itemsStyle="card"
      parentStyleCard
      items={periods}
      onPress={({selectedItem}) => setPeriod(selectedItem.title.split(' ')[0])}
    />
  );

  return (
    <NumberBlock msisdn={data.linkedNumber?.msisdn} isDefault={data.linkedNumber?.isDefault} chooser={chooser}>
      {period === undefined && promoData.length > 0 && <PromoSubCards promoData={promoData} />}
      {Object.entries(handleGroupedByStatus(data)).map(([name, members]) => {
        const shown = members.filter(member => isInPeriod(period ?? 'All', member));
        return shown.length > 0 && <GroupSubCards key={name} name={name} groupedSubData={shown} onOpen={onOpen} />;
      })}
    </NumberBlock>
  );
}

type NumberBlockProps = {msisdn?: string; isDefault?: boolean; chooser?: ReactNode; children: ReactNode};

export function NumberBlock({msisdn, isDefault, chooser, children}: NumberBlockProps) {
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <View>
          <ZolvaText size="small">{isDefault ? 'Default number' : 'Linked number'}</ZolvaText>
          <ZolvaHeading size="extraSmall" numberOfLines={1} paddingBottom={false}>
            {formatPhoneNumberWithSpacing(textOf(msisdn))}
          </ZolvaHeading>
        </View>
        <View style={styles.chooser}>{chooser}</View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: 16, padding: 16},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  chooser: {flex: 1},
});
