/*
 * Draws the usage points as SVG bars with tick labels, an optional dashed average line and a
 * vertical pointer behind the selected bar. Bars, ticks, labels and pointer share one scale:
 * `centreOf` turns a point's x into a horizontal position and `heightOf` turns an amount into
 * pixels above the axis. The width is measured on layout and kept in state, so a resize moves
 * everything together. In hourly mode touch targets lie over the bars and hand the tapped x to the
 * caller, which owns the selection.
 */
import {useId, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Svg, {Defs, G, Line, LinearGradient, Rect, Stop, Text as SvgText} from 'react-native-svg';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {useIsDarkMode} from '../theme';
import {inkOf} from '../theme/colors';
import {projectedLineOf} from './Texts';
import {getTime, tickLabel, type ChartMode, type Period, type UsagePoint} from './usage';

export type BarsOptions = {
  testID?: string;
  /** The axis labels of the custom mode; a line break starts a second, bold line. */
  labels?: readonly string[];
  chartHeight?: number;
  horizontalLineStrokeWidth?: number;
  activeBarColor1?: string;
  activeBarColor2?: string;
  defaultBarColor1?: string;
  defaultBarColor2?: string;
};

type BarsProps = BarsOptions & {
  points: readonly UsagePoint[];
  mode: ChartMode;
  period: Period;
  average?: number;
  selectedX?: number;
  isProjected: boolean;
  onSelect: (x: number) => void;
};

/**
 * Room under the bars for ticks and labels: the default chart height of 187 leaves 152 for the
 * bars.
 */
const AXIS_HEIGHT = 35;
/**
 * Free space at the left and right. The pitch and the touch targets both use it, which keeps each
 * target over its bar.
 */
const SIDE = 20;

export function Bars({points, mode, period, average, selectedX, isProjected, chartHeight = 187, ...props}: BarsProps) {
  const isDarkMode = useIsDarkMode();
  const id = useId();
  // Serves the first render, until `onLayout` reports the real width.
  const [width, setWidth] = useState(340);

  const ink = inkOf(isDarkMode);
  const isHourly = mode === 'hourly';
  // Crowded charts get thin bars: 11 custom points are drawn 4 wide, 10 are drawn 16 wide.
  const barWidth = isHourly || (mode === 'custom' && points.length > 10) ? 4 : 16;
  const base = chartHeight - AXIS_HEIGHT;
  const amounts = points.map(point => point.y);
  // Without points this is minus infinity. `heightOf` tests for a positive maximum, which covers
  // that case and also avoids dividing by zero when all amounts are 0.
  const highest = Math.max(...amounts);
  // The highest amount fills the whole height: with a maximum of 30 and a base of 152, an amount
  // of 15 becomes 76. Negative amounts get no height.
  const heightOf = (amount: number) => (highest > 0 ? (Math.max(amount, 0) / highest) * base : 0);
  const pitch = (width - 2 * SIDE) / points.length;
  // x counts from 1, so taking off 0.5 gives the middle of the column. At width 340, 24 points
  // have a pitch of 12.5, and x = 1 is centred at 26.25.
  const centreOf = (x: number) => SIDE + (x - 0.5) * pitch;
  const fills = [
    {
      name: 'active',
      top: props.activeBarColor1 ?? '#FCE068',
      bottom: props.activeBarColor2 ?? '#FFCB05',
      opacity: 0.96,
    },
    {
      name: 'other',
      top: props.defaultBarColor1 ?? '#FFFFFF',
      bottom: props.defaultBarColor2 ?? '#FFFFFF',
      opacity: 0.5,
    },
  ];
  const pointerLook = isProjected ? projectedLineOf(isDarkMode) : {borderColor: ink};

  return (
    <View testID={props.testID} onLayout={event => setWidth(event.nativeEvent.layout.width)} style={styles.chart}>
      {selectedX !== undefined && <View style={[styles.pointer, pointerLook, {left: centreOf(selectedX) - 0.5}]} />}
      <Svg width="100%" height={chartHeight}>
        <Defs>
          {fills.map(({name, top, bottom, opacity}) => (
            <LinearGradient key={name} id={id + name} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={top} stopOpacity={opacity} />
              <Stop offset="1" stopColor={bottom} stopOpacity={opacity} />
            </LinearGradient>
          ))}
        </Defs>
        {points.map(({x, y}, index) => {
          // `indexOf` returns the first match, so among equal maxima only one bar is highlighted:
          // for 10, 30, 30 it is the second.
          const fill = `url(#${id}${index === amounts.indexOf(highest) ? 'active' : 'other'})`;
          const centre = centreOf(x);
          return (
            <G key={x}>
              <Rect
                x={centre - barWidth / 2}
                y={base - heightOf(y)}
                width={barWidth}
                height={heightOf(y)}
                rx={barWidth / 2}
                fill={fill}
              />
              {isHourly && (
                <Line x1={centre} x2={centre} y1={base + 2} y2={base + (x % 6 === 0 ? 10 : 6)} stroke={ink} />
              )}
              <CustomTickLabel
                text={tickLabel(mode, period, x, props.labels)}
                x={centre}
                y={base + (isHourly ? 14 : 6)}
                color={ink}
              />
            </G>
          );
        })}
        {average !== undefined && (
          <Line
            x1={SIDE / 2}
            x2={width - SIDE / 2}
            y1={base - heightOf(average)}
            y2={base - heightOf(average)}
            stroke="#C80000"
            strokeWidth={props.horizontalLineStrokeWidth ?? 2}
            strokeDasharray="6,3"
          />
        )}
      </Svg>
      {isHourly && (
        <View style={[styles.targets, {height: base}]}>
          {points.map(({x}) => (
            <Pressable
              key={x}
              role="button"
              aria-label={getTime(period, x)}
              aria-selected={x === selectedX}
              onPress={() => props.onSelect(x)}
              style={styles.target}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Draws at most two lines, dropping what follows a second line break. The second line sits 15
 * lower, in the extra bold face.
 */
function CustomTickLabel({text, x, y, color}: {text: string; x: number; y: number; color: string}) {
  return text.split('\n', 2).map((line, index) => (
    <SvgText
      key={index}
      x={x}
      y={y + 10 + index * 15}
      textAnchor="middle"
      fontSize={12}
      fontFamily={index ? OrvaneSans.extraBold : OrvaneSans.regular}
      fill={color}>
      {line}
    </SvgText>
  ));
}

const styles = StyleSheet.create({
  chart: {marginVertical: 24},
  pointer: {position: 'absolute', top: -24, height: 140, zIndex: -2, borderLeftWidth: 1},
  targets: {position: 'absolute', left: SIDE, right: SIDE, flexDirection: 'row'},
  target: {flex: 1},
});
