/*
 * Renders text in one of a fixed set of sizes, coloured for the mode around it. Size gives the
 * font, the theme and provider together give the ink, and the caller's style comes last, so it can
 * override both.
 */
import {StyleSheet} from 'react-native';
import {Text, type TextProps} from '@/platform/text';
import {face, options} from '../foundation/tokens';
import {ink, modeOf, shownMode} from '../foundation/useMode';
import {useTheme} from '../ThemeContext';
import {useZdsContext} from '../ZdsProvider';

/**
 * Derived from the style table, so a new entry there becomes a valid size without further typing.
 */
type ZdsTextSize = keyof typeof typeStyles;
type ZdsTextProps = Pick<TextProps, 'style' | 'children' | 'onTextLayout' | 'numberOfLines'> & {
  size?: ZdsTextSize;
};

export function ZdsText({size = 'Body', style, ...props}: ZdsTextProps) {
  // Undefined when there is no provider value, which leaves the decision to the theme.
  const isDark = useZdsContext()?.isDark;
  const {darkMode, pressed} = useTheme();
  // The nearer theme wins even when it says false: with darkMode false and isDark true, modeOf
  // receives false. The pressed flag can still change which ink is shown.
  return <Text {...props} style={[typeStyles[size], inks[shownMode(modeOf(darkMode ?? isDark), pressed)], style]} />;
}

const fontSize = options['font-size'];

const typeStyles = StyleSheet.create({
  HeadingXXL: {fontFamily: face.extraBold, fontSize: fontSize['11']},
  HeadingXL: {fontFamily: face.extraBold, fontSize: fontSize['09']},
  HeadingL: {fontFamily: face.extraBold, fontSize: fontSize['08']},
  HeadingM: {fontFamily: face.extraBold, fontSize: fontSize['07']},
  HeadingS: {fontFamily: face.extraBold, fontSize: fontSize['06']},
  HeadingXS: {fontFamily: face.extraBold, fontSize: fontSize['05']},
  HeadingXXS: {fontFamily: face.light, fontSize: fontSize['05']},
  BodyBold: {fontFamily: face.extraBold, fontSize: fontSize['03']},
  Body: {fontFamily: face.regular, fontSize: fontSize['03']},
  CardCta: {fontFamily: face.extraBold, fontSize: fontSize['02']},
  Card: {fontFamily: face.regular, fontSize: fontSize['02']},
  MicroLargeLight: {fontFamily: face.light, fontSize: fontSize['02'], lineHeight: 14},
  MicroBold: {fontFamily: face.extraBold, fontSize: fontSize['01']},
  MicroRegular: {fontFamily: face.regular, fontSize: fontSize['01']},
  MicroLight: {fontFamily: face.light, fontSize: fontSize['01']},
  MicroSRegular: {fontFamily: face.regular, fontSize: 10},
  MicroSLight: {fontFamily: face.light, fontSize: 10},
});

const inks = StyleSheet.create({light: {color: ink.light}, dark: {color: ink.dark}});
