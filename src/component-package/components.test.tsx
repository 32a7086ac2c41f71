/*
 * Exercises the components as a user would, through roles, labels and visible text, and checks
 * what they show and what they report to their owners. Each test draws inside a provider, and fake
 * timers let it step past flashes and slides without real waiting. Where no role or text leads to
 * an element, the tests look it up by component type.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {wait} from '@test/clock';
import {Image} from 'expo-image';
import {useState, type ComponentType, type ReactElement} from 'react';
import {Modal} from 'react-native';
import {Circle} from 'react-native-svg';
import * as Zds from '.';
import type {ChoiceListProps} from './foundation/selection';
import {colour} from './foundation/tokens';
import {ZdsDonut} from './ZdsDonut';
import type {ZdsContextValue} from './ZdsProvider';

/**
 * The provider is the wrapper rather than part of the element, so screen.rerender keeps it and the
 * component under test holds on to its state.
 */
const draw = (ui: ReactElement, context: ZdsContextValue = {}) =>
  render(ui, {wrapper: ({children}) => <Zds.ZdsProvider context={context}>{children}</Zds.ZdsProvider>});
/**
 * Fires only the press event, without pressIn or pressOut. getByRole throws unless exactly one
 * element matches, so this also checks the spoken name.
 */
const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, {name}));

beforeEach(() => jest.useFakeTimers());
// Puts the real clock back so that fake time does not leak out of a test.
afterEach(() => jest.useRealTimers());

describe('the balance card', () => {
  test('reports, then calls its handler at once, and flashes for the hit time', () => {
    const calls: string[] = [];
    draw(
      <Zds.ZdsDashboardBalanceCard
        testId="data"
        heading="Data"
        amount="2 GB"
        indicator="Low"
        onPress={() => calls.push('open')}
        onButtonPress={() => calls.push('buy')}
      />,
      {onTestIdInteraction: id => calls.push(id)},
    );
    // The spoken name joins heading, amount and indicator with commas.
    press('button', 'Data, 2 GB, Low');
    // Checked before any waiting, so a handler held back until the flash ends would fail here. The
    // id comes first because Touchable reports before it calls the handler.
    expect(calls).toEqual(['data-card', 'open']);
    // The press alone starts the flash, which turns the text pearl; after the wait of 70 it is
    // back to raven.
    expect(screen.getByText('2 GB')).toHaveStyle({color: colour.pearl});
    wait(70);
    expect(screen.getByText('2 GB')).toHaveStyle({color: colour.raven});

    press('button', 'Buy, Data');
    // Only 'buy' is added: pressing the inner button must not open the card as well.
    expect(calls).toEqual(['data-card', 'open', 'buy']);
  });

  // The empty context stands for light mode. A background for dark mode alone must leave the
  // normal raven ink, while one for light mode switches the text to pearl.
  test.each([
    [{customBackgroundDark: ['#111', '#222']}, colour.raven],
    [{customBackgroundLight: ['#111', '#222']}, colour.pearl],
  ])('with %j is readable in light mode', (background, color) => {
    draw(<Zds.ZdsDashboardBalanceCard amount="2 GB" {...background} />);
    expect(screen.getByText('2 GB')).toHaveStyle({color});
  });
});

test('a drawer stays until it has slid away, and opening it meanwhile keeps it', () => {
  const drawer = (open: boolean) => (
    <Zds.ZdsDrawer open={open} modalMode={false}>
      <Zds.ZdsText>Referrals</Zds.ZdsText>
    </Zds.ZdsDrawer>
  );
  draw(drawer(true));
  screen.rerender(drawer(false));
  // No time has passed since closing, so the content must still be mounted for the slide.
  expect(screen.getByText('Referrals')).toBeTruthy();
  screen.rerender(drawer(true));
  // Long enough for a removal left over from the first close to strike, which would take away the
  // reopened drawer.
  wait(1000);
  expect(screen.getByText('Referrals')).toBeTruthy();
  screen.rerender(drawer(false));
  wait(1000);
  expect(screen.queryByText('Referrals')).toBeNull();
});

test('the back key asks a modal drawer to close', () => {
  const onClose = jest.fn();
  draw(<Zds.ZdsDrawer open onClose={onClose} />);
  // On Android the back key reaches a Modal as onRequestClose, which this event triggers.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the big input takes its own masked text back and complains only when it is left', () => {
  // A real owner with state, so the value makes the full round trip from the input to the owner
  // and back.
  function Limit() {
    const [limit, setLimit] = useState('');
    const validations = [{type: 'maxLength', length: 4}] as const;
    return (
      <Zds.ZdsBigInput
        helperText="Limit"
        value={limit}
        onChangeText={setLimit}
        validations={validations}
        validateOn="blur"
      />
    );
  }
  draw(<Limit />);
  const field = screen.getByLabelText('Limit');
  // The blank is misplaced, as after typing a digit at the end of '1 250'. The digits 12500 are
  // grouped anew as '12 500', and being five they exceed the limit of 4.
  fireEvent.changeText(field, '1 2500');
  expect(field).toHaveDisplayValue('12 500');
  expect(screen.queryByText('Maximum 4 characters')).toBeNull();
  fireEvent(field, 'blur');
  expect(screen.getByText('Maximum 4 characters')).toBeVisible();
});

