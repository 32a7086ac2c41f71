import {firstError, type ZdsValidationRule} from './validation';

const code: ZdsValidationRule[] = [{type: 'minLength', length: 3}, {type: 'numberOnly'}];
const startsWithZero: ZdsValidationRule[] = [{type: 'regex', pattern: /^0/g}];

test.each<[ZdsValidationRule[], string, string | undefined]>([
  [[{type: 'required'}], '   ', 'This field is required'],
  [[{type: 'required', message: 'Enter a limit'}], '', 'Enter a limit'],
  [[{type: 'email'}], 'a@b', 'Invalid email format'],
  [[{type: 'maxLength', length: 2}], '123', 'Maximum 2 characters'],
  [code, 'ab', 'Minimum 3 characters'],
  [code, 'abc', 'Numbers only'],
  [code, '123', undefined],
  [startsWithZero, '083', undefined],
  [startsWithZero, '084', undefined],
  [startsWithZero, '83', 'Invalid format'],
])('%j says of "%s": %s', (rules, value, message) => expect(firstError(rules, value)).toBe(message));
