import {tinted} from './tint';

const layer = (nm: string, k: number[], opacity = 100) => ({
  ty: 4,
  nm,
  shapes: [{ty: 'gr', it: [{ty: 'fl', c: {a: 0, k}, o: {a: 0, k: opacity}}]}],
});

test('only the named layer takes the colour, and the original stays as it was', () => {
  const black = [0, 0, 0, 1];
  const animation = {layers: [layer('hand', black), layer('dot', black)]};
  expect(tinted(animation, {hand: 'rgba(255, 0, 255, 0.2)'})).toEqual({
    layers: [layer('hand', [1, 0, 1, 1], 20), layer('dot', black)],
  });
  expect(animation.layers[0]).toEqual(layer('hand', black));
});
