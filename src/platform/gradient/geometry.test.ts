import {gradientLine} from './geometry';

test.each([
  [180, [0.5, 0, 0.5, 1]],
  [90, [0, 0.5, 1, 0.5]],
  // In a wide box the line keeps its slant and overshoots the short side.
  [135, [0.125, -0.25, 0.875, 1.25]],
])('the line of %i degrees in a box twice as wide as high', (angle, expected) => {
  const {start, end} = gradientLine(angle, {width: 200, height: 100});
  expect([start.x, start.y, end.x, end.y]).toEqual(expected.map(value => expect.closeTo(value)));
});
