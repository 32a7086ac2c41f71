/*
 * Pins down which colours the theme functions choose for a surface and for the text on it, and
 * what the gradient, chart and colour conversions return at their edges. The first two tables hand
 * a choice of options to one function inside the test. The third lists results that are already
 * computed, so its calls run while the file loads, from top to bottom.
 */
import {colorOr, extractRGBAColors, hexToAlpha, hexToRGB, rgbaToArray, rgbaToHex, rgbToHex} from './colorMath';
import {getAppGradientBg, getGradients, ThemeToGradient} from './gradients';
import {errorColor} from './palette';
import {chartColors, getColorThemes, getThemeBgColor, getThemeTextColor} from './themeColors';
import {zolvaTokens} from './tokens';

/**
 * Rows that expect one of these follow a change of the token's value; rows with a literal text
 * fail on it and have to be edited.
 */
const {
  zolvaBaseOptionsColourSunshine: sunshine,
  zolvaBaseOptionsColourPearl: pearl,
  zolvaBaseOptionsColourPearl64: pearl64,
  zolvaBaseOptionsColourRaven: raven,
  zolvaBaseOptionsColourRaven24: raven24,
  zolvaBaseOptionsColourRaven64: raven64,
} = zolvaTokens;
/**
 * Named like the options they set, so that a row can write `{hitState}` for a pressed surface and
 * leave the option out for one at rest.
 */
const isDarkMode = true;
const hitState = true;
const offsetColor = true;
/**
 * Two equal stops, because a gradient needs a list of colours even where nothing should show.
 */
const clear = ['transparent', 'transparent'];

// `toMatchObject` compares the listed fields and ignores others in the result, so a row names just
// what its case is about. The order of precedence shows in the rows: a `hitStateColor` beats the
// theme's pressed colour, but counts only together with `hitState`, while an own colour as theme
// stays the same under a press.
test.each([
  ['primary is the default', {}, {bg: sunshine, borderColor: sunshine, hitState: pearl}],
  ['primary turns white when pressed', {hitState}, {bg: pearl}],
  ['other themes turn yellow', {theme: 'error', hitState}, {bg: sunshine}],
  ['a pressed colour wins', {hitState, hitStateColor: '#123'}, {bg: '#123'}],
  ['a pressed colour waits for the press', {hitStateColor: '#123'}, {bg: sunshine}],
  ['an own colour ignores the press', {theme: '#123', hitState}, {bg: '#123', borderColor: 'transparent'}],
  ['a text that is no colour gives the default', {theme: 'constructor'}, {bg: sunshine}],
  ['cards have no border in light mode', {theme: 'light', type: 'cardBorderColor'}, {borderColor: 'transparent'}],
  ['light-dark cards keep theirs', {theme: 'light-dark', type: 'cardBorderColor', isDarkMode}, {borderColor: raven24}],
  ['no shadow colour in light mode', {type: 'shadowColor'}, {borderColor: undefined}],
  [
    'a gradient surface at rest',
    {theme: 'gradientStyleBody', isDarkMode},
    {bgGradient: ['#43484B', '#30373D'], bgGradientInset: clear, borderColor: '#454B4E'},
  ],
  [
    'a gradient surface sinks when pressed',
    {theme: 'gradientStyleBody', isDarkMode, hitState},
    {bgGradientInset: ['#1A1F23', '#1F2428'], borderColor: 'rgba(255,255,255, .08)'},
  ],
])('surface: %s', (_case, choice, expected) => expect(getThemeBgColor(choice)).toMatchObject(expected));

// Without `offsetColor` the function answers with the surface's own colour; with it, with a colour
// to be read on that surface. Unlike the surface, the text takes a `hitStateColor` even when
// nothing is pressed.
test.each([
  ['takes the surface colour, pressed or not', {theme: 'error', isDarkMode, hitState}, '#FD4B5B'],
  ['an own colour passes through', {theme: 'white', offsetColor, hitState}, 'white'],
  ['a text that is no colour gives the default', {theme: '#12', offsetColor}, raven],
  ['micro headings are muted', {theme: 'light', offsetColor, microHeading: true, isDarkMode}, pearl64],
  ['so is text on light-dark cards', {theme: 'light-dark', offsetColor, type: 'card'}, raven64],
  ['but not on other cards', {theme: 'light', offsetColor, type: 'card'}, raven],
  ['black while pressed', {theme: 'error', offsetColor, hitState}, raven],
  ['a pressed colour needs no press', {offsetColor, hitStateColor: '#123'}, '#123'],
  ['none on a gradient', {theme: 'gradientStyleBody', offsetColor}, undefined],
])('text: %s', (_case, choice, expected) => expect(getThemeTextColor(choice)).toBe(expected));

test.each([
  ['two slices, even without data', chartColors({itemsTotal: 2, noData: true}), ['#FECB01', '#197278']],
  ['a half circle of one', chartColors({itemsTotal: 1, semiCircle: true}), ['transparent', '#FECB01']],
  ['a chart without data', chartColors({itemsTotal: 3, noData: true}), ['transparent']],
  ['own chart colours', chartColors({itemsTotal: 2, customColors: ['red']}), ['red']],
  [
    'more slices than the palette',
    chartColors({itemsTotal: 25}).slice(20),
    Array(5).fill(expect.stringMatching(/^#[\dA-F]{6}$/)),
  ],
  ['a raised surface without colours', getColorThemes({colorTheme: 'blackWhite'}), undefined],
  ['a gradient in dark mode', getGradients({gradient: 'bgSunshine', isDarkMode}), ['#F6BA01', '#191D1F']],
  ['a reversed gradient', getGradients({gradient: 'sunriseDark', reverse: true}), ['#FFCC00', '#ECA700']],
  ['the same gradient afterwards', ThemeToGradient('primary'), ['#ECA700', '#FFCC00']],
  ['an unknown gradient', getGradients({gradient: 'toString'}), []],
  ['a see-through screen', getAppGradientBg({isDarkMode, lightDarkBg: true}).bg, clear],
  ['short hex with a fraction', hexToRGB('#fff', 64, true), 'rgba(255,255,255, 0.64)'],
  ['a token made translucent', hexToRGB(sunshine, 0.5), 'rgba(255,203,5, 0.5)'],
  ['no colour made translucent', hexToRGB('oops', 0.5), 'rgba(0,0,0, 0.5)'],
  ['the error colour is a colour', colorOr(errorColor, 'none'), '#fa6262ff'],
  ['hex without its sign is none', colorOr('fa6262', 'none'), 'none'],
  ['digits to hex', rgbToHex('255', 203, '05'), '#ffcb05'],
  ['rgba to hex', rgbaToHex('rgba(255, 203, 5, 0.5)'), 'ffcb057f'],
  ['rgba to parts', rgbaToArray(sunshine), ['255', '203', '5', '1']],
  ['hex alpha in percent', hexToAlpha('E6'), 90],
  [
    'stops of a gradient token',
    extractRGBAColors(zolvaTokens.zolvaBaseOptionsColourSunrise),
    ['rgba(255,204,0,1)', 'rgba(228, 156, 21, 1)'],
  ],
])('%s', (_case, actual, expected) => expect(actual).toEqual(expected));

// The real check happens in the type checker: the directive below is itself an error once the name
// exists. The assertion covers the value at run time.
test('the type check refuses a token that does not exist', () => {
  // @ts-expect-error: no white is fainter than 16 percent
  expect(zolvaTokens.zolvaBaseOptionsColourPearl08).toBeUndefined();
});
