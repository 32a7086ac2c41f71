/*
 * Checks the box, shadows and gradients that `surfaceLookOf` gives for raised, sunk, preset and
 * button surfaces. The two flags after the props are the pressed state and dark mode, in that
 * order.
 */
import {surfaceLookOf} from './surfaceLook';

test('a raised surface is lit from the top left and casts its shadow down to the right', () => {
  const {box, innerShadows} = surfaceLookOf({}, false, false);
  expect(box.boxShadow).toMatchObject([
    {color: '#ffffffcb', offsetX: -1, offsetY: -1},
    {color: 'rgba(0, 0, 0, 0.2)', offsetX: 1, offsetY: 1},
  ]);
  expect(innerShadows).toBeUndefined();
});

// Inset and pressed cancel each other, so the last case is raised again. `isSunk` stands for two
// checks: inner shadows are present and the outer ones are absent.
test.each([
  [false, true, '#CDD0D3', true],
  [true, false, '#CDD0D3', true],
  [true, true, 'rgba(214, 217, 220, 1)', false],
])('inset %s and pressed %s', (inset, pressed, ground, isSunk) => {
  const {box, innerShadows} = surfaceLookOf({inset}, pressed, false);
  expect([box.backgroundColor, !!innerShadows, !box.boxShadow]).toEqual([ground, isSunk, isSunk]);
});

test('a preset replaces the caller’s border and shadows, and switching shadows off beats both', () => {
  const props = {theme: 'cardStyle', borderColor: 'teal', shadowColor: 'teal'} as const;
  // Searching the serialised look covers the border and the shadows in one check.
  expect(JSON.stringify(surfaceLookOf(props, false, true))).not.toContain('teal');
  expect(surfaceLookOf({...props, shadowDisabled: true}, false, true).box).toMatchObject({
    borderWidth: 0,
    boxShadow: undefined,
  });
});

test('the button look trades its shadow for the inset gradient while it is pressed', () => {
  const button = {colorTheme: 'button', baseTheme: 'gradientStyleBody'} as const;
  // The button look casts a single shadow, where the usual raised look has two.
  expect(surfaceLookOf(button, false, false).box.boxShadow).toHaveLength(1);
  // The radius of 25 is the default 24 plus the border of 1.
  expect(surfaceLookOf(button, true, false)).toMatchObject({
    box: {boxShadow: undefined, borderRadius: 25},
    topGradient: ['#D9DBDC', '#E7EAEA', '#F4F5F6'],
  });
});
