/*
 * Runs a table of cases through withoutSecrets and compares each result by deep equality, so a
 * secret left in fails a row just as a harmless member or text that got lost does.
 */
import {withoutSecrets} from './withoutSecrets';

// The last row guards against overreach: its text splits at "?" and "&", but no piece holds a "=",
// so none is taken for a field.
test.each([
  ['members at any depth', {rows: [{token: 't', name: 'n'}]}, {rows: [{name: 'n'}]}],
  ['the number of an identity document', {idNumber: '9001015009087', idType: 'RSAID'}, {idType: 'RSAID'}],
  ['headers in any case', {AUTHORIZATION: 'a', 'X-API-KEY': 'k', 'x-id-token': 't', Accept: '*'}, {Accept: '*'}],
  ['a body held as JSON text', {data: '{"password":"24680","email":"a@b.c"}'}, {data: '{"email":"a@b.c"}'}],
  [
    'a body held as form text',
    {data: 'grant_type=password&password=24680&realm=r'},
    {data: 'grant_type=password&realm=r'},
  ],
  [
    'nothing else',
    {note: 'Wrong password? Try again & again', count: 0},
    {note: 'Wrong password? Try again & again', count: 0},
  ],
])('takes out %s', (_case, told, expected) => expect(withoutSecrets(told)).toEqual(expected));
