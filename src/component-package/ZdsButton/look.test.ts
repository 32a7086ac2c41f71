import {stops} from '../foundation/tokens';
import {buttonLook} from './look';

const {gold, black, lightGrey} = stops;
const own = ['#111', '#222'];

test.each([
  ['light', 'default', false, own, black, black],
  ['light', 'default', true, black, own, own],
  ['light', 'small', false, black, gold, black],
  ['light', 'small', true, gold, black, gold],
  ['dark', 'default', false, own, lightGrey, lightGrey],
  ['dark', 'default', true, lightGrey, own, own],
  ['dark', 'small', false, lightGrey, gold, lightGrey],
  ['dark', 'small', true, gold, lightGrey, gold],
] as const)('%s, %s, inverted %p: primary, primary pressed, secondary pressed', (mode, size, inverted, ...fills) => {
  const props = {
    size,
    toggleInvertedColoring: inverted,
    customPrimaryLightBgGradient: own,
    customPrimaryDarkBgGradient: own,
  };
  const fill = (variant: 'primary' | 'secondary', pressed: boolean) =>
    buttonLook({...props, variant}, mode, pressed).fill;
  expect([fill('primary', false), fill('primary', true), fill('secondary', true)]).toEqual(fills);
});
