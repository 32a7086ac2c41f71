/*
 * Renders the texts around the bars: the total with its trend, the bubble for a selected point,
 * and the two halves with the most and least used points. The components hold no state; they
 * format the period and the figures that the caller has already computed with `summarise`. Whether
 * any point is actual decides between wording for real use and wording for a projection. The
 * dashed look of projected data is defined here once and is also used by the pointer in the bars.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import {zolvaTokens} from '@/design-tokens/tokens';
import {useIsDarkMode} from '../theme';
import {inkOf, SUNSHINE} from '../theme/colors';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {formatCost, getDateText, getTime, type Period, type summarise, type UsagePoint} from './usage';

export type TextOptions = {
  testID?: string;
  /**
   * Written after each amount; the components fall back to 'MB'.
   */
  units?: string;
  /** The cost of one unit, in rand. */
  unitCost?: number;
  /** Shown in place of the points' total. */
  dayUsage?: number;
  /**
   * The amount the total is compared with to choose the arrow; 0 when absent.
   */
  prevUsage?: number;
  /**
   * True forces the rising arrow. With false or nothing the comparison with `prevUsage` decides.
   */
  isIncrease?: boolean;
  avgPrefix?: string;
  avgPostfix?: string;
  mostUsedText?: string;
  leastUsedText?: string;
  usedText?: string;
  noDataText?: string;
  prejectedDataUsageText?: string;
};

/**
 * Taking the type from `summarise` makes a change to its result show up here at compile time.
 */
type TextProps = TextOptions & {period: Period; figures: ReturnType<typeof summarise>};

/**
 * `as const` keeps 'dashed' a literal type; a plain string would not fit the style's
 * `borderStyle`.
 */
export const projectedLineOf = (isDarkMode: boolean) =>
  ({
    borderStyle: 'dashed',
    borderColor: isDarkMode ? zolvaTokens.zolvaBaseOptionsColourPearl24 : zolvaTokens.zolvaBaseOptionsColourRaven24,
  }) as const;

/**
 * More use than before is the unwelcome direction, so rising is crimson, with its own shade in
 * dark mode. The other colour is the same in both modes.
 */
function trendColor(isUp: boolean, isDarkMode: boolean) {
  if (!isUp) return zolvaTokens.zolvaBaseOptionsColourPark;
  return isDarkMode ? hexCrimsonDark : hexCrimson;
}

export function UsageBubble({
  testID,
  units = 'MB',
  unitCost = 0,
  period,
  point,
  isProjected,
}: TextProps & {point: UsagePoint; isProjected: boolean}) {
  const isDarkMode = useIsDarkMode();
  // Rounded before the cost is worked out, so the cost matches the amount on display: 10.4 at a
  // unit cost of 2 shows 10 and a cost of 20.
  const amount = Math.round(point.y);
  // An actual point has a box filled with the mode's ink, so its text needs the opposite ink. A
  // projected point has a faint box and keeps the normal ink. Comparing the two flags gives both:
  // in dark mode, actual yields `inkOf(false)` and projected yields `inkOf(true)`.
  const colorFixed = inkOf(isDarkMode === isProjected);
  const faint = isDarkMode ? 'rgba(255, 255, 255, 0.08)' : zolvaTokens.zolvaBaseOptionsColourRaven16;
  const box = isProjected
    ? {backgroundColor: faint, borderWidth: 1, ...projectedLineOf(isDarkMode)}
    : {backgroundColor: inkOf(isDarkMode)};

  return (
    // Takes the tap, which would otherwise clear the selection.
    <Pressable accessible={false} tabIndex={-1} aria-live="polite" style={[styles.bubble, box]}>
      <View style={styles.row}>
        <ZolvaText
          testID={partId(testID, 'data')}
          bold
          customSize={20}
          colorFixed={colorFixed}>{`${amount} ${units} `}</ZolvaText>
        <ZolvaText testID={partId(testID, 'amount')} customSize={20} colorFixed={colorFixed}>
          {formatCost(unitCost * amount)}
        </ZolvaText>
      </View>
      <ZolvaText
        testID={partId(testID, 'date')}
        customSize={12}
        colorFixed={colorFixed}>{`${getDateText(period)} at ${getTime(period, point.x)}`}</ZolvaText>
    </Pressable>
  );
}

