import {useIsFocused} from '@react-navigation/native';
import {useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {MainBalance, PurchasedBundle} from '@/core/api/records/balance';
import {writtenAmount} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCircularProgress} from '@/design-system/ZolvaCircularProgress';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {inkOf} from '@/design-system/theme/colors';
import {chartColorDark, chartColorLight, hexSunshineNew} from '@/design-tokens/palette';
import {chartColors} from '@/design-tokens/themeColors';
import {Pressable} from '@/platform/pressable';
import {BalanceType} from './balanceTypes';
import {formatBundleName, formatSize} from './bundles';
import {chartBundlesOf, convertValueToRatio, fairUsageParts, isFairUsage, isZero, sizeOf} from './chart';
import {LongList} from './LongList';
import {MoreRows, Panel, Section} from './parts';

type BundlesChartProps = {
  /** Until they have come, or when they could not be read, the ring is empty. */
  bundles?: PurchasedBundle[];
  bearerItem: MainBalance;
  msisdn: string;
  activeIndex: number;
  onRecharge: () => void;
  onOpenPolicy: () => void;
};

const FIRST_ROWS = 4;
const NO_ROW = -1;

/** What remains of a balance that is not unlimited. */
export function BundlesChart({bundles, bearerItem, msisdn, activeIndex, onRecharge, onOpenPolicy}: BundlesChartProps) {
  const isDarkMode = useIsDarkMode();
  const [isExpanded, setIsExpanded] = useState(false);
  const [raised, setRaised] = useState({row: NO_ROW, msisdn, activeIndex});
  const chartBundles = useMemo(() => chartBundlesOf(bundles), [bundles]);
  // Colours beyond the palette are drawn by lot, so ring and legend must share one list.
  const colors = useMemo(
    () => chartColors({itemsTotal: Math.max(chartBundles.length, 2), isDarkMode}),
    [chartBundles.length, isDarkMode],
  );
  const isFocused = useIsFocused();
  if (raised.msisdn !== msisdn || raised.activeIndex !== activeIndex) setRaised({row: NO_ROW, msisdn, activeIndex});
  if (!isFocused) return null;

  const {balanceType, totalRemaining} = bearerItem;
  const recharge = isZero(totalRemaining?.value) && (
    <ZolvaButton text="Recharge" theme="tertiary" compact align="center" onPress={onRecharge} />
  );

  if (balanceType !== BalanceType.DATA && balanceType !== BalanceType.VOICE) {
    return (
      <Section>
        <Figure balance={bearerItem} />
        {recharge}
      </Section>
    );
  }

  if (isFairUsage(bearerItem)) {
    return (
      <Section>
        <FairUsageRing balance={bearerItem} />
        {recharge}
        {balanceType === BalanceType.DATA && <Policy balance={bearerItem} onOpen={onOpenPolicy} />}
      </Section>
    );
  }

  const rows = isExpanded ? chartBundles : chartBundles.slice(0, FIRST_ROWS);
  const shares = convertValueToRatio(chartBundles.map(sizeOf));
  return (
    <Section>
      <ZolvaCircularProgress
        {...middleOf(bearerItem)}
        data={shares}
        customColors={shares.length > 1 ? colors : undefined}
        selectIndex={raised.row}
      />
      {recharge}
      {rows.length > 0 && (
        <Panel>
          <View role="radiogroup" aria-label="Active bundles">
            <LongList rows={rows}>
              {(bundle, row) => (
                <>
                  {row > 0 && <ZolvaDivider cardContext />}
                  <LegendRow
                    bundle={bundle}
                    color={colors[row]}
                    isSelected={row === raised.row}
                    onPress={() => setRaised({...raised, row})}
                  />
                </>
              )}
            </LongList>
          </View>
          {chartBundles.length > FIRST_ROWS && (
            <>
              <ZolvaDivider cardContext />
              <MoreRows shown={rows.length} total={chartBundles.length} onPress={() => setIsExpanded(!isExpanded)} />
            </>
          )}
        </Panel>
      )}
    </Section>
  );
}

const middleOf = ({iconName, totalRemaining}: MainBalance) => ({
  icon: textOf(iconName),
  heading: writtenAmount(totalRemaining).replace('.00', ''),
  subHeading: 'REMAINING',
});

function FairUsageRing({balance}: {balance: MainBalance}) {
  const colors = [hexSunshineNew, useIsDarkMode() ? chartColorDark : chartColorLight];
  const parts = fairUsageParts(balance);
  const middle = middleOf(balance);
  const {title, subtitle} = balance.totalRemaining?.awarenessMessage ?? {};
  return (
    <ZolvaCircularProgress
      {...middle}
      subHeading={textOf(title) || middle.subHeading}
      data={convertValueToRatio(parts)}
      // An empty ring would take the first colour, which stands for "used".
      customColors={parts.length > 0 ? colors : undefined}
      selectIndex={NO_ROW}>
      {textOf(subtitle) !== '' && (
        <ZolvaText bold upperCase align="center" customSize={12} numberOfLines={2}>
          {textOf(subtitle)}
        </ZolvaText>
      )}
    </ZolvaCircularProgress>
  );
}

function Policy({balance, onOpen}: {balance: MainBalance; onOpen: () => void}) {
  return (
    <View style={styles.policy}>
      <ZolvaHeading size="small" align="center" numberOfLines={1} paddingBottom={false}>
        {textOf(balance.subscriber?.pricePlan?.name)}
      </ZolvaHeading>
      <ZolvaButton type="hyperLink" underLine align="center" text="Fair usage policy" onPress={onOpen} />
    </View>
  );
}

function Figure({balance}: {balance: MainBalance}) {
  const amount = writtenAmount(balance.totalRemaining);
  return (
    <View style={styles.figure}>
      <ZolvaIcon icon={textOf(balance.iconName)} customSize={24} />
      <ZolvaHeading customSize={40} align="center" paddingBottom={false}>
        {amount === 'R0,00' ? 'R0' : amount}
      </ZolvaHeading>
      <ZolvaText bold upperCase align="center" customSize={10} mutedOpacity={0.64}>
        Remaining
      </ZolvaText>
    </View>
  );
}

type LegendRowProps = {bundle: PurchasedBundle; color?: string; isSelected: boolean; onPress: () => void};

function LegendRow({bundle, color, isSelected, onPress}: LegendRowProps) {
  const ink = inkOf(useIsDarkMode());
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && {backgroundColor: ink}]}>
      <View style={[styles.swatch, {backgroundColor: color}]} />
      <View style={styles.name}>
        <ZolvaText numberOfLines={1} hitState={isSelected}>
          {formatBundleName(bundle.name)}
        </ZolvaText>
      </View>
      <ZolvaText bold hitState={isSelected}>
        {formatSize(bundle)}
      </ZolvaText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  policy: {height: 96, justifyContent: 'center'},
  figure: {alignItems: 'center', gap: 4, paddingVertical: 24},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 8, borderRadius: 12},
  swatch: {width: 24, height: 24, borderRadius: 8},
  name: {flex: 1},
});
