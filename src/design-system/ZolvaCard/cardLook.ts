/*
 * Decides the colours, gradient, border and radius of a card from its properties, the press and
 * the theme. `cardLookOf` asks `groundOf` twice: once for the present moment, which gives the
 * colours, and once for the resting card, which gives whatever affects size. The smaller helpers
 * then fill in radius, lit edge and opacity. A pressed card is drawn in the opposite theme unless
 * `hitStateBg` is off. Nothing is stored, so the same input gives the same look.
 */
import {getGradients} from '@/design-tokens/gradients';
import {ofMode} from '@/design-tokens/modes';
import {getThemeBgColor, getThemeTextColor} from '@/design-tokens/themeColors';
import {inkOf, PEARL_64, TRANSPARENT} from '../theme/colors';
import {withAlpha} from '../theme/shadows';
import type {Card} from './readCard';

export type CardLook = {
  /** The theme that the content is drawn for: the other one while the pressed look shows. */
  isDark: boolean;
  background: string;
  /**
   * Empty when the card has no gradient, for instance at rest with a custom background.
   */
  gradient: string[];
  /** The stops of the lit edge, if the card has one. */
  frame?: string[];
  borderWidth: number;
  borderColor?: string;
  radius: number;
  textColor?: string;
  titleColor?: string;
  iconColor?: string;
  overlayColor: string;
  barColor?: string;
};

/**
 * `isStyled` marks a ground that came from a named style, which rules out the lit edge. Without a
 * `radius`, `radiusOf` decides.
 */
type Ground = {gradient?: string; borderColor?: string; radius?: number; isStyled?: boolean};

function gradientOf(card: Card, showsHit: boolean, isDarkMode: boolean) {
  // The press comes before the custom background, so a card with `customBgColor` has a gradient
  // only while pressed.
  if (showsHit) return isDarkMode ? 'darkModeGradientContrastDark' : 'lightModeGradientContrastDark';
  if (card.customBgColor) return undefined;
  const usual = isDarkMode ? 'darkmodecard100' : 'lightmodecard100';
  // A theme suppresses the usual card gradient but not one that is asked for by name.
  return card.gradientBg ?? (card.theme === undefined ? usual : undefined);
}

/** The named styles apply only to a card that has a gradient, and the highest number wins. */
function groundOf(card: Card, showsHit: boolean, isDarkMode: boolean): Ground {
  const gradient = gradientOf(card, showsHit, isDarkMode);
  // Leaving here skips the named styles: a card with a theme and `cardStyle2` but no `gradientBg`
  // keeps its ordinary radius of 24.
  if (!gradient) return {borderColor: card.borderColor};
  if (card.cardStyle3)
    return {gradient: card.bottomsheetContext ? 'cardStyle5' : 'cardStyle4', radius: 32, isStyled: true};
  if (card.cardStyle2) {
    const radius = card.customBorderRadius || 32;
    return {gradient: 'cardStyle2', borderColor: isDarkMode ? '#363F45' : PEARL_64, radius, isStyled: true};
  }
  if (card.cardStyle1) return {gradient: 'cardStyle1', borderColor: isDarkMode ? '#3F474C' : '#D1D7DA', isStyled: true};
  const usualBorder = isDarkMode ? 'rgba(255, 255, 255, 0.08)' : PEARL_64;
  // With `hitStateBg` off and no colour given there is no border colour, and so no border.
  return {gradient, borderColor: card.borderColor ?? (card.hitStateBg ? usualBorder : undefined)};
}

/**
 * A custom radius wins even over `borderRadius: false`, but 0 counts as unset: a micro card with 0
 * still gets 6.
 */
function radiusOf(card: Card) {
  if (card.customBorderRadius) return card.customBorderRadius;
  if (!card.borderRadius) return 0;
  if (card.microCard) return 6;
  return card.borderRadiusLarge || card.largeContent ? 24 : 12;
}

