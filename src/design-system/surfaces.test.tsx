/*
 * Renders the button, card, screen link, alert, avatar, chip and pulsing icon and checks what they
 * report and when. Time is faked, so delays are checked to the millisecond: a test taps, moves the
 * clock with `wait` and then reads the calls of the shared `onPress`. Navigation is mocked, so a
 * link is judged by the arguments it passes to `navigateByName`.
 */
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {coachMarksDefaultList} from '@/core/defaults/coachMarks';
import {navigateByName} from '@/core/navigation/navigationRef';
import {appStorage} from '@/core/storage/appStorage';
import {imageAssets} from '@/design-tokens/images';
import {coachMarksCanShow} from './CoachMarks';
import {ThemeContext} from './theme';
import {RAVEN} from './theme/colors';
import {ZolvaAlert} from './ZolvaAlert';
import {ZolvaAnimatedToScreen} from './ZolvaAnimatedToScreen';
import {ZolvaAvatar} from './ZolvaAvatar';
import {ZolvaBadge} from './ZolvaBadge';
import {ZolvaButton} from './ZolvaButton';
import {ZolvaCard, type ZolvaCardProps} from './ZolvaCard';
import {ZolvaIcon} from './ZolvaIcon';

jest.mock('@/core/navigation/navigationRef');
jest.useFakeTimers();

/**
 * The async form also lets promises settle between timers, and `act` applies the state changes
 * that follow.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const tap = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, {name}));
const onPress = jest.fn();
/**
 * Joins the arguments of all calls into one list. A call without arguments leaves no trace in it,
 * so tests of such calls look at `mock.calls` instead.
 */
const events = () => onPress.mock.calls.flat();

// `onPress` and the mocked navigation are shared by all tests, so their calls must be forgotten
// between them.
beforeEach(() => jest.clearAllMocks());

describe('the button', () => {
  test('reports each tap once, 250 ms later, also while it loads and after it has gone', async () => {
    render(<ZolvaButton text="Buy" showLoader onPress={onPress} />);
    tap('Buy');
    await wait(100);
    tap('Buy');
    screen.unmount();
    // Brings the clock to 249 ms after the first tap. The next 101 ms take it to 350, when the
    // second tap, made at 100, is due as well.
    await wait(149);
    expect(onPress).not.toHaveBeenCalled();
    await wait(101);
    expect(onPress.mock.calls).toEqual([[], []]);
  });

  test.each([{disabled: true}, {pressable: false}, {disabled: true, neumorphic: true}])(
    'ignores taps with %j',
    async props => {
      render(<ZolvaButton text="Buy" onPress={onPress} {...props} />);
      await userEvent.press(screen.getByText('Buy'));
      // Four times the usual delay, so that a late report would be caught too.
      await wait(1000);
      expect(onPress).not.toHaveBeenCalled();
    },
  );
});

describe('the card', () => {
  test('reports "hitState" at once and the part 250 ms later', async () => {
    render(<ZolvaCard title="Data" onPress={onPress} />);
    tap('Data');
    // One millisecond short of the delay: only the immediate report may be there. The longer wait
    // afterwards also shows that the part is reported just once.
    await wait(249);
    expect(events()).toEqual(['hitState']);
    await wait(1000);
    expect(events()).toEqual(['hitState', 'card']);
  });

  test('takes a slow tap for a tap unless long presses are asked for', async () => {
    render(<ZolvaCard title="Data" onPress={onPress} />);
    // Held for 900 ms, yet without `longPressEnbaled` the card must report it as an ordinary tap.
    await userEvent.longPress(screen.getByText('Data'), {duration: 900});
    await wait(250);
    expect(events()).toEqual(['hitState', 'card']);
  });

  test('reports a long press and its early end', async () => {
    render(<ZolvaCard title="Data" longPressEnbaled onPress={onPress} />);
    // `fireEvent` runs only the named handler, so no press follows and "card" is absent from the
    // list. The long press and its end each bring a "hitState" of their own.
    fireEvent(screen.getByText('Data'), 'longPress');
    await wait(100);
    fireEvent(screen.getByText('Data'), 'pressOut');
    await wait(1000);
    expect(events()).toEqual(['hitState', 'onLongPress', 'hitState', 'onPressOut']);
  });

  test('in error answers only by its buttons, without "hitState"', async () => {
    render(<ZolvaCard title="Data" showError onPress={onPress} />);
    // This tap on the message must add nothing to the list below; the single "error" comes from
    // the Refresh button. The card itself is then no button either, hence the count of 1.
    await userEvent.press(screen.getByText('Error, please try again.'));
    tap('Refresh');
    await wait(250);
    expect(events()).toEqual(['error']);
    expect(screen.getAllByRole('button')).toHaveLength(1);
  });

  test('draws what it can of a broken record', () => {
    // Typed `unknown` and cast below, because the compiler would refuse these values.
    // "constructor" is a name that every plain object inherits, so a careless lookup of the icon
    // would find a function. Bare words must end up inside a text element, as React Native cannot
    // draw a string directly in a view.
    const record: unknown = {
      title: {en: 'Data'},
      subTitle: 'Still here',
      children: 'Bare words',
      icon: 'constructor',
      imgBg: 7,
      theme: 3,
      opacity: '5',
      customBgColor: '#zz',
      gradientBgLocations: 'top',
      gradientBgStart: null,
      minHeight: 'tall',
      onPress: 'open',
    };
    render(<ZolvaCard {...(record as ZolvaCardProps)} />);
    expect(screen.getByText('Still here')).toBeVisible();
    expect(screen.getByText('Bare words')).toBeVisible();
  });
});

