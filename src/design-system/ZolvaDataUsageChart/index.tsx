/*
 * Puts the chart together: it derives mode, period and figures from the props on each render and
 * passes them to the texts and the bars. Its only state is the x of the selected point, set by a
 * tap on an hourly bar and cleared by a tap elsewhere in the chart. While a point is selected the
 * usage text gives way, and the bubble appears if it is enabled.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {RAVEN} from '../theme/colors';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {Bars, type BarsOptions} from './Bars';
import {Summary, Usage, UsageBubble, type TextOptions} from './Texts';
import {getDateText, modeOfCount, periodOf, summarise, type ChartDate, type ChartMode, type UsagePoint} from './usage';

type ZolvaDataUsageChartProps = BarsOptions &
  TextOptions & {
    data?: readonly UsagePoint[];
    /** How many leading points are actual; the others are projected. */
    actualDataLength?: number;
    date?: ChartDate;
    /** With null the number of points decides. */
    chartMode?: ChartMode | null;
    isCustom?: boolean;
    showTopContent?: boolean;
    showUsage?: boolean;
    showUsageBubble?: boolean;
    showSummary?: boolean;
    /** The dashed average. On by default. */
    showHorizontalLine?: boolean;
    onDownload?: () => void;
  };

/** The data used over a period, as bars. The bars of an hourly chart can be tapped. */
export function ZolvaDataUsageChart(props: ZolvaDataUsageChartProps) {
  const {data = [], chartMode = 'custom', showHorizontalLine = true} = props;
  const [selectedX, setSelectedX] = useState<number>();

  // `isCustom` wins over `chartMode`. Leaving `chartMode` out means 'custom'; only null reaches
  // the count, where 24 points give 'hourly' and 7 give 'daily'.
  const mode = props.isCustom ? 'custom' : chartMode || modeOfCount(data.length);
  const period = periodOf(props.date, data.length);
  const figures = summarise(data, props.actualDataLength);
  const isUsed = figures.actualCount > 0;
  // The selection is looked up again on each render, so a selected x that new data no longer
  // contains counts as no selection.
  const selected = data.find(point => point.x === selectedX);
  // Relies on x counting from 1: with 13 actual points, x = 13 is actual and x = 14 is projected.
  const isProjected = !!selected && selected.x > figures.actualCount;
  // The spread comes first so that the computed period and figures cannot be replaced by props.
  const texts = {...props, period, figures};

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => setSelectedX(undefined)}>
      {props.showTopContent && (
        <View style={styles.heading}>
          <View style={styles.pill}>
            <ZolvaText bold>{getDateText(period).toUpperCase()}</ZolvaText>
          </View>
          {props.onDownload && <ZolvaIcon icon="Download" customSize={24} onPress={props.onDownload} />}
        </View>
      )}
      {props.showUsageBubble && selected && <UsageBubble {...texts} point={selected} isProjected={isProjected} />}
      {props.showUsage && !selected && <Usage {...texts} />}
      <Bars
        {...props}
        points={data}
        mode={mode}
        period={period}
        average={showHorizontalLine && isUsed ? figures.average : undefined}
        selectedX={selected?.x}
        isProjected={isProjected}
        onSelect={setSelectedX}
      />
      {props.showSummary && isUsed && <Summary {...texts} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  pill: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: RAVEN,
    borderRadius: 16,
  },
});
