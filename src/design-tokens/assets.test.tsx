/*
 * Checks the lookups that turn a name into an image or icon, how two icons pass on their colours
 * and opacity, and the layer names of the hint animations.
 */
import {render, screen} from '@testing-library/react-native';
import {Path} from 'react-native-svg';
import {animationAssets} from './animations';
import {findZdsIcon, zdsIcons} from './icons/zdsIcons';
import {findZolvaIcon, zolvaIcons} from './icons/zolvaIcons';
import {findImage, imageAssets} from './images';

// Plain objects inherit `constructor` and `__proto__`, so a bare index lookup would return
// something for them.
test.each(['constructor', '__proto__', '', 'myProducts', null, 7])('the name %p from a server finds nothing', name => {
  expect([findImage(name), findZolvaIcon(name), findZdsIcon(name)]).toEqual([undefined, undefined, undefined]);
});

// One finder ignores capitals, the other two want the exact name.
test('only the packaged icons are found in any capitalisation', () => {
  expect(findZdsIcon('billSoFar')).toBe(zdsIcons.billsofar);
  expect([findZolvaIcon('BillSoFar'), findZolvaIcon('billSoFar')]).toEqual([zolvaIcons.BillSoFar, undefined]);
  expect([findImage('Router'), findImage('router')]).toEqual([imageAssets.Router, undefined]);
});

test('the featured tab takes two colours, and without an accent its bolt stays a hole', () => {
  // A function, because the paths must be read again after the rerender.
  const fills = () => screen.UNSAFE_getAllByType(Path).map(path => path.props.fill);
  render(<zdsIcons.recharge color="black" accentColor="yellow" />);
  expect(fills()).toEqual(['black', 'yellow']);
  screen.rerender(<zdsIcons.recharge color="black" />);
  expect(fills()).toEqual(['black']);
});

test('a faint icon is made faint once', () => {
  render(<zolvaIcons.Tick opacity={0.45} />);
  // Opacity set on two nested elements would multiply: 0.45 twice leaves about 0.2.
  expect(JSON.stringify(screen.toJSON()).match(/"opacity":0\.45/g)).toHaveLength(1);
});

// Renaming a layer breaks the recolouring without any type error.
test('the hints have the layers that the coach marks recolour', () => {
  expect(animationAssets.pulse().layers.map(layer => layer.nm)).toEqual(
    [1, 2, 3, 4, 5, 6, 7, 8].map(number => `Shape Layer ${number}`),
  );
  expect(animationAssets.swipeGesture().layers.map(layer => layer.nm)).toEqual(['hand']);
});
