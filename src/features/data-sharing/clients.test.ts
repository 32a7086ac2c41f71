import {sandbox} from '@test/sandbox';
import {signInAs} from '@test/session';
import {renderHook} from '@testing-library/react-native';
import {pause} from '@/core/helpers/pause';
import {log} from '@/core/log';
import type {Fault} from '../../../sandbox/faults';
import {validateAndNormalizeMsisdn} from './newer/msisdn';
import {useDataShareApi} from './newer/useDataShareApi';
import {useDatashareApi} from './older/useDatashareApi';

const NUMBER = '27830000062';
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';

const newer = () => renderHook(useDataShareApi).result.current;
const older = () => renderHook(useDatashareApi).result.current;

let logged: unknown[];

beforeEach(async () => {
  await signInAs('sharer');
  logged = [];
  for (const level of ['info', 'warn', 'error'] as const)
    jest.spyOn(log, level).mockImplementation((...parts) => void logged.push(...parts));
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['083 000 0062', {normalized: NUMBER}],
  ['+27 (83) 000-0062', {normalized: NUMBER}],
  ['0271234567', {normalized: '27271234567'}],
  ['830000062', {reason: 'UNSUPPORTED_FORMAT'}],
  ['08300000621', {reason: 'UNSUPPORTED_FORMAT'}],
  ['2783000006', {reason: 'INVALID_LENGTH'}],
  ['none', {reason: 'EMPTY'}],
  [0, {reason: 'EMPTY'}],
])('the number %p gives %j', (value, result) => expect(validateAndNormalizeMsisdn(value)).toMatchObject(result));

describe('the newer client', () => {
  test.each<[Fault, string, number | undefined, string, boolean, string]>([
    [{reply: 'offline'}, 'NETWORK', undefined, 'Connection Error', true, 'retry'],
    [{reply: 'html'}, 'UNKNOWN', 200, 'Service Error', false, 'retry'],
    [{body: {statusCode: '207'}}, 'BUSINESS', 207, 'Please Wait', false, 'done'],
    [
      {status: 503, body: {statusCode: 208}},
      'BUSINESS',
      208,
      "Data can't be shared with this number.",
      true,
      'add_contact',
    ],
    [{status: 400}, 'VALIDATION', 400, 'Invalid Request', false, 'done'],
    [{status: 401}, 'VALIDATION', 401, TECHNICAL_ISSUE, false, 'retry'],
    [{status: 504}, 'UNKNOWN', 504, 'Timeout', true, 'retry'],
    [{status: 404}, 'UNKNOWN', 404, TECHNICAL_ISSUE, false, 'done'],
    [{status: 422, body: {statusMessage: 'No such number'}}, 'VALIDATION', 422, 'Error', false, 'done'],
    [{body: {statusMessage: 'Error'}}, 'UNKNOWN', 200, TECHNICAL_ISSUE, false, 'done'],
    [{status: 500, body: {statusCode: 400}}, 'VALIDATION', 400, TECHNICAL_ISSUE, true, 'retry'],
    [{status: 502, body: {title: 'Down for now'}}, 'UNKNOWN', 502, 'Down for now', true, 'retry'],
    [{status: 502, body: {title: {}}}, 'UNKNOWN', 502, 'Service Unavailable', true, 'retry'],
  ])('fails a change met by %j as %s %p, reported once', async (fault, type, code, title, retryable, buttonAction) => {
    sandbox.fail('opt-in', fault);
    const error = await newer()
      .optInDataShare(NUMBER)
      .catch((failure: unknown) => failure);
    expect({code: undefined, ...(error as object)}).toMatchObject({type, code, title, retryable, buttonAction});
    await pause(20);
    expect(sandbox.calls('events').filter(call => JSON.stringify(call.body).includes('dataShareOptIn'))).toHaveLength(
      1,
    );
  });

  test('fails a read for a web page but not for a refusal, and logs a command without credentials', async () => {
    sandbox.fail('subscriber-details', {body: {statusCode: 207}});
    await expect(newer().getSubscriberDetails('083 000 0062')).resolves.toEqual({statusCode: 207});
    sandbox.fail('subscriber-details', {reply: 'html'});
    await expect(newer().getSubscriberDetails('083 000 0062')).rejects.toMatchObject({title: 'Service Error'});
    expect(logged.join()).toMatch(/curl -X GET '.*v1\/subscriber-details'[^]*-H 'msisdn: 27830000062'/);
    expect(logged.join()).not.toMatch(/Authorization|Basic/i);
  });

  test('sends nothing for a number that it cannot bring into form', async () => {
    await expect(newer().addBeneficiary(NUMBER, '830000064', '-1', 'MB')).rejects.toMatchObject({
      type: 'VALIDATION',
      code: 400,
      title: 'Invalid number',
      supportMessage: 'Invalid MSISDN (UNSUPPORTED_FORMAT)',
    });
    expect(sandbox.calls('v2/beneficiary')).toEqual([]);
  });
});

test.each<[Fault, object]>([
  [{status: 500, body: {statusCode: 0}}, {code: 500}],
  [
    {status: 400, body: {statusCode: '207', statusMessage: 'Busy', supportMessage: 'Wait'}},
    {code: '207', message: 'Busy', supportMessage: 'Wait'},
  ],
  [{reply: 'offline'}, {code: undefined, message: 'Failed to opt-in to DataShare'}],
  [{reply: 'html'}, {message: 'Failed to opt-in to DataShare'}],
  [{body: {statusMessage: 'Error'}}, {message: 'Failed to opt-in to DataShare'}],
])('the older client fails a change met by %j with %j', async (fault, error) => {
  sandbox.fail('opt-in', fault);
  await expect(older().optInDataShare(NUMBER)).rejects.toMatchObject(error);
});