export function Usage({testID, units = 'MB', figures, prevUsage = 0, ...props}: TextProps) {
  const {avgPrefix = 'Avg', avgPostfix = 'in an hour', noDataText = 'No data used'} = props;
  const {prejectedDataUsageText = 'Projected data amount - '} = props;
  const isDarkMode = useIsDarkMode();

  const isUsed = figures.actualCount > 0;
  // A `dayUsage` of 0 counts as absent and falls back to the points' total. With no actual points
  // that total is the sum of the projected ones, which the lower row then shows after the
  // projection text.
  const total = props.dayUsage || figures.total;
  // An equal total is no rise, which is why the other icon is labelled 'No more than before'.
  const isRising = props.isIncrease || total > prevUsage;

  return (
    <View>
      <View style={[styles.row, styles.total]}>
        <ZolvaText testID={partId(testID, 'dayUsage')} bold customSize={32}>
          {isUsed ? `${total} ${units}` : noDataText}
        </ZolvaText>
        {isUsed && (
          <ZolvaIcon
            testID={partId(testID, 'dayUsageIcon')}
            icon={isRising ? 'ChevronUpSolid' : 'ChevronDownSolid'}
            aria-label={isRising ? 'More than before' : 'No more than before'}
            customSize={24}
            customColor={trendColor(isRising, isDarkMode)}
          />
        )}
      </View>
      <View style={styles.row}>
        <ZolvaText
          testID={partId(testID, 'summaryDataPrefix')}
          customSize={16}>{`${isUsed ? avgPrefix : prejectedDataUsageText} `}</ZolvaText>
        <ZolvaText
          testID={partId(testID, 'summaryData')}
          bold
          customSize={16}>{`${isUsed ? figures.average : total} ${units} `}</ZolvaText>
        {isUsed && (
          <ZolvaText testID={partId(testID, 'summaryDataPostfix')} customSize={16}>{`${avgPostfix} `}</ZolvaText>
        )}
      </View>
    </View>
  );
}

export function Summary({testID, units = 'MB', unitCost = 0, period, figures, ...props}: TextProps) {
  const {mostUsedText = 'Most used at', leastUsedText = 'Least used at', usedText = 'Data used at'} = props;
  const isDarkMode = useIsDarkMode();
  // With one actual point, most and least are the same point. Both halves then show it with the
  // neutral caption and colour, since there is nothing to compare.
  const isAlone = figures.actualCount === 1;
  // `way` serves as the key, as the ending of the indicator's test ID and as the choice of trend
  // colour. A half without a point is not rendered.
  const halves = [
    {way: 'Up', point: figures.most, caption: mostUsedText},
    {way: 'Down', point: figures.least, caption: leastUsedText},
  ];

  return (
    <View style={styles.summary}>
      {halves.map(
        ({way, point, caption}) =>
          point && (
            <View key={way} style={styles.half}>
              <View
                testID={partId(testID, `spendIndicator${way}`)}
                style={[styles.indicator, {backgroundColor: isAlone ? SUNSHINE : trendColor(way === 'Up', isDarkMode)}]}
              />
              <ZolvaText
                testID={partId(testID, 'leastMostUsed')}
                customSize={12}>{`${isAlone ? usedText : caption} ${getTime(period, point.x)}`}</ZolvaText>
              <View style={styles.row}>
                <ZolvaText testID={partId(testID, 'usage')} bold customSize={12}>{`${point.y} ${units} `}</ZolvaText>
                <ZolvaText testID={partId(testID, 'cost')} customSize={12}>
                  {formatCost(unitCost * point.y)}
                </ZolvaText>
              </View>
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  bubble: {alignSelf: 'flex-start', gap: 4, marginTop: 8, padding: 16, borderRadius: 8},
  total: {gap: 8, marginTop: 24, marginBottom: 8},
  summary: {flexDirection: 'row'},
  half: {width: '50%', gap: 8, paddingLeft: 8},
  indicator: {position: 'absolute', left: 0, width: 2, height: 18, borderRadius: 4},
});
