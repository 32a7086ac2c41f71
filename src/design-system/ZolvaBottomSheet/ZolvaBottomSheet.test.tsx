import {phone} from '@test/phone';
import {NavigationContext} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ContextType} from 'react';
import {Modal} from 'react-native';
import {ZolvaButton} from '../ZolvaButton';
import {ZolvaBottomSheet, type ZolvaBottomSheetProps} from '.';
import {sheetHeightsOf} from './sheetLayout';

jest.useFakeTimers();

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const tap = (name: string) => () => fireEvent.press(screen.getByRole('button', {name}));
const tapOutside = () => fireEvent.press(screen.getByTestId('sheet-backdrop'));
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
const isShown = () => screen.queryByText('Remove?') !== null;
const READING_MS = 500;

let calls: string[] = [];
beforeEach(() => (calls = []));

const note =
  (name: string) =>
  (...args: unknown[]) =>
    void calls.push([name, ...args].join(' '));
const usual = {
  open: true,
  testID: 'sheet',
  title: 'Remove?',
  pulse: false,
  actionText: 'Help',
  bottomButtonText: 'Yes',
  bottomButtonTextSecondary: 'No',
  setOpen: note('setOpen'),
  onDismiss: note('dismiss'),
  onDismissDisabled: note('refused'),
  closeButtonTextPress: note('closeText'),
  actionTextPress: note('actionText'),
  onAction: note('action'),
  onBottomButtonPress: note('yes'),
  bottomButtonTextSecondaryPress: note('no'),
} satisfies ZolvaBottomSheetProps;
const sheet = (props?: ZolvaBottomSheetProps) => <ZolvaBottomSheet {...usual} {...props} />;

describe.each([
  ['a tap outside', tapOutside, []],
  ['the back key', pressBack, []],
  ['the close link', tap('Close'), ['closeText']],
  ['the action link', tap('Help'), ['actionText', 'action']],
  ['the first button', tap('Yes'), ['yes']],
  ['the second button', tap('No'), ['no']],
])('%s', (_way, action, before) => {
  test.each([
    [true, ['dismiss', 'setOpen false']],
    [false, ['refused']],
  ])('with dismissible %s', async (dismissible, closing) => {
    render(sheet({dismissible}));
    await wait(READING_MS);
    action();
    await wait(300);
    expect(calls).toEqual([...before, ...closing]);
    expect(isShown()).toBe(!dismissible);
  });
});

test.each([true, false])('a sheet shows and takes the back key while its screen is shown: %s', async isFocused => {
  const navigation = {isFocused: () => isFocused, addListener: () => () => {}} as unknown as ContextType<
    typeof NavigationContext
  >;
  render(<NavigationContext value={navigation}>{sheet()}</NavigationContext>);
  expect(isShown()).toBe(isFocused);
  expect(phone.pressBack()).toBe(isFocused);
  await wait(300);
  expect(isShown()).toBe(false);
});

test('an owner that closes the sheet in the button’s handler is not told to open it again', async () => {
  render(sheet());
  await wait(READING_MS);
  tap('Yes')();
  await wait(250);
  screen.rerender(sheet({open: false}));
  await wait(50);
  expect(calls).toEqual(['yes', 'dismiss', 'setOpen false']);
  screen.rerender(sheet());
  expect(isShown()).toBe(true);
});

test('of its buttons the first press wins, and one that leaves it open can be followed by another', async () => {
  render(sheet({dismissible: false, onDismissDisabled: undefined}));
  tap('No')();
  await wait(200);
  tap('Yes')();
  await wait(100);
  tap('Yes')();
  await wait(1000);
  expect(calls).toEqual(['no']);
  tap('Yes')();
  await wait(300);
  expect(calls).toEqual(['no', 'yes']);
});

describe.each<[string, ZolvaBottomSheetProps]>([
  ['its own buttons', {}],
  [
    'buttons that its owner draws',
    {
      bottomButtonText: undefined,
      bottomButtonTextSecondary: undefined,
      bottomCustomContent: (
        <>
          <ZolvaButton text="Yes" onPress={note('yes')} />
          <ZolvaButton text="No" theme="tertiary" onPress={note('no')} />
        </>
      ),
    },
  ],
])('with %s', (_whose, buttons) => {
  const open = {...buttons, dismissible: false, onDismissDisabled: undefined};

  test.each<[string, ZolvaBottomSheetProps]>([
    ['rises', {open: false}],
    ['asks something else', {title: 'Remove all?'}],
    ['has waited for an answer', {loadingIndicator: true}],
  ])('a sheet that %s under the finger takes no "Yes" before it can be read, but a "No"', async (_case, before) => {
    render(sheet({...open, ...before}));
    await wait(1000);
    screen.rerender(sheet(open));
    await wait(READING_MS - 1);
    tap('Yes')();
    tap('No')();
    await wait(1000);
    expect(calls).toEqual(['no']);
    tap('Yes')();
    await wait(300);
    expect(calls).toEqual(['no', 'yes']);
  });
});

test('while it loads the links are gone and the buttons are off', () => {
  render(sheet({loadingIndicator: true}));
  expect(screen.queryAllByRole('button', {disabled: false})).toEqual([]);
  expect(screen.getAllByRole('button', {disabled: true})).toHaveLength(2);
});

test('an alert gets its ten seconds from the moment the sheet opens', async () => {
  const alert = {title: 'Limit reached'};
  render(sheet({alert, open: false}));
  await wait(60_000);
  screen.rerender(sheet({alert}));
  await wait(9999);
  expect(screen.getByText('Limit reached')).toBeVisible();
  await wait(1);
  expect(screen.queryByText('Limit reached')).toBeNull();
});

test.each<[ZolvaBottomSheetProps, number, number, number]>([
  [{}, 800, 640, 640],
  [{minHeightPercent: 120}, 800, 800, 800],
  [{minHeightPercent: 40, bottomButtonText: 'Yes'}, 800, 320, 720],
  [{minHeightPercent: 100, bottomButtonText: 'Yes'}, 800, 800, 800],
  [{bottomButtonText: 'Yes'}, 500, 500, 500],
])('in a window of 800, %j with %d of room is from %d to %d high', (props, room, minHeight, maxHeight) => {
  expect(sheetHeightsOf(props, 800, room)).toEqual({minHeight, maxHeight});
});
