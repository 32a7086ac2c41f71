/*
 * Renders the player on fake timers and works it through its button labels and the test ID of the
 * hold zone, then reads the page on show from its accessibility label. The two pure functions of
 * `story` are called directly at the end. Timing tests stop one millisecond short of a turn and
 * then add it, so both a turn too early and one too late fail.
 */
import {NavigationContext} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {wait} from '@test/clock';
import type {ContextType} from 'react';
import {AppState} from 'react-native';
import {phone} from '@test/phone';
import {ZolvaStories, type ZolvaStoriesProps} from '.';
import {sharingOf, storyTargetOf} from './story';

/**
 * Page 1 has no period and takes the default 50, so it lasts 5000 ms; page 2 lasts 100 * 100 =
 * 10000 ms; page 3 has no `data` at all.
 */
const storiesList = [{data: {title: 'Summer', link: 'https://example.com'}}, {data: {duration: 100}}, {}];
const play = (props: Partial<ZolvaStoriesProps> = {}) => <ZolvaStories storiesList={storiesList} {...props} />;
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const touch = (event: string, pageX: number) =>
  fireEvent(screen.getByTestId('stories-hold'), event, {nativeEvent: {pageX}});
const expectPage = (number: number) => expect(screen.getByLabelText(`Story ${number} of 3`)).toBeOnTheScreen();

beforeEach(() => jest.useFakeTimers());

test('each page lasts its own time, and the last leads back to the first', () => {
  render(play());
  for (const [page, ms] of [
    [1, 5000],
    [2, 10000],
    [3, 5000],
  ] as const) {
    wait(ms - 1);
    expectPage(page);
    wait(1);
  }
  expectPage(1);
});

test('a page waits while another app is in front', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(play());
  // The second argument of the last `addEventListener` call is the player's own listener, so
  // calling it plays the part of the system.
  const turn = (state: 'active' | 'background') => act(() => listen.mock.lastCall?.[1](state));
  turn('background');
  wait(60000);
  turn('active');
  expectPage(1);
  wait(5000);
  expectPage(2);
});

test('the edges step, and the end is reported once', () => {
  const onEnd = jest.fn();
  render(play({autoStop: true, onEnd}));
  // Previous does nothing on page 1, two steps reach page 3, the third reports the end, the fourth
  // stays silent and Previous returns to page 2. Running out again afterwards must not report a
  // second end.
  ['Previous story', 'Next story', 'Next story', 'Next story', 'Next story', 'Previous story'].forEach(press);
  expectPage(2);
  wait(10000);
  wait(5000);
  expectPage(3);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test.each([
  [-50, ['left']],
  [100, ['right']],
  [40, []],
])('a finger holds the page, and after a drag of %i reports %j', (distance, swipes) => {
  const onSwipeXEnd = jest.fn();
  render(play({onSwipeXEnd}));
  wait(3000);
  touch('responderGrant', 200);
  wait(60000);
  touch('responderRelease', 200 + distance);
  // 3000 of the 5000 ms had passed before the touch, so exactly 2000 remain, however long the
  // finger stayed.
  wait(1999);
  expectPage(1);
  wait(1);
  expectPage(2);
  expect(onSwipeXEnd.mock.calls.flat()).toEqual(swipes);
});

test('the call to action pauses until the screen is back; sharing until the sheet has answered', async () => {
  const listeners = new Map<string, () => void>();
  // `addListener` returns nothing here, so the player's cleanup has to cope without an unsubscribe
  // function.
  const navigation = {addListener: (event: string, listener: () => void) => void listeners.set(event, listener)};
  render(
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      {play({showCTA: true, shareStory: true})}
    </NavigationContext>,
  );
  press('View');
  wait(250);
  wait(60000);
  expectPage(1);
  act(() => listeners.get('focus')?.());
  press('Share');
  wait(250);
  wait(60000);
  expectPage(1);
  // Lets the promise of the share sheet settle, after which the player lifts its pause.
  await act(async () => {});
  expect(phone.shared).toHaveLength(1);
  wait(5000);
  expectPage(2);
});

test('a player without the guide does not spend its one view', () => {
  const showsGuide = (showNavGuide: boolean) => {
    render(play({showNavGuide}));
    wait(1000);
    return !!screen.queryByTestId('stories-guide', {includeHiddenElements: true});
  };
  // The order matters: the first player must leave the view unspent for the second, and the third
  // finds it spent.
  expect([false, true, true].map(showsGuide)).toEqual([false, true, false]);
});

test.each([
  ['https://example.com', ['WebviewScreenModal', {title: 'Summer', url: 'https://example.com'}]],
  ['PayScreen', ['BuyStack', {screen: 'PayScreen', params: {}}]],
  ['NoSuchScreen', ['HomeScreen']],
])('the link %s leads to %j', (link, destination) =>
  expect(storyTargetOf({data: {title: 'Summer', link}})).toEqual(destination),
);

// A route name is no address, so the second story shares the download link as its `url`. Own text
// replaces the greeting but not the link after it.
test.each([
  [
    {title: 'Summer', link: 'https://example.com'},
    /^Helvo\. Check out Summer\. Get rewarded for using the Orvane app \| /,
    /example/,
  ],
  [{link: 'PayScreen'}, /^Helvo\. Get rewarded for using the Orvane app \| .*\/app-download$/, /\/app-download$/],
  [{title: 'Summer', shareText: 'Look!', shareLink: 'https://own.example'}, /^Look! \| /, /own\.example/],
])('sharing %j', (story, message, url) =>
  expect(sharingOf(story)).toEqual({message: expect.stringMatching(message), url: expect.stringMatching(url)}),
);
