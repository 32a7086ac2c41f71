/*
 * Draws body text in a box, with an optional accent bar or list marker at its left. Both hooks
 * feed the `typography` helpers, which settle size and colour, while face, decoration and opacity
 * are chosen here. The caller's `style` lies between the two: it can replace size, colour and
 * alignment, but not what the last style object sets.
 */
import {StyleSheet, View, type StyleProp, type TextStyle} from 'react-native';
import {OrvaneSans, ZolvaConst} from '@/design-tokens/enumerations';
import {textShadow} from '@/platform/shadows';
import {Text} from '@/platform/text';
import {useIsDarkMode} from '../theme';
import {useIsSmallDevice} from '../theme/useIsSmallDevice';
import {AccentBar} from './AccentBar';
import {baseStyleOf, faceStyleOf, textColorOf, textPropsOf, transformOf, type TypographyProps} from './typography';

export type ZolvaTextProps = TypographyProps & {
  /** On by default; while it is on and the text is not bold, `fontFamily` is ignored. */
  fontWeightLight?: boolean;
  bold?: boolean;
  isError?: boolean;
  underline?: boolean;
  strikeThrough?: boolean;
  textShadow?: boolean;
  disabled?: boolean;
  /**
   * Takes precedence over the 0.5 of `disabled`. Zero counts as unset, so the text then gets 0.5
   * or 1.
   */
  mutedOpacity?: number;
  listItemStyleBullet?: boolean;
  /** A list marker of the caller's own, such as "1.". */
  listItemStyleCustom?: string;
  listItemStyleGap?: number;
  /** Goes to the text and to the box around it. */
  style?: StyleProp<TextStyle>;
};

export function ZolvaText(props: ZolvaTextProps) {
  const {listItemStyle, listItemStyleGap = 10, colorFixed, theme, offsetColor, style} = props;
  const isDarkMode = useIsDarkMode();
  const isSmallDevice = useIsSmallDevice();

  // The bullet wins over a custom marker. An empty custom string draws no marker and, without
  // `listItemStyle`, leaves no gap.
  const marker = props.listItemStyleBullet ? '•' : props.listItemStyleCustom;
  // This size is not shrunk on small devices: with a `customSize` of 40 the marker stays at 40
  // while the text becomes 33.
  const markerSize = props.customSize || ZolvaConst.baseContainerSpacing;

  return (
    <View style={[styles.box, style]}>
      {listItemStyle && <AccentBar top={markerSize * 0.15} height={markerSize} />}
      {!!marker && (
        <Text
          style={[
            styles.marker,
            {fontSize: markerSize, color: textColorOf({colorFixed, theme, offsetColor}, isDarkMode)},
          ]}>
          {marker}
        </Text>
      )}
      <Text
        {...textPropsOf(props)}
        style={[
          baseStyleOf('text', props, isDarkMode, isSmallDevice),
          props.textShadow && styles.shadow,
          style,
          {
            ...faceStyleOf(faceOf(props), props.italic),
            textTransform: transformOf(props),
            textDecorationLine: decorationOf(props),
            opacity: props.mutedOpacity || (props.disabled ? 0.5 : 1),
            marginLeft: listItemStyle || marker ? listItemStyleGap : 0,
          },
        ]}
      />
    </View>
  );
}

/**
 * The chosen face still passes through `faceStyleOf`, so bold and italic without a `fontFamily`
 * ends up as `OrvaneSans.boldItalic`.
 */
function faceOf({bold, fontWeightLight = true, fontFamily}: ZolvaTextProps) {
  if (bold) return fontFamily || OrvaneSans.extraBold;
  return fontWeightLight ? OrvaneSans.light : fontFamily || OrvaneSans.regular;
}

/**
 * The two lines are not combined: with both flags set, only the underline is drawn.
 */
function decorationOf({underline, strikeThrough}: ZolvaTextProps) {
  if (underline) return 'underline';
  return strikeThrough ? 'line-through' : 'none';
}

const styles = StyleSheet.create({
  // A phone wraps a text at its parent's width even in a row; a browser has to be told.
  box: {maxWidth: '100%'},
  marker: {position: 'absolute', left: -3, fontFamily: OrvaneSans.regular},
  shadow: textShadow('rgba(0, 0, 0, 0.16)', 1, 4),
});
