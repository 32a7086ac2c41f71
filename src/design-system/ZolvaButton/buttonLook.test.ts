/*
 * Pins down the button's colours, box and sticky distance in three tables, where a row holds the
 * props, the circumstances and the expected result. The functions under test are called directly,
 * so nothing is rendered and no theme or device has to be set up. A new variant of the button is
 * covered by adding a row to the table that fits.
 */
import {PEARL, RAVEN, SUNSHINE} from '../theme/colors';
import {buttonColorsOf, type ButtonColors} from './buttonColors';
import {buttonSizeOf, stickyBottomOf} from './buttonLayout';
import type {ZolvaButtonProps} from './types';

/**
 * Gradients are compared stop by stop, so both the order and the number of colours count.
 */
const YELLOW = ['#FC0', '#ECA700'];
const BLACK = ['#292929', '#000'];
const WHITE = ['#ECECEC', '#E0E0E0'];
/**
 * `as const` keeps the literal type instead of a plain string, so that these can be spread into
 * rows typed as `ZolvaButtonProps`.
 */
const secondary = {theme: 'secondary'} as const;
const tertiary = {theme: 'tertiary'} as const;
const link = {type: 'hyperLink'} as const;

/**
 * Names colour mode and press state in one string, which also shows up in the test's title; the
 * test takes it apart again by its start and its end.
 */
type Moment = 'light' | 'dark' | 'light, pressed' | 'dark, pressed';

// A row lists just the fields it cares about. The context rows show that `lightContext` and
// `darkContext` outrank the mode: a secondary button with `lightContext` is black in dark mode, as
// a plain one is in light mode.
test.each<[ZolvaButtonProps, Moment, Partial<ButtonColors>]>([
  [{}, 'dark', {gradient: YELLOW, fill: 'transparent', label: RAVEN, border: undefined}],
  [{}, 'light, pressed', {gradient: BLACK, label: PEARL}],
  [{}, 'dark, pressed', {gradient: WHITE, label: RAVEN}],
  [{disabled: true}, 'light', {gradient: [], fill: '#B0B0B0', label: RAVEN}],
  [{disabled: true, customBgColor: 'teal'}, 'dark', {gradient: [], fill: 'teal'}],
  [{darkContext: true, gradient: 'dark'}, 'light', {gradient: WHITE, label: RAVEN}],
  [{gradientBtn: false}, 'light', {gradient: [], fill: SUNSHINE, label: RAVEN}],
  [{gradientBtn: false}, 'dark, pressed', {fill: RAVEN, label: PEARL}],
  [{neumorphic: true}, 'dark', {gradient: [], fill: 'transparent', label: PEARL}],
  [{customFontColor: 'teal'}, 'light', {label: 'teal', icon: RAVEN, spinner: RAVEN}],
  [secondary, 'light', {gradient: BLACK, label: '#ebeef0'}],
  [{...secondary, disabled: true}, 'light', {fill: '#B0B0B0', label: RAVEN}],
  [secondary, 'dark', {gradient: WHITE, label: RAVEN}],
  [secondary, 'dark, pressed', {gradient: YELLOW, label: RAVEN}],
  [{...secondary, lightContext: true}, 'dark', {gradient: BLACK, label: PEARL}],
  [{...secondary, lightContext: true}, 'light, pressed', {gradient: WHITE, label: RAVEN}],
  [tertiary, 'dark', {gradient: [], fill: 'transparent', border: '#FFF', label: '#FFF'}],
  [tertiary, 'light, pressed', {gradient: BLACK, border: '#000', label: '#FFF', icon: '#FFCB05'}],
  [tertiary, 'dark, pressed', {gradient: WHITE, label: '#000', icon: '#000'}],
  [{...tertiary, darkContext: true}, 'light', {border: '#FFF', label: '#FFF'}],
  [{...tertiary, darkContext: true}, 'light, pressed', {gradient: WHITE, label: '#000'}],
  [{...tertiary, lightContext: true}, 'dark, pressed', {gradient: BLACK, label: '#FFF'}],
  [{...tertiary, showLoader: true}, 'light', {border: 'rgba(0, 0, 0, 0.32)'}],
  [{...tertiary, backgroundColor: false}, 'dark, pressed', {fill: 'transparent', label: SUNSHINE, icon: SUNSHINE}],
  [{...tertiary, disabled: true}, 'dark', {fill: 'transparent', icon: '#B4B6B9'}],
  [{theme: 'error'}, 'dark', {gradient: ['#BCC3CA', '#DDDDDD', '#4D4E4F']}],
  [{theme: 'error'}, 'light', {gradient: [], fill: 'transparent'}],
  [link, 'dark', {gradient: [], label: PEARL}],
  [link, 'light, pressed', {fill: 'transparent', label: SUNSHINE}],
  [{...link, lightContext: true}, 'dark', {label: RAVEN}],
  [{backgroundColor: false, pressableBg: true}, 'light, pressed', {gradient: BLACK, label: PEARL}],
  [{type: 'circle', bgOpacity: true}, 'dark', {gradient: [], fill: 'rgba(255,255,255, .5)', icon: '#000'}],
  [{type: 'circle', bgOpacity: true, bgOpacityDarkContext: true}, 'dark', {fill: 'rgba(0,0,0, .5)', icon: '#FFF'}],
  [{bgOpacity: true}, 'light', {fill: 'transparent', label: '#FFF'}],
])('the colours of %j (%s)', (props, moment, expected) => {
  // `toMatchObject` ignores fields that the row leaves out, but an array must match as a whole, so
  // `gradient: []` really demands that there is no gradient.
  expect(buttonColorsOf(props, moment.endsWith('pressed'), moment.startsWith('dark'))).toMatchObject(expected);
});

// The numbers are vertical padding, horizontal padding and least width. A plain button gives 14 -
// 1, 16 - 1 and 176; a compact one 8 - 1, 24 - 1 and 32, with 10 at the sides on a small device.
test.each<[ZolvaButtonProps, boolean, number[]]>([
  [{}, false, [13, 15, 176]],
  [{compact: true}, false, [7, 23, 32]],
  [{compact: true}, true, [7, 10, 32]],
  [{type: 'circle', compact: true}, true, [6, 6, 0]],
  [{padding: false}, false, [0, 0, 176]],
  [{...link, paddingHorizontal: 4}, false, [8, 4, 0]],
  [{paddingVertical: 0, maxWidth: false}, false, [0, 15, 0]],
])('padding and least width of %j (small device: %s)', (props, isSmallDevice, expected) => {
  // The gradient is on for all rows, so the expected paddings of ordinary buttons are 1 lower than
  // those in the layout code. Circles and links return before that step.
  const size = buttonSizeOf(props, {hasGradient: true, isSmallDevice});
  expect([size.paddingVertical, size.paddingHorizontal, size.minWidth]).toEqual(expected);
});

// With the inset of 64 used below, room for a secondary button gives 64 + 96 = 160, or 64 + 64 =
// 128 with a camera island. A custom 0 is passed over, which leaves 64 - 16 = 48 for a tertiary
// button, while a custom 20 is taken as it is.
test.each<[ZolvaButtonProps, boolean, number]>([
  [{stickyBottomHasSecondary: true}, false, 160],
  [{stickyBottomHasSecondary: true}, true, 128],
  [{...tertiary, stickyBottomPosCustom: 0}, false, 48],
  [{...tertiary, stickyBottomPosCustom: 20}, false, 20],
])('a sticky %j (camera island: %s) stands %d above the bottom', (props, hasIsland, expected) => {
  expect(stickyBottomOf(props, 64, hasIsland)).toBe(expected);
});