function frameOf(card: Card, isDark: boolean) {
  if (!isDark || card.neumorphicDarkLight) return ['rgba(255, 255, 255, 1)', 'rgba(211, 211, 211, 1)'];
  return [card.neumorphicBorder ? 'rgba(255, 255, 255, .75)' : '#313539', '#313539', '#000'];
}

function withOpacity(background: string, opacity: number, isDark: boolean) {
  if (opacity === 1) return background;
  // The number is read as digits after the point: 64 becomes "0.64" and 5 becomes "0.5". A
  // transparent ground has no colour to fade, so the ink opposite to the text stands in.
  return withAlpha(background === TRANSPARENT ? inkOf(!isDark) : background, Number(`0.${Math.trunc(opacity)}`));
}

const overlays = {light: 'rgba(0,0,0, 0.52)', dark: 'rgba(0, 0, 0, 0.65)'};
const storyBars = {light: 'rgba(255, 255, 255, 0.40)', dark: 'rgba(0, 0, 0, 0.40)'};

export function cardLookOf(card: Card, isHit: boolean, isDarkMode: boolean): CardLook {
  const showsHit = isHit && card.hitStateBg;
  // On booleans, `!==` flips the theme while the pressed look shows: dark and pressed gives false.
  const isDark = isDarkMode !== showsHit;
  const ground = groundOf(card, showsHit, isDarkMode);
  // Whatever takes up room follows the resting card, so that nothing jumps under the finger.
  const resting = groundOf(card, false, isDarkMode);
  const isNeumorphic = !!card.neumorphic && !card.jaggeredEdge;
  // `cardStyle3` is tested by itself because `isStyled` stays unset when the card has no gradient.
  const hasFrame = isNeumorphic && !resting.isStyled && !card.cardStyle3;
  const frameIsBorder = card.neumorphic && card.neumorphicBorder && !resting.isStyled;
  // The width depends on the resting border colour, so a press can hide the border but not shift
  // the content.
  const hasBorder = card.border && !card.cardStyle3 && !frameIsBorder && !!resting.borderColor;

  const theme = ground.gradient || isNeumorphic ? 'opaque' : card.theme;
  const themeBackground = getThemeBgColor({theme, isDarkMode, hitState: isHit, hitStateColor: TRANSPARENT}).bg;
  const background = showsHit ? inkOf(isDarkMode) : (card.customBgColor ?? themeBackground);

  // This outranks the separate settings below: while pressed the ink covers text, title and icon,
  // and at rest `customFontColor` also beats `customIconColor`.
  const fixedColor = showsHit ? inkOf(isDark) : card.customFontColor;
  const onTheme = {
    theme,
    isDarkMode,
    offsetColor: true,
    hitStateColor: card.hitStateBg ? card.hitStateColor : undefined,
  };
  const textColor = fixedColor ?? getThemeTextColor(onTheme);
  // Used only when the card has no `cardBorderLg` bar, whose colour comes first.
  const storyBar = card.cardStyleStory ? ofMode(storyBars, isDark) : undefined;

  return {
    isDark,
    background: withOpacity(background, card.opacity, isDark),
    gradient: getGradients({gradient: ground.gradient, isDarkMode: isDark}),
    frame: hasFrame ? frameOf(card, isDark) : undefined,
    borderWidth: hasBorder ? 1 : 0,
    borderColor: isHit ? TRANSPARENT : ground.borderColor,
    radius: resting.radius ?? radiusOf(card),
    textColor,
    titleColor: fixedColor ?? getThemeTextColor({...onTheme, microHeading: true, type: 'card'}),
    iconColor: fixedColor ?? card.customIconColor ?? textColor,
    overlayColor: showsHit ? inkOf(isDarkMode) : (card.overlayColor ?? ofMode(overlays, isDark)),
    barColor: card.cardBorderLg ? card.cardBorderLgColor : storyBar,
  };
}
