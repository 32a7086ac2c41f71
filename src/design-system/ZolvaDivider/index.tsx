/*
 * Draws a divider in one of two forms, a groove of two thin lines or a single flat border. The
 * exported component settles the colour mode and the orientation, then passes the remaining props
 * to the chosen form. Both forms are stateless and swap height for width when the line is
 * vertical.
 */
import {View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import type {Color} from '@/design-tokens/enumerations';
import {zolvaBaseOptionsColourRaven08, zolvaBaseOptionsDarkModeNeutralPearl32} from '@/design-tokens/palette';
import {getThemeBgColor} from '@/design-tokens/themeColors';
import {zolvaTokens} from '@/design-tokens/tokens';
import {useIsDarkMode} from '../theme';
import {PEARL, RAVEN} from '../theme/colors';

type GrooveProps = {
  thickness?: number;
  cardContext?: boolean;
  /**
   * Recolours the first line of the groove only, whereas `hitState` switches the whole divider to
   * the other colour mode.
   */
  hit?: boolean;
  verticalPadding?: number;
  horizontalPadding?: number;
};

type FlatProps = {
  theme?: Color;
  customColor?: string;
  borderBottomWidth?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  hasMargin?: boolean;
  style?: StyleProp<ViewStyle>;
};

type ZolvaDividerProps = GrooveProps &
  FlatProps & {
    testID?: string;
    /** A groove of two lines (the default) or one flat line; each form reads only its own properties. */
    neumorphic?: boolean;
    orientation?: 'horizontal' | 'vertical';
    hitState?: boolean;
  };

type Setting = {testID?: string; isDarkMode: boolean; isHorizontal: boolean};

/**
 * Each pair holds the first line's colour, then the second's.
 */
const grooves = {
  light: {
    hit: RAVEN,
    card: [zolvaTokens.zolvaBaseOptionsColourRaven16, PEARL],
    page: [zolvaBaseOptionsColourRaven08, zolvaTokens.zolvaBaseOptionsColourPearl32],
  },
  dark: {
    hit: '#b0b0b0',
    card: [zolvaTokens.zolvaBaseOptionsColourRaven24, zolvaBaseOptionsDarkModeNeutralPearl32],
    page: [zolvaTokens.zolvaBaseOptionsColourRaven32, zolvaTokens.zolvaBaseOptionsColourPearl16],
  },
};

export function ZolvaDivider({neumorphic = true, orientation = 'horizontal', hitState, ...props}: ZolvaDividerProps) {
  // `hitState` inverts the mode: on a light page it gives the dark colours. The `!!` matters,
  // because an undefined `hitState` would differ from both booleans and always give dark.
  const isDarkMode = useIsDarkMode() !== !!hitState;
  const Line = neumorphic ? Groove : FlatLine;
  return <Line {...props} isDarkMode={isDarkMode} isHorizontal={orientation === 'horizontal'} />;
}

function Groove(props: GrooveProps & Setting) {
  const {testID, isHorizontal, thickness = 2, verticalPadding = 0, horizontalPadding = 0} = props;
  const colors = grooves[props.isDarkMode ? 'dark' : 'light'];
  const [shade, highlight] = props.cardContext ? colors.card : colors.page;
  // Each line takes half the thickness, so the default of 2 gives two lines of 1.
  const line = isHorizontal ? {height: thickness / 2} : {width: thickness / 2};
  // A vertical groove sets its lines side by side and has no height of its own; it stretches to
  // its parent's.
  const box: ViewStyle = isHorizontal ? {width: '100%'} : {flexDirection: 'row', alignSelf: 'stretch'};

  return (
    <View testID={testID} style={[box, {paddingVertical: verticalPadding, paddingHorizontal: horizontalPadding}]}>
      <View style={[line, {backgroundColor: props.hit ? colors.hit : shade}]} />
      <View style={[line, {backgroundColor: highlight}]} />
    </View>
  );
}

function FlatLine(props: FlatProps & Setting) {
  const {theme = 'dark-light', borderBottomWidth = 1.1, width = '100%', height = 1, hasMargin = true} = props;
  // An empty custom colour also falls back to the theme's border colour.
  const borderColor = props.customColor || getThemeBgColor({theme, isDarkMode: props.isDarkMode}).borderColor;
  // A vertical line is a left border, drawn with the width named for the bottom one. `width`
  // applies only to horizontal lines and `height` only to vertical ones.
  const line = props.isHorizontal ? {borderBottomWidth, width} : {borderLeftWidth: borderBottomWidth, height};

  return (
    <View
      testID={props.testID}
      style={[line, {borderColor, borderRadius: 0.5, marginTop: hasMargin ? 8 : 0}, props.style]}
    />
  );
}
