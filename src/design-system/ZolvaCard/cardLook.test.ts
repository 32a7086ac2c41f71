/*
 * Checks the look, the padding and the gradient angle that follow from given card properties. Each
 * case goes through `readCard` first, so defaults and the dropping of unusable values are tested
 * along with the rules. The tables are plain data, and a new rule needs just a new row.
 */
import {PEARL, PEARL_64, RAVEN, SUNSHINE} from '../theme/colors';
import {getCardPaddingStyle, gradientAngleOf} from './cardLayout';
import {cardLookOf, type CardLook} from './cardLook';
import {readCard} from './readCard';
import type {ZolvaCardProps} from './types';

/**
 * Also expected where a property is ignored: an unreadable `customBgColor` has to end in the same
 * gradient as no colour.
 */
const LIGHT_CARD = ['#E6EAEB', '#E1E5E7'];

/**
 * The wording matters: the test reads the theme from the start of the text and the press from its
 * end.
 */
type Moment = 'light' | 'dark' | 'light, pressed' | 'dark, pressed';

// A row lists just the fields it is about. Teal with `cardStyle2`, pressed, shows how size follows
// the resting card: at rest the custom colour leaves no gradient, so the style's radius of 32 does
// not apply, and the press keeps radius 24 and border 0. The row with `constructor` expects no
// gradient for a name that plain objects inherit.
test.each<[ZolvaCardProps, Moment, Partial<CardLook>]>([
  [{}, 'light', {gradient: LIGHT_CARD, borderWidth: 1, borderColor: PEARL_64, radius: 24, textColor: RAVEN}],
  [{}, 'dark', {gradient: ['#363C3F', '#303538'], textColor: '#ebeef0'}],
  [
    {customFontColor: 'teal'},
    'light, pressed',
    {gradient: ['#292929', '#000'], background: RAVEN, textColor: PEARL, isDark: true},
  ],
  [{customIconColor: 'teal'}, 'dark, pressed', {background: PEARL, iconColor: RAVEN, borderColor: 'transparent'}],
  [{theme: 'primary', cardStyle2: true}, 'dark', {gradient: [], background: SUNSHINE, textColor: RAVEN, radius: 24}],
  [{customBgColor: 'teal', gradientBg: 'dark'}, 'light', {gradient: [], background: 'teal', borderWidth: 0}],
  [{customBgColor: 'teal', cardStyle2: true}, 'light, pressed', {borderWidth: 0, radius: 24}],
  [{cardStyle1: true}, 'light, pressed', {gradient: ['#39484F', '#273238'], textColor: PEARL}],
  [
    {cardStyle2: true, customBorderRadius: 10, neumorphic: true},
    'dark',
    {radius: 10, frame: undefined, borderWidth: 1},
  ],
  [
    {cardStyle3: true, customBorderRadius: 10, bottomsheetContext: true},
    'light',
    {gradient: LIGHT_CARD, radius: 32, borderWidth: 0},
  ],
  [{hitStateBg: false}, 'light', {textColor: RAVEN, titleColor: RAVEN, iconColor: RAVEN, borderWidth: 0}],
  [{hitStateBg: false}, 'light, pressed', {gradient: LIGHT_CARD, textColor: RAVEN, isDark: false}],
  [{hitStateBg: false, theme: 'primary'}, 'light, pressed', {background: 'transparent', textColor: RAVEN}],
  [{neumorphic: true, neumorphicBorder: false}, 'dark', {frame: ['#313539', '#313539', '#000'], borderWidth: 1}],
  [{neumorphic: true, jaggeredEdge: true}, 'light', {frame: undefined}],
  [{microCard: true, customBorderRadius: 0}, 'light', {radius: 6}],
  [{theme: 'primary', opacity: 5}, 'light', {background: 'rgba(255, 203, 5, 0.5)'}],
  [{opacity: 64}, 'dark', {background: 'rgba(0, 0, 0, 0.64)'}],
  [{customBgColor: '#EBEEF0', opacity: 5}, 'light', {background: 'rgba(235, 238, 240, 0.5)'}],
  [{cardStyleStory: true}, 'dark', {barColor: 'rgba(0, 0, 0, 0.40)'}],
  [{cardStyleStory: true, cardBorderLg: true}, 'dark', {barColor: '#FFCB05'}],
  [{gradientBg: 'constructor'}, 'light', {gradient: []}],
  [{customBgColor: '#nonsense', opacity: 5}, 'light', {gradient: LIGHT_CARD}],
])('the look of %j (%s)', (props, moment, expected) => {
  // `toMatchObject` ignores fields that the row leaves out, but a field listed as undefined must
  // really be undefined.
  expect(cardLookOf(readCard(props), moment.endsWith('pressed'), moment.startsWith('dark'))).toMatchObject(expected);
});

// The numbers are vertical, then horizontal. In the last row the vertical 0 counts as unset, so
// `largeContent` gives 24, while the horizontal 5 is taken as it is.
test.each<[ZolvaCardProps, number, number]>([
  [{}, 16, 16],
  [{microCard: true, paddingBadgeStyle: true}, 4, 8],
  [{padding: false, customPadding: 12}, 0, 0],
  [{paddingHorizontalLarge: true}, 16, 10],
  [{largeContent: true, paddingLarge: true}, 16, 24],
  [{paddingLarge: true, paddingHorizontalLarge: true, paddingVerticalLarge: true}, 24, 24],
  [{headerPanel: true}, 8, 0],
  [{largeContent: true, paddingVerticalCustom: 0, paddingHorizontalCustom: 5}, 24, 5],
])('%j is padded by %d and %d', (props, paddingVertical, paddingHorizontal) => {
  expect(getCardPaddingStyle(readCard(props))).toEqual({paddingVertical, paddingHorizontal});
});

test('the gradient follows its points only when it has stop positions', () => {
  // These points run from left to right, so 90 shows that they were used and 180 that they were
  // not. The last case has stops but no points, and the default points run straight down.
  const points = {gradientBgStart: {x: 0, y: 0}, gradientBgEnd: {x: 1, y: 0}};
  expect(gradientAngleOf(readCard(points))).toBe(180);
  expect(gradientAngleOf(readCard({...points, gradientBgLocations: [0, 1]}))).toBe(90);
  expect(gradientAngleOf(readCard({gradientBgLocations: [0, 0.5]}))).toBe(180);
});
