import {sandbox} from '@test/sandbox';
import {pass, runOnFakeClock} from '@test/clock';
import {signInAs} from '@test/session';
import {carryOut} from '@/core/changes/change';
import {log} from '@/core/log';
import type {Fault} from '../../../sandbox/faults';
import {getSubscriberDetails} from './api';
import {saveBeneficiary} from './changes';
import {explainChange, explainOptIn, explainSave} from './older/refusals';
import {explainRefusal, explainEnding, getDataShareErrorMessage} from './refusals';

jest.unmock('./requestLog');

const MASTER = '27830000060';
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';
const NOT_WITH_THIS_NUMBER = "Data can't be shared with this number.";
const limit = {limitValue: '-1', limitValueUom: 'MB'};
const adding = {ownerMsisdn: MASTER, beneficiaryMsisdn: '27830000064', limit, isNew: true};

let logged: unknown[];

runOnFakeClock();
beforeEach(async () => {
  await signInAs('sharer');
  logged = [];
  for (const level of ['info', 'warn', 'error'] as const)
    jest.spyOn(log, level).mockImplementation((...parts) => void logged.push(...parts));
});
afterEach(() => jest.restoreAllMocks());

const hotSpot = '<html>Log in to this hot-spot</html>';

test.each<[Fault, newer: string, button: string, managing: string, older: string]>([
  [{body: {statusCode: '207'}}, 'Please Wait', 'done', 'Please Wait', TECHNICAL_ISSUE],
  [
    {status: 400, body: {statusCode: 208}},
    NOT_WITH_THIS_NUMBER,
    'add_contact',
    NOT_WITH_THIS_NUMBER,
    NOT_WITH_THIS_NUMBER,
  ],
  [{status: 500, body: {statusCode: 207}}, 'Please Wait', 'done', 'Please Wait', TECHNICAL_ISSUE],
  [{status: 400}, 'Invalid Request', 'done', 'Invalid Request', TECHNICAL_ISSUE],
  [{status: 401, body: hotSpot}, TECHNICAL_ISSUE, 'retry', TECHNICAL_ISSUE, TECHNICAL_ISSUE],
  [{status: 403, body: hotSpot}, TECHNICAL_ISSUE, 'done', TECHNICAL_ISSUE, TECHNICAL_ISSUE],
  [{status: 409, body: {statusMessage: 'Your group is full'}}, 'Error', 'done', TECHNICAL_ISSUE, 'Your group is full'],
  [{status: 409, body: {title: 'Full', message: 'Five at most'}}, 'Full', 'done', TECHNICAL_ISSUE, TECHNICAL_ISSUE],
  [{status: 409, body: {title: {}}}, TECHNICAL_ISSUE, 'done', TECHNICAL_ISSUE, TECHNICAL_ISSUE],
  [{body: {statusMessage: 'Error'}}, TECHNICAL_ISSUE, 'done', TECHNICAL_ISSUE, TECHNICAL_ISSUE],
])('a number refused with %j', async (fault, newer, buttonAction, managing, older) => {
  sandbox.fail('v2/beneficiary', fault);
  const ending = await carryOut(saveBeneficiary, adding);
  expect(ending).toMatchObject({kind: 'refused', words: {title: newer}});
  expect(explainEnding(ending, explainRefusal)).toMatchObject({title: newer, buttonAction});
  expect(explainEnding(ending, getDataShareErrorMessage).title).toBe(managing);
  expect(explainEnding(ending, explainSave(false)).title).toBe(older);
});

test('the older editor passes on what the service advises, also when it names no reason', async () => {
  sandbox.fail('v2/beneficiary', {status: 409, body: {supportMessage: 'Ask your administrator'}});
  const ending = await carryOut(saveBeneficiary, adding);
  expect(explainEnding(ending, explainSave(false)).description).toBe('Ask your administrator');
});

test.each<[Fault, object]>([
  [
    {body: {statusCode: 201, statusMessage: 'Not on this plan'}},
    {title: 'Not Eligible', description: 'Not on this plan', isLasting: true},
  ],
  [
    {status: 400, body: {statusMessage: 'It is STILL being processed'}},
    {title: 'Please Wait', isLasting: true},
  ],
  [{status: 400}, explainChange()],
])('the older screens explain an opt-in refused with %j', async (fault, expected) => {
  sandbox.fail('v2/beneficiary', fault);
  expect(explainEnding(await carryOut(saveBeneficiary, adding), explainOptIn)).toMatchObject(expected);
});

test('a web page in place of the answer says neither yes nor no, whichever set of screens asks', async () => {
  sandbox.fail('v2/beneficiary', {reply: 'html'});
  const ending = await carryOut(saveBeneficiary, adding);
  for (const explain of [explainRefusal, explainSave(false)])
    expect(explainEnding(ending, explain)).toMatchObject({
      title: "We couldn't confirm your change.",
      buttonAction: 'done',
    });
});

test('a call is reported once, and logged as a command without credentials when it fails', async () => {
  sandbox.fail('subscriber-details', {reply: 'html'});
  await expect(getSubscriberDetails('083 000 0062')).rejects.toThrow();
  expect(logged.join()).toMatch(/curl -X GET '.*v1\/subscriber-details'[^]*-H 'msisdn: 27830000062'/);
  expect(logged.join()).not.toMatch(/Authorization|Basic/i);
  await pass(20);
  const events = sandbox
    .calls('events')
    .filter(({body}) => JSON.stringify(body).includes('dataShareSubscriberDetails'));
  expect(events).toHaveLength(1);
});

test('nothing is sent for a number that cannot be brought into form, and trying again is not offered', async () => {
  const ending = await carryOut(saveBeneficiary, {...adding, beneficiaryMsisdn: '830000064'});
  for (const explain of [explainRefusal, explainSave(false)])
    expect(explainEnding(ending, explain)).toMatchObject({title: 'Invalid number', buttonAction: 'done'});
  expect(sandbox.calls('v2/beneficiary')).toEqual([]);
});
