import {UNKNOWN} from '@/core/format/money';
import {RequestError} from '@/core/gateway/request';
import {checkOffer, isRefused, reasonsOf, refusalIn, verdictIn} from './verdicts';

test.each<[ReturnType<typeof verdictIn>, unknown[]]>([
  [
    'done',
    [
      null,
      '',
      [],
      {},
      {statusMessage: 'Success', errorCode: 'E17', status: 'Failed'},
      {statusMessage: 'Successfully declined'},
      {statusMessage: 'Accepted'},
      {statusMessage: 'Your request was submitted'},
      {statusMessage: 'No errors'},
      {statusMessage: 'Thank you! Technical details follow by SMS'},
      {title: 'Done', errorDetails: {transactionId: '4711'}},
      {statusMessage: 'Processed without errors. We can notify you.'},
      {message: 'Ready', errorCode: '0'},
      {errorCode: 0, errorMessage: 'None'},
      {errorCode: '', errorMessage: null, error: {}},
      {errorMessage: 'Successful'},
      {errorCode: 'N/A', errorMessage: ' ', error: '-'},
      {error: {code: null, message: 'No error'}},
      {errorCode: 200},
      {errorCode: 'S0000', errorMessage: 'Request processed successfully'},
      {errorMessage: 'Request processed successfully'},
      {errorMessage: 'No errors found'},
      {errorMessage: 'The SMS was not sent. Payment successful.'},
      {errors: []},
      {statusCode: 0},
      {statusCode: '201', status: 'Active'},
      {name: 'Ann', status: 'pending'},
    ],
  ],
  [
    'refused',
    [
      {statusMessage: 'ERROR'},
      {statusMessage: 'Insufficient funds'},
      {statusMessage: 'INSUFFICIENT_FUNDS'},
      {statusMessage: 'Unsuccessful'},
      {statusMessage: 'This number is not eligible'},
      {statusMessage: 'Processing failed'},
      {statusMessage: 'Unable to process your request'},
      {statusMessage: 'SUBSCRIBER_NOT_FOUND'},
      {statusCode: 402, statusMessage: 'Top up first'},
      {status: '500'},
      {status: 'Failed'},
      {success: false},
      {errorCode: 'E17'},
      {errorMessage: 'Barred'},
      {errorCode: 0, errorMessage: 'Insufficient funds'},
      {error: {message: 'Barred'}},
      {errors: ['Top up first']},
      {errors: [{field: 'planId', message: 'Top up first'}]},
      {errorMessage: 'Your plan was not changed successfully'},
      {statusMessage: 'Not enough airtime'},
      {statusMessage: 'You don’t have enough airtime'},
      {statusMessage: 'Limit exceeded'},
      {statusMessage: 'LIMIT_REACHED'},
      {statusMessage: 'This number is barred'},
      {statusMessage: 'This number isn’t eligible'},
      {errorMessage: 'Your friend has already successfully joined Tribeo.'},
      {errorDetails: {supportMessage: 'You need 200 more points.'}},
    ],
  ],
  [
    'unconfirmed',
    [
      {statusMessage: 'Pending'},
      {statusMessage: 'Your order is in progress.'},
      {statusMessage: 'Service Unavailable'},
      {statusMessage: 'Request timed out'},
      {statusMessage: 'TIMEOUT'},
      {statusCode: 504, statusMessage: 'Failed'},
      {errorCode: 'E17', errorMessage: 'Request timed out'},
      {statusMessage: 'Too many requests'},
      {statusMessage: 'There seems to be a technical issue.'},
      {statusMessage: 'Something went wrong'},
      {statusMessage: 'Failed', message: 'Recharge successful. The SMS failed.'},
      {errors: ['Gateway timeout']},
      {statusMessage: 'Internal Server Error'},
      {errorDetails: {statusMessage: 'E500', supportMessage: 'Something went wrong. Please try again.'}},
      {statusMessage: 'Recharge successful. The SMS failed.'},
      {statusMessage: 'Your request could not be processed'},
      {statusMessage: 'Accepted. This cannot be undone.'},
      {statusMessage: 'You can’t change your plan yet'},
    ],
  ],
])('%s', (verdict, answers) => {
  for (const answer of answers) expect([answer, verdictIn(answer)]).toEqual([answer, verdict]);
});

test('a complaint is read to the user inside a good status', () => {
  expect(reasonsOf(refusalIn({errorMessage: 'Barred'}))).toEqual(['Barred']);
  expect(reasonsOf(refusalIn({error: {message: 'Barred'}, message: null}))).toEqual(['Barred']);
  expect(reasonsOf(refusalIn({errorMessage: 'E17', message: 'Barred'}))).toEqual(['Barred']);
  expect(reasonsOf(refusalIn({errors: ['Barred', 'Closed']}))).toEqual(['Barred']);
  expect(reasonsOf(refusalIn({errors: [{code: 'E17', message: 'Barred'}]}))).toEqual(['Barred']);
});

test.each([
  'Your friend has already successfully joined Tribeo.',
  'Only successful referrals count.',
  'The SMS failed. Recharge successful.',
])('the refusal "%s" is told as it came', message =>
  expect(reasonsOf(refusalIn({statusMessage: 'Failed', message}))).toEqual([message]),
);

test.each([
  [true, {message: 'Insufficient funds'}],
  [true, {title: 'Error', subtitle: 'This number shares no minutes.'}],
  [true, {message: 'You don’t have enough airtime to complete this purchase.', description: 'Please try again later.'}],
  [true, {message: 'Your friend has already successfully joined Tribeo.'}],
  [true, {title: 'There seems to be a technical issue.', description: 'You have insufficient airtime.'}],
  [true, {message: 'Insufficient funds. Your payment could not be processed.'}],
  [true, {message: 'This bundle is unavailable. Please choose another one.'}],
  [true, {message: 'Your airtime outstanding is R50. Please settle it first.'}],
  [false, {errorMessage: 'Insufficient funds'}],
  [false, {message: 'An unexpected error occurred. Please try again later.'}],
  [false, {message: 'Request failed with status code 504'}],
  [false, {message: 'Payment successful, but the bundle failed'}],
  [false, {title: 'Payment successful', message: 'The bundle failed'}],
  [false, {title: 'There seems to be a technical issue.', description: 'We are working on it.'}],
  [false, {title: 'Payment timed out', description: 'Check your balance.'}],
  [false, {title: 'Oops!', message: 'Something went wrong. Please try again.'}],
  [false, {message: 'We are unable to process your payment at this time.'}],
  [false, {error: 'Internal Server Error', message: 'No message available'}],
])('a server’s error is a refusal: %s for %j', (expected, data) => {
  const reply = {status: 500, data, config: {url: '', method: 'post' as const}};
  expect(isRefused(new RequestError('failed', reply))).toBe(expected);
  // An order may have been charged all the same.
  expect(isRefused(new RequestError('failed', reply), true)).toBe(false);
});

test.each(['E17', 'Bad Request', 'Request processed successfully', 'No errors found', 'OK', 'Unsuccessful.'])(
  '"%s" is no reason that a user is told',
  errorMessage => expect(reasonsOf(refusalIn({errorCode: 'E17', errorMessage}))).toEqual([]),
);

test('an offer without an id or a price is never sent', () => {
  expect(() => checkOffer(true, 'R15')).not.toThrow();
  expect(() => checkOffer(false, 'R15')).toThrow(RequestError);
  expect(() => checkOffer(true, UNKNOWN)).toThrow(RequestError);
});
