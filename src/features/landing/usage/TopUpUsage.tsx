import {memo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {TopUsageEntry} from '@/core/api/records/balance';
import {UNKNOWN} from '@/core/format/money';
import {parseNumber} from '@/core/format/numbers';
import {lower, textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {FormatText} from '@/design-system/FormatText';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf} from '@/design-system/theme/colors';
import {withAlpha} from '@/design-system/theme/shadows';
import {useInfoBlue} from '@/design-system/theme/useInfoBlue';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaProgress} from '@/design-system/ZolvaProgress';
import {ZolvaTabs} from '@/design-system/ZolvaTabs';
import {ZolvaText} from '@/design-system/ZolvaText';
import {zolvaTokens} from '@/design-tokens/tokens';
import type {TypeKey} from './balanceTypes';
import {MoreRows, Panel, Section, SectionTitle} from './parts';
import {lookOfApp, titleOf} from './topUsageApps';

type TopUpUsageProps = {
  balanceType: TypeKey;
  bundles: TopUsageEntry[];
  msisdn: string;
};

type TopUsageItem = NonNullable<TopUsageEntry['actualUsage']>[number];

const PERIODS = [{title: '7 Days'}, {title: '30 Days'}, {title: '60 Days'}];
const ROWS_PER_PRESS = 3;
const ICON_SIZE = zolvaTokens.zolvaBaseOptionsSizing05.number;

export const titleOfUsage = (type: TypeKey) => (type === 'data' ? 'Top usage' : 'Top contacts');

/** The apps that used the most data, or the numbers called or texted most. */
export const TopUpUsage = memo(function TopUpUsage({balanceType, bundles, msisdn}: TopUpUsageProps) {
  const isDarkMode = useIsDarkMode();
  const [rowCount, setRowCount] = useState(ROWS_PER_PRESS);
  const [tab, setTab] = useState({index: 0, bundles, msisdn});
  if (tab.bundles !== bundles || tab.msisdn !== msisdn) setTab({index: 0, bundles, msisdn});

  const period = PERIODS[tab.index]?.title.toLowerCase();
  const entry = bundles.find(({totalUsage}) => lower(totalUsage?.validity) === period);
  const total = entry?.totalUsage;
  const items = recordsOf(entry?.actualUsage);
  const rows = items.slice(0, rowCount);
  const hasMoreButton = items.length > ROWS_PER_PRESS;

  return (
    <Section>
      <View>
        <SectionTitle>{`${titleOfUsage(balanceType)}.`}</SectionTitle>
        <ZolvaText size="small" bold>
          <FormatText styles={['medium']} colorFixed={withAlpha(inkOf(isDarkMode), 0.64)}>
            UPDATED EVERY
          </FormatText>
          {' 48 HOURS.'}
        </ZolvaText>
      </View>
      <Panel>
        <ZolvaTabs tabItems={PERIODS} activeIndex={tab.index} onPress={index => setTab({...tab, index})} />
        {items.length === 0 ? (
          <NoUsage />
        ) : (
          <>
            <View>
              <SectionTitle size={32}>
                {textOf(total?.value) ? `${total?.value} ${textOf(total?.uom)}` : UNKNOWN}
              </SectionTitle>
              <ZolvaText upperCase customSize={10}>
                {textOf(total?.label)}
              </ZolvaText>
            </View>
            {rows.map((item, index) => (
              <View key={index} style={styles.item}>
                <UsageRow item={item} isContact={balanceType !== 'data'} />
                {(index < rows.length - 1 || hasMoreButton) && <ZolvaDivider cardContext />}
              </View>
            ))}
            {hasMoreButton && (
              <MoreRows
                shown={rows.length}
                total={items.length}
                texts={['SHOW MORE', 'SHOW LESS']}
                onPress={() => setRowCount(rowCount < items.length ? rowCount + ROWS_PER_PRESS : ROWS_PER_PRESS)}
              />
            )}
          </>
        )}
      </Panel>
    </Section>
  );
});

function UsageRow({item, isContact}: {item: TopUsageItem; isContact: boolean}) {
  const {icon, barColor, tint} = lookOfApp(item.appName, useIsDarkMode());
  return (
    <View style={styles.row}>
      {!!item.appIcon && <ZolvaIcon icon={icon} customWidth={ICON_SIZE} customHeight={ICON_SIZE} customColor={tint} />}
      {isContact && <ZolvaAvatar source="defaultAvatar" size={ICON_SIZE} pressable={false} />}
      <View style={styles.rest}>
        <ZolvaProgress
          title={titleOf(item.appName)}
          description={textOf(item.displayName).replace(/(\d)([a-z])/i, '$1 $2')}
          percentage={parseNumber(item.percentage)}
          gradientProgress={false}
          activeBarColor={barColor}
        />
      </View>
    </View>
  );
}

function NoUsage() {
  const blue = useInfoBlue();
  return (
    <View style={[styles.row, styles.notice]}>
      <ZolvaIcon icon="Info" customSize={30} customColor={blue} />
      <View style={styles.rest}>
        <SectionTitle size={16}>It looks like there was no usage during this period.</SectionTitle>
        <ZolvaText>Widen the time frame to view more of your usage history.</ZolvaText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: {gap: 12},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  notice: {alignItems: 'flex-start', marginTop: 8},
  rest: {flex: 1},
});
