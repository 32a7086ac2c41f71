/*
 * Runs the stories strip and its screen together against the sandbox service: tiles are pressed,
 * time is moved on, and the visible titles and the reports sent are compared. The helpers read the
 * tiles' labels, the reported categories and the current route. Together the tests cover playing
 * to the end, swiping, closing, categories seen before, and answers without stories.
 */
import {show, showAs} from '@test/host';
import {openAs, pass, press} from '@test/app';
import {sandbox} from '@test/sandbox';
import {fireEvent, screen} from '@testing-library/react-native';
import {navigationRef} from '@/core/navigation/navigationRef';
import {AppletWidget_Stories} from './HomeStoriesWidget';

const tiles = () =>
  screen.queryAllByRole('link').map(tile => tile.props['aria-label'] ?? tile.props.accessibilityLabel);
const reported = () => sandbox.calls('stories/view').map(call => call.headers['x-story-category']);
const isPlaying = () => navigationRef.getCurrentRoute()?.name === 'StoriesScreen';

/**
 * The tile's label ends in "new" or "seen", so callers match only its beginning.
 */
async function play(title: RegExp) {
  fireEvent.press(screen.getByRole('link', {name: title}));
  await pass();
}

/**
 * `way` is the horizontal distance in points: a positive one moves the finger to the right, a
 * negative one to the left.
 */
async function swipe(way: number) {
  const zone = screen.getByTestId('stories-hold');
  fireEvent(zone, 'responderGrant', {nativeEvent: {pageX: 200}});
  fireEvent(zone, 'responderRelease', {nativeEvent: {pageX: 200 + way}});
  await pass();
}

// After rewards, the first unviewed group is deals and then travel. The report follows the end of
// a group: after 12 seconds of deals only rewards has been sent.
test('the opened category plays, then the others in their order, each for its time; then the screen closes', async () => {
  const onPress = jest.fn();
  await showAs('prepaid', <AppletWidget_Stories onPress={onPress} />);
  expect(onPress).toHaveBeenCalledWith('addApplet');

  await play(/^Your rewards/);
  await pass(5500);
  expect(screen.getByText('Top deals')).toBeVisible();
  await pass(12_000);
  expect(reported()).toEqual(['rewards']);
  await pass(1500);
  expect(screen.getByText('Going abroad')).toBeVisible();
  await pass(6000);

  expect(isPlaying()).toBe(false);
  expect(sandbox.calls('stories/view').map(call => call.status)).toEqual([200, 200, 200]);
  expect(reported()).toEqual(['rewards', 'deals', 'travel']);
});

// Deals is left twice but reported once, since its mark is already set the second time. Rewards is
// closed while playing, so it stays new and moves to the front.
test('swipes go round and mark what they leave, closing marks nothing, and seen tiles move behind', async () => {
  await showAs('prepaid', <AppletWidget_Stories />);
  await play(/^Top deals/);
  await swipe(60);
  expect(screen.getByText('Going abroad')).toBeVisible();
  await swipe(-60);
  await swipe(-60);
  expect(screen.getByText('Your rewards')).toBeVisible();
  await press('Close');

  expect(reported()).toEqual(['deals', 'travel']);
  expect(tiles()).toEqual(['Your rewards, new', 'Top deals, seen', 'Going abroad, seen']);

  await play(/^Going abroad/);
  await press('Next story');
  await pass();
  expect(screen.getByText('Your rewards')).toBeVisible();
});

// The tile still reads "new", because the service's `viewed` only suppresses the report and does
// not set the local mark. The category with an empty list gets no tile.
test('a category that the service knows as seen is not reported again', async () => {
  sandbox.fail('stories', {body: {empty: [], old: [{title: 'Old news', viewed: true}]}});
  await showAs('prepaid', <AppletWidget_Stories />);
  expect(tiles()).toEqual(['Old news, new']);

  await play(/^Old news/);
  await press('Next story');
  await pass();
  expect([isPlaying(), reported()]).toEqual([false, []]);
});

// The fault is set after the app has opened, so it meets the request of the widget shown next. The
// delay of 1000 ms leaves time to see the cover before the answer comes.
test.each([{status: 500}, {body: {}}, {reply: 'empty'}] as const)('the answer %j ends the loading', async fault => {
  const onPress = jest.fn();
  await openAs('prepaid');
  sandbox.fail('stories', {...fault, delay: 1000});
  await show(<AppletWidget_Stories onPress={onPress} />);
  expect(screen.getByRole('progressbar', {name: 'Loading stories'})).toBeVisible();

  await pass(1200);
  expect(screen.queryByRole('progressbar', {name: 'Loading stories'})).toBeNull();
  expect(onPress).not.toHaveBeenCalled();
});
