/*
 * Checks that display, pager, strip and caller agree on one index, through scrolling, filtering
 * and changed prices. `slider` renders the component, `glideTo` imitates a scroll and
 * `expectAllOn` compares all four places at once. The last table tests the rules for primary bars
 * and ribbons directly.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ZolvaRecharge, type SliderBundle} from '.';
import {hasRibbon, isPrimary} from './bundles';

/**
 * Prices follow the value: the bundle with value 2 costs R29, which tells the bundles apart in the
 * checks.
 */
const bundles = [1, 2, 3, 4].map(value => ({id: `b${value}`, value, type: 'GB', displayName1: `R${value}9`}));
const onSliderChange = jest.fn();
const slider = (items: SliderBundle[], activeIndex?: number) => (
  <ZolvaRecharge
    testID="slider"
    showBottomPagination
    sliderItems={items}
    activeIndex={activeIndex}
    onSliderChange={onSliderChange}
  />
);
/**
 * The strip is taken to advance 35 per bar, so index 3 means an offset of 105.
 */
const glideTo = (index: number) =>
  fireEvent.scroll(screen.getByTestId('slider-strip'), {nativeEvent: {contentOffset: {x: index * 35, y: 0}}});

function expectAllOn(index: number, price: string, pager: string) {
  expect(screen.getByTestId('slider-sliderViewValue')).toHaveTextContent(price);
  expect(screen.getByText(pager)).toBeOnTheScreen();
  expect(screen.getByRole('slider')).toHaveAccessibilityValue({now: index});
  expect(onSliderChange).toHaveBeenLastCalledWith(index);
}

// The mock is shared by all tests; without clearing, a call from an earlier one could satisfy
// `toHaveBeenLastCalledWith`.
beforeEach(() => {
  jest.useFakeTimers();
  onSliderChange.mockClear();
});

// A copy with equal contents keeps index 3. A filtered list, or one with new prices, counts as
// another list and starts again at 0.
test('the caller knows the bundle on display while the strip glides, and after a filter', () => {
  render(slider(bundles));
  glideTo(3);
  expectAllOn(3, 'R49', '4 OF 4');
  screen.rerender(slider([...bundles]));
  expectAllOn(3, 'R49', '4 OF 4');
  screen.rerender(slider(bundles.slice(1, 3)));
  expectAllOn(0, 'R29', '1 OF 2');
  glideTo(1);
  screen.rerender(slider(bundles.slice(1, 3).map(bundle => ({...bundle, displayName1: `R${bundle.value}00`}))));
  expectAllOn(0, 'R200', '1 OF 2');
});

// Index 3 does not exist in a list of two, so the last index, 1, is shown and reported.
test('a caller whose index lies beyond a shorter list is put right', () => {
  render(slider(bundles, 3));
  screen.rerender(slider(bundles.slice(0, 2), 3));
  expectAllOn(1, 'R29', '2 OF 2');
});

test('an airtime bundle shows its description once', () => {
  render(slider([{catalogueType: 'Airtime', displayName1: 'R10', text: 'Never expires'}]));
  expect(screen.getAllByText('Never expires')).toHaveLength(1);
});

// A bundle without an origin counts as primary, as the Fitmine row shows. A tribeo origin is not
// primary but may still carry a ribbon.
test.each([
  [{bundleOrigin: 'Roaming', bundleType: 'Deal'}, false, false],
  [{bundleOrigin: 'tribeo', bundleType: 'Deal'}, false, true],
  [{bundleIcon: 'Fitmine'}, true, true],
  [{bundleOrigin: 'personal'}, true, false],
])('%j: primary %s, ribbon %s', (bundle, primary, ribbon) =>
  expect([isPrimary(bundle), hasRibbon(bundle)]).toEqual([primary, ribbon]),
);
