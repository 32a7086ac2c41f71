import {isVersionBelow} from './updateChecks';

test.each([
  ['1.10.0', '1.9.9', false],
  ['2.0', '2.0.1', true],
  ['2.0.0', '2', false],
  ['3.1.0', '3.1.x', false],
  ['1.9.9', '2.0.0', true],
  ['1.0.0', '', false],
])('%s is below %s: %s', (installed, required, isBelow) => expect(isVersionBelow(installed, required)).toBe(isBelow));