describe('the link to a screen', () => {
  const navParams = {url: 'page'};

  // The rows fix three forms of the call: a stack gets the screen and its params nested, the web
  // view gets the params bare, and the stories screen gets them wrapped in `params`.
  test.each([
    [{navStack: 'BuyStack', navScreen: 'BuyScreen'}, ['BuyStack', {screen: 'BuyScreen', params: navParams}]],
    [{navStack: '', navScreen: 'WebviewScreen'}, ['WebviewScreen', navParams]],
    [{navScreen: 'StoriesScreen'}, ['StoriesScreen', {params: navParams}]],
  ])('%j opens on a tap that a card inside it takes', async (target, expected) => {
    render(
      <ZolvaAnimatedToScreen {...target} navParams={navParams}>
        <ZolvaCard title="Data" onPress={onPress} />
      </ZolvaAnimatedToScreen>,
    );
    await userEvent.press(screen.getByText('Data'));
    await wait(250);
    expect(jest.mocked(navigateByName).mock.calls).toEqual([expected]);
    // The card keeps its own reports; the link around it does not swallow the tap.
    expect(events()).toEqual(['hitState', 'card']);
  });

  test('that cannot be tapped still opens once when its owner says so', async () => {
    const link = (navigateCustomEvent: boolean) => (
      <ZolvaAnimatedToScreen navScreen="StoriesScreen" canNavigate={false} navigateCustomEvent={navigateCustomEvent}>
        <ZolvaCard title="Data" />
      </ZolvaAnimatedToScreen>
    );
    render(link(false));
    await userEvent.press(screen.getByText('Data'));
    await wait(250);
    expect(navigateByName).not.toHaveBeenCalled();
    // The flag going from false to true opens the screen. Rendering again with the flag still true
    // must not open it a second time.
    screen.rerender(link(true));
    screen.rerender(link(true));
    expect(navigateByName).toHaveBeenCalledTimes(1);
  });
});

describe('the alert', () => {
  test('hides itself when it is closed, and says so', async () => {
    render(<ZolvaAlert title="Offer" theme="opaque" composition="left" onPress={onPress} />);
    tap('Close');
    await wait(250);
    expect(screen.toJSON()).toBeNull();
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test.each([{body: 'Words'}, {title: 'Words', neumorphic: false}])('keeps %j black on yellow in the dark', props => {
    render(
      <ThemeContext value>
        <ZolvaAlert {...props} />
      </ThemeContext>,
    );
    expect(screen.getByText('Words')).toHaveStyle({color: RAVEN});
  });
});

test('an avatar falls back to the default picture only for the source that failed', () => {
  // Looked up anew at each use, since the element found before a render holds the old props.
  const picture = () => screen.UNSAFE_getAllByProps({testID: 'me-image'})[0]!;
  render(<ZolvaAvatar testID="me" source="https://pictures.example/gone.png" />);
  // No picture is loaded in a test, so the failure is reported by hand. The new source below must
  // then be tried, not replaced by the default because an earlier one failed.
  act(() => picture().props.onError());
  expect(picture().props.source).toBe(imageAssets.defaultAvatar);
  screen.rerender(<ZolvaAvatar testID="me" source="content://contacts/7" />);
  expect(picture().props.source).toEqual({uri: 'content://contacts/7'});
});

test('a chip answers at once and ignores a second tap while it is sunk', async () => {
  render(<ZolvaBadge mode="chip" value="Daily" onPress={onPress} />);
  tap('Daily', 'checkbox');
  tap('Daily', 'checkbox');
  // No `wait` comes before this check: unlike the button, the chip reports without delay. After
  // 350 ms it takes taps again.
  expect(onPress).toHaveBeenCalledTimes(1);
  await wait(350);
  tap('Daily', 'checkbox');
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a hint shows once, leaves by itself, and its view is saved', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  const icon = <ZolvaIcon icon="User" pulse pulseDisplayOnlyOnceId="homeAvatarPulse" />;
  // Finds the pulse even when it is hidden from accessibility, which an ordinary query would skip.
  const pulse = () => screen.queryByTestId('coach-mark-pulse', {includeHiddenElements: true});
  render(icon);
  await wait(3499);
  // Still there at 3499 ms and gone at 3500.
  expect(pulse()).not.toBeNull();
  await wait(1);
  expect(pulse()).toBeNull();

  // A second, fresh icon with the same id: the view is remembered outside the component.
  render(icon);
  expect(pulse()).toBeNull();
  expect(coachMarksCanShow('unknownHint')).toBe(false);
  // `slice(0, 0)` gives an empty list of the right type, so the hint found below cannot stem from
  // this argument.
  const saved = await appStorage({key: 'COACHMARKS', type: 'getItem', value: coachMarksDefaultList.slice(0, 0)});
  expect(saved.filter(hint => hint.viewedCount > 0)).toEqual([{id: 'homeAvatarPulse', viewedCount: 1}]);
});
