/*
 * Checks the accordion, shortened list, progress bar, tabs and card stack through what is shown
 * and pressed. Test contents begin with `body`, so one helper can read the visible ones in order.
 * Timers are fake, and `wait` moves them past the animations.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {wait} from '@test/clock';
import {Text} from '@/platform/text';
import {ZolvaAccordion} from './ZolvaAccordion';
import {ZolvaCarouselCard, type CarouselCardProps} from './ZolvaCarouselCard';
import {ZolvaProgress} from './ZolvaProgress';
import {ZolvaShowMore} from './ZolvaShowMore';
import {ZolvaTabs} from './ZolvaTabs';

const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, {name}));
const bodies = () => screen.queryAllByText(/^body/).map(text => text.props.children);

beforeEach(() => jest.useFakeTimers());

// A starts open and B is pressed, so `single` leaves B and `multiple` leaves both. The rebuilt
// items are new objects that still mark A as active; the user's choice has to outlast them.
test.each([
  ['single', true, ['body B']],
  ['single', false, ['body B']],
  ['multiple', true, ['body A', 'body B']],
] as const)('an accordion in %s mode (soft: %s) keeps %j open when its list is rebuilt', (mode, neumorphic, open) => {
  const accordion = () => (
    <ZolvaAccordion
      mode={mode}
      neumorphic={neumorphic}
      items={['A', 'B'].map(title => ({title, active: title === 'A', children: <Text>{`body ${title}`}</Text>}))}
    />
  );
  render(accordion());
  press('button', 'B');
  screen.rerender(accordion());
  expect(bodies()).toEqual(open);
});

test('a shortened list shows new entries at once', () => {
  const list = (names: string[]) => (
    <ZolvaShowMore maxLength={2}>
      {names.map(name => (
        <Text key={name}>{`body ${name}`}</Text>
      ))}
    </ZolvaShowMore>
  );
  render(list(['A']));
  // The list outgrows its limit of 2 after mounting: B has to appear without a press, while C
  // waits for the button.
  screen.rerender(list(['A', 'B', 'C']));
  expect(bodies()).toEqual(['body A', 'body B']);
  press('button', 'Show more');
  wait(250);
  expect(bodies()).toHaveLength(3);
});

// Values out of range are held at the nearest end, and `NaN` counts as zero, so the width is a
// valid percentage.
test.each([
  [130, '100%'],
  [-5, '0%'],
  [NaN, '0%'],
] as const)('a bar at %d fills %s of its track', (percentage, width) => {
  render(<ZolvaProgress testID="bar" percentage={percentage} />);
  expect(screen.getByTestId('bar-progressBar')).toHaveStyle({width});
});

test('the highlight lies under the chosen one of many tabs', () => {
  const onPress = jest.fn();
  render(
    <ZolvaTabs testID="tabs" width={296} tabItems={['A', 'B', 'C', 'D'].map(title => ({title}))} onPress={onPress} />,
  );
  press('tab', 'D');
  wait(150);
  expect(onPress).toHaveBeenCalledWith(3);
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent('D');

  render(
    <ZolvaTabs testID="tabs" width={296} activeIndex={3} tabItems={['A', 'B', 'C', 'D'].map(title => ({title}))} />,
  );
  // No real layout happens in a test, so the highlight's measured width is sent by hand.
  fireEvent(screen.getByTestId('tabs-highlight'), 'layout', {nativeEvent: {layout: {width: 78}}});
  // The expected shift is three steps of 96, or 288; the reported 78 plays no part in that sum.
  expect(screen.getByTestId('tabs-highlight')).toHaveStyle({transform: [{translateX: 3 * (80 + 16)}]});
});

test('a stack of cards loops, and survives the closing of its front card', () => {
  const Card = ({item}: CarouselCardProps<string>) => <Text>{`body ${item}`}</Text>;
  const stack = (data: string[]) => (
    <ZolvaCarouselCard autoPlay autoPlayReverse data={data}>
      <Card />
    </ZolvaCarouselCard>
  );
  render(stack(['A', 'B', 'C']));
  // Played in reverse, the stack goes from A round to the last card, C.
  wait(2000);
  expect(bodies()).toEqual(['body C']);
  // The card in front is missing from the new data, so the stack has to fall back to one that
  // exists.
  screen.rerender(stack(['A']));
  expect(bodies()).toEqual(['body A']);
});
