/*
 * Draws an alert as a flat card: a themed ground, a border and a soft shadow under icon, title,
 * body and children. One icon element is built up front and placed either beside the text column,
 * in the composition `left`, or as the column's first child in the others. Border widths come from
 * getBorder and the shadow from shadowOf. The card keeps no state: a tap on the close icon just
 * calls `onPress`, and the parent does the hiding.
 */
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {getThemeBgColor, getThemeTextColor} from '@/design-tokens/themeColors';
import {useIsDarkMode} from '../theme';
import {softShadow} from '../theme/shadows';
import {ZolvaIcon} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';
import {getBorder} from './alertLook';
import type {ZolvaAlertProps} from './types';

export function FlatAlert(props: ZolvaAlertProps) {
  // `align` moves the body alone. The title is centred only in the composition `center` and stays
  // left otherwise, even while the body keeps its default `center`.
  const {testID, theme, composition, title, body, variant = 'solid', align = 'center', spacing = 0} = props;
  const {padding = true, closeIcon = true, shadow = true} = props;
  const isDarkMode = useIsDarkMode();

  const {bg, borderColor} = getThemeBgColor({theme, isDarkMode});
  // On a transparent ground the title goes without this colour and gets no fixed one; the body
  // keeps it.
  const textColor = getThemeTextColor({theme, offsetColor: true, isDarkMode});
  const isRow = composition === 'left';
  const isCentred = composition === 'center';

  // The right margin parts the icon from the text beside it. In a centred column it would push the
  // icon 4 points off the axis, half of its 8.
  const icon = (
    <ZolvaIcon
      testID={partId(testID, 'icon')}
      icon={props.icon}
      size="small"
      customSize={props.customIconSize}
      customColor={props.customIconColor ?? textColor}
      style={!isCentred && styles.icon}
    />
  );

  return (
    <View
      testID={shadow ? partId(testID, 'shadow') : undefined}
      style={[
        styles.card,
        getBorder(variant),
        {backgroundColor: bg, borderColor, padding: padding ? 16 : 0},
        shadow && shadowOf(props),
      ]}>
      {isRow && icon}
      <View style={[styles.column, {gap: spacing}, isRow && styles.besideIcon, isCentred && styles.centred]}>
        {!isRow && icon}
        {!!title && (
          <ZolvaText
            customSize={props.customTitleSize || 18}
            bold={props.boldTitle}
            align={isCentred ? 'center' : 'left'}
            colorFixed={bg === 'transparent' ? undefined : textColor}>
            {title}
          </ZolvaText>
        )}
        {!!body && (
          <ZolvaText customSize={props.customBodySize} align={align} colorFixed={textColor}>
            {body}
          </ZolvaText>
        )}
        {!!props.children && <View style={[styles.extra, isCentred && styles.centred]}>{props.children}</View>}
      </View>
      {isRow && closeIcon && (
        <ZolvaIcon
          testID={partId(testID, 'closeButton-icon')}
          icon="Close"
          size="large"
          customColor={textColor}
          onPress={props.onPress}
          style={styles.close}
        />
      )}
    </View>
  );
}

/**
 * Gives the shadow together with the room below it, so a card without a shadow loses the bottom
 * margin too. Only an explicit `false` for the spacer drops the 8 points; leaving it out keeps
 * them.
 */
function shadowOf(props: ZolvaAlertProps) {
  const {shadowColor = 'rgba(0, 0, 0, 0.05)', shadowBottom = true, shadowBottomOffset = 7} = props;
  return {
    boxShadow: [shadowBottom ? softShadow(shadowColor, 8, [0, shadowBottomOffset]) : softShadow(shadowColor, 10)],
    marginBottom: props.shadowBottomSpacer === false ? 0 : 8,
  };
}

const styles = StyleSheet.create({
  card: {width: '100%', flexDirection: 'row', alignItems: 'flex-start', borderRadius: 8},
  column: {flex: 1},
  besideIcon: {alignSelf: 'center'},
  centred: {alignItems: 'center'},
  extra: {alignSelf: 'stretch'},
  icon: {marginRight: 8},
  close: {marginLeft: 4},
});