test('clearing the search bar tells its owner', () => {
  const onChange = jest.fn();
  draw(<Zds.ZdsSearchBar accessibilityLabel="Country" onChangeRawText={onChange} />);
  fireEvent.changeText(screen.getByLabelText('Country'), 'South S');
  press('button', 'Clear search');
  // Clearing must arrive as an ordinary change to an empty text. No value is passed in, so the
  // field also has to empty itself.
  expect(onChange.mock.calls).toEqual([['South S'], ['']]);
  expect(screen.getByLabelText('Country')).toHaveDisplayValue('');
});

test.each([
  ['radio', Zds.ZdsRadio],
  ['checkbox', Zds.ZdsCheckbox],
])('a %s flips on a completed press, not when a scroll takes the touch', (role, Control) => {
  const onChange = jest.fn();
  draw(<Control title="Weekly" onValueChange={onChange} />);
  // A scroll that takes over the touch ends it with pressOut and no press. The single onChange
  // call expected below shows that these two events report nothing.
  fireEvent(screen.getByRole(role), 'pressIn');
  fireEvent(screen.getByRole(role), 'pressOut');
  expect(screen.getByRole(role)).not.toBeChecked();
  press(role, 'Weekly');
  expect(screen.getByRole(role)).toBeChecked();
  expect(onChange.mock.calls).toEqual([[true]]);
});

type Person = {id: string; title: string; primaryText: string};

test.each<[string, ComponentType<ChoiceListProps<Person>>]>([
  ['selector', Zds.ZdsSelector],
  ['contact list', Zds.ZdsContactList],
])('the %s keeps what was selected beforehand', (_name, List) => {
  // Title and primaryText hold the same name, so one set of items suits both lists.
  const items = ['Ayanda', 'Bongi', 'Chris'].map(id => ({id, title: id, primaryText: id}));
  const onChange = jest.fn();
  draw(<List items={items} showCheckbox selectedIds={['Chris']} onValueChange={onChange} />);
  fireEvent.press(screen.getByText('Ayanda'));
  // Pressing Ayanda makes the ids Chris, Ayanda, but the owner gets the items in list order.
  // Starting from an empty selection would lose Chris.
  expect(onChange).toHaveBeenCalledWith([items[0], items[2]]);
});

// Each list holds the open ids after pressing Daily, Weekly and Weekly again; the ids are
// positions as strings. A single-open accordion swaps '0' for '1' and then closes it.
test.each([
  [false, [['0'], ['1'], []]],
  [true, [['0'], ['0', '1'], ['0']]],
])('accordion sections with allowMultiple %p', (allowMultiple, lists) => {
  const onChange = jest.fn();
  const items = ['Daily', 'Weekly'].map(title => ({title, content: null}));
  draw(<Zds.ZdsAccordion items={items} allowMultiple={allowMultiple} onOpenIdsChange={onChange} />);
  for (const title of ['Daily', 'Weekly', 'Weekly']) press('button', title);
  expect(onChange.mock.calls.map(([ids]) => ids)).toEqual(lists);
});

test('an avatar tries again with a new picture', () => {
  draw(<Zds.ZdsAvatar src="https://pictures.test/old.png" />);
  // A failed load removes the image. The failure must not outlive its src, or the new picture
  // would never be tried.
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(screen.UNSAFE_queryByType(Image)).toBeNull();
  screen.rerender(<Zds.ZdsAvatar src="https://pictures.test/new.png" />);
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({uri: 'https://pictures.test/new.png'});
});

test.each([
  [25, 100, 0.25],
  [150, 100, 1],
  [-5, 100, 0],
  [NaN, 100, 0],
  [5, 0, 0],
])('a ring of %p out of %p is filled to %p', (value, total, share) => {
  draw(<ZdsDonut value={value} total={total} />);
  // The second circle's dash pattern is arc then gap, so arc / (arc + gap) gives the share
  // whatever the radius. The fallback of 0 and 1 reads a missing arc as an empty ring.
  const [arc, gap] = screen.UNSAFE_getAllByType(Circle)[1]?.props.strokeDasharray ?? [0, 1];
  expect(arc / (arc + gap)).toBeCloseTo(share);
});
