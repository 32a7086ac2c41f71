import {currentScreen, flip, goTo, openAs, pass, press} from '@test/app';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {goBack, returnTo} from '@/core/navigation/navigationRef';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {ZolvaPicker} from '@/design-system/ZolvaPicker';
import {permissions} from '@/platform/permissions';
import {setHappyJourney, useAppRating} from '@/shell/rating/appRating';
import type {Fault} from '../../../sandbox/faults';
import {sharerOf} from '../../../sandbox/services/dataShare';
import {newLine} from '../../../sandbox/state/lines';

const MASTER = '27830000060';
const TECHNICAL_ISSUE = 'There seems to be a technical issue.';
const UNCONFIRMED = "We couldn't confirm your change.";

const SETS = {
  older: ['SettingsStack', 'DataShareScreen'],
  newer: ['DataShareStack', 'NewDataShareScreen'],
} as const;

type SetName = keyof typeof SETS;

beforeEach(() => {
  for (const level of ['info', 'warn'] as const) {
    const write = console[level];
    jest
      .spyOn(console, level)
      .mockImplementation((...parts) => /^A change failed|\[DataShare/.test(String(parts[0])) || write(...parts));
  }
  sandbox.state.config.TOGGLE_APP_RATING = 'false';
});
afterEach(() => jest.restoreAllMocks());

const row = (end: number) => new RegExp(`083 000 00${end}`);
const optInSwitch = () => screen.getByRole('switch', {name: 'Share my data'});
const wheel = (unit: string) => screen.getByRole('slider', {name: unit});

async function openLanding(set: SetName) {
  await openAs('sharer', SETS[set][0], SETS[set][1]);
  await pass(400);
}

async function manage(set: SetName, end: number) {
  await openLanding(set);
  await press(row(end));
}

async function turn(arrow: string) {
  await press(arrow);
  await pass(200);
}

async function pickContact(number: string) {
  phone.contacts = [
    {recordID: '1', givenName: 'Nomsa', displayName: 'Nomsa', phoneNumbers: [{label: 'mobile', number}]},
  ];
  await press('Add a contact');
  await press(/Nomsa/);
}

function failReads(fault: Fault) {
  for (const name of ['subscriber-details', 'beneficiary-list']) sandbox.fail(name, fault);
}

/** Each change: the number managed, the way up to a double press, the one request that it makes, and its success. */
const CHANGES: [
  name: string,
  end: number,
  steps: () => Promise<unknown>,
  operation: string,
  body: object,
  success: string,
][] = [
  [
    'opting in',
    62,
    () => flip('Share my data', 2),
    'opt-in',
    {msisdn: '27830000062'},
    'DataShare of 083 000 0062 is now on.',
  ],
  [
    'opting out',
    61,
    () => flip('Share my data').then(() => press('Stop sharing', 2)),
    'opt-out',
    {msisdn: '27830000061'},
    'DataShare of 083 000 0061 is now off.',
  ],
  [
    'adding',
    60,
    () => pickContact('+27 83 000 0064').then(() => press('Done', 2)),
    'v2/beneficiary',
    {ownerMsisdn: MASTER, action: 'Add', beneficiaryMsisdn: '27830000064'},
    'DataShare from 083 000 0060 to 083 000 0064 has been added.',
  ],
  [
    'changing a limit',
    61,
    () =>
      press(row(63))
        .then(() => turn('Next MB'))
        .then(() => press('Update', 2)),
    'v2/beneficiary',
    {ownerMsisdn: '27830000061', action: 'Update', beneficiaryLimitValues: [{limitValue: '400', limitValueUom: 'MB'}]},
    'The limit of DataShare from 083 000 0061 to 083 000 0063 has been changed.',
  ],
  [
    'removing',
    60,
    () =>
      press(row(67))
        .then(() => press('Remove number'))
        .then(() => press('Yes', 2)),
    'delink-beneficiary',
    {ownerMsisdn: MASTER, beneficiaryMsisdn: '27830000067'},
    'DataShare from 083 000 0060 to 083 000 0067 has ended.',
  ],
  [
    'leaving a group',
    63,
    () => press('Stop receiving data').then(() => press('Yes', 2)),
    'delink-beneficiary',
    {ownerMsisdn: '27830000061', beneficiaryMsisdn: '27830000063'},
    'DataShare from 083 000 0061 to 083 000 0063 has ended.',
  ],
];

const FAULTS: [Fault, told: string | RegExp][] = [
  [{body: {statusCode: 207, statusMessage: 'Please Wait'}}, /^Please Wait|technical issue/],
  [{reply: 'html'}, UNCONFIRMED],
  [{reply: 'offline'}, UNCONFIRMED],
];

describe.each(['older', 'newer'] as const)('the %s screens', set => {
  test.each(CHANGES)(
    '%s, pressed twice, is sent once, and every failure is told',
    async (_name, end, steps, operation, body) => {
      await openLanding(set);
      for (const [fault, told] of FAULTS) {
        await press(row(end));
        sandbox.journal.length = 0;
        sandbox.fail(operation, {...fault, delay: 100});
        await steps();
        expect(screen.getByText(told)).toBeVisible();
        expect(sandbox.calls(operation).map(call => call.body)).toMatchObject([body]);
        act(() => returnTo(SETS[set][0], SETS[set][1]));
      }
    },
  );

  test.each(CHANGES)(
    '%s: a success is told once when its result cannot be read, and else left to the page',
    async (_name, end, steps, operation, _body, success) => {
      // What failed before the change says nothing of its result.
      sandbox.fail('beneficiary-list', {status: 404});
      await openLanding(set);
      sandbox.heal();
      sandbox.fail(operation, {body: {statusCode: 0}});
      for (const isReadable of [true, false]) {
        await press(row(end));
        if (!isReadable) failReads({status: 503});
        await steps();
        await pass(5000);
        expect(screen.queryAllByText(success)).toHaveLength(isReadable ? 0 : 1);
        act(() => returnTo(SETS[set][0], SETS[set][1]));
      }
      await press('Done');
      await pass(10_000);
      expect(screen.queryByText(success)).toBeNull();
    },
  );

  test('an impatient tap answers no question that it cannot have read', async () => {
    await manage(set, 63);
    fireEvent.press(screen.getByRole('button', {name: 'Stop receiving data'}));
    await pass(400);
    fireEvent.press(screen.getByRole('button', {name: 'Yes'}));
    await pass();
    expect(sandbox.calls('delink-beneficiary')).toHaveLength(0);
    await press('Yes');
    expect(sandbox.calls('delink-beneficiary')).toHaveLength(1);
  });

  test('an opt-in that is still being processed holds the switch off until another number is chosen', async () => {
    await manage(set, 71);
    await flip('Share my data');
    await press('Close');
    expect(optInSwitch()).toBeDisabled();
    expect(optInSwitch()).not.toBeChecked();
    for (const end of [71, 62, 62, 71]) await press(row(end));
    expect(optInSwitch()).toBeEnabled();
  });

  test('the switch shows what the service holds, after a lost answer and after new linked numbers', async () => {
    await manage(set, 62);
    sandbox.fail('opt-in', {isCarriedOut: true, reply: 'offline'});
    await flip('Share my data');
    await press('Close');
    expect(optInSwitch()).toBeChecked();

    sandbox.user('sharer').numbers.pop();
    act(() => void queryClient.invalidateQueries({queryKey: keys.linkedNumbers()}));
    await pass();
    expect(optInSwitch()).toBeChecked();
  });

  test('the page of a number that begins to share stays while its group is read', async () => {
    await manage(set, 62);
    sandbox.fail('beneficiary-list', {delay: 5000});
    await flip('Share my data');
    expect(optInSwitch()).toBeChecked();
    expect(screen.getAllByText('Add a contact')).toHaveLength(5);
  });

  test('numbers that are known stay when a later read of them fails', async () => {
    await openLanding(set);
    sandbox.fail('userLinkedNumbers', {status: 503});
    act(() => void queryClient.invalidateQueries({queryKey: keys.linkedNumbers()}));
    await pass(5000);
    await press(row(62));
    expect(screen.getByRole('heading', {name: '3 GB'})).toBeVisible();
  });

  test('the phone book is asked for once, however many numbers are looked at', async () => {
    await openLanding(set);
    const ask = jest.spyOn(permissions, 'ask');
    for (const end of [62, 62, 60]) await press(row(end));
    expect(ask).toHaveBeenCalledTimes(1);
  });

  test('a master whose list fails is told so, and can load it again', async () => {
    sandbox.fail('beneficiary-list', {reply: 'empty'});
    await manage(set, 60);
    await pass(1500);
    expect(optInSwitch()).toBeChecked();
    expect(screen.queryByText('Add a contact')).toBeNull();
    sandbox.heal();
    await press('Refresh');
    expect(screen.getByText('4/6 edits (add or remove) remaining until')).toBeVisible();
  });

  test('a limit above the balance keeps its place, and nothing is saved while a wheel moves', async () => {
    const limit = {limitValue: '5', limitValueUom: 'GB'};
    Object.assign(sharerOf(sandbox.state, '27830000062'), {
      isMaster: true,
      beneficiaries: [{msisdn: '27830000064', limit, usedMegabytes: 0}],
    });
    await manage(set, 62);
    await press(row(64));
    expect(wheel('GB')).toHaveAccessibilityValue({now: 5, max: 5});
    await turn('Next MB');

    const move = (isMoving: boolean) =>
      act(() => screen.UNSAFE_getAllByType(ZolvaPicker)[1]?.props.onMovingChange(isMoving));
    move(true);
    await press('Update');
    expect(sandbox.calls('v2/beneficiary')).toEqual([]);
    move(false);
    await press('Update');
    expect(screen.getByText('5.1 GB')).toBeVisible();
  });

  test('a limit is saved only once its switch and its arrows have had their effect', async () => {
    await manage(set, 61);
    await press(row(63));
    await turn('Next MB');
    for (const control of [
      screen.getByRole('button', {name: 'Next MB'}),
      screen.getByRole('switch', {name: 'Set a limit'}),
    ]) {
      fireEvent.press(control);
      await pass(100);
      fireEvent.press(screen.getByRole('button', {name: 'Update'}));
      await pass(1000);
      expect(sandbox.calls('v2/beneficiary')).toEqual([]);
    }
    await press('Update');
    expect(sandbox.calls('v2/beneficiary')).toMatchObject([{body: {beneficiaryLimitValues: [{limitValue: '-1'}]}}]);
  });

  test('the sharing number itself is refused as a contact', async () => {
    await manage(set, 60);
    await pickContact('083 000 0060');
    expect(screen.getByText(/can't be the same as the number/)).toBeVisible();
    expect(currentScreen()).not.toBe('UpdateLimitScreen');
  });

  test('a failure that arrives after the editor was closed is still told', async () => {
    await manage(set, 60);
    await pickContact('0830000069');
    sandbox.fail('v2/beneficiary', {delay: 3000});
    await press('Done');
    act(goBack);
    await pass(3000);
    expect(screen.getByText("You've already added this beneficiary.")).toBeVisible();
  });

  test('while a slow change runs no other can begin, and whoever closed its editor is told how it ended', async () => {
    await manage(set, 61);
    sandbox.fail('v2/beneficiary', {delay: 5000});
    await press(row(63));
    await turn('Next MB');
    await press('Update');
    await press('Close');
    expect(screen.queryByRole('button', {name: row(63)})).toBeNull();
    expect(optInSwitch()).toBeDisabled();
    await pass(4000);
    expect(
      screen.getByText('The limit of DataShare from 083 000 0061 to 083 000 0063 has been changed.'),
    ).toBeVisible();
    await press('Done');
    expect(screen.getByText('400 MB')).toBeVisible();
    expect(optInSwitch()).toBeEnabled();
  });

  test('a contact whose answer is lost is in the group, and is not offered again', async () => {
    await manage(set, 60);
    await pickContact('083 000 0064');
    sandbox.fail('v2/beneficiary', {isCarriedOut: true, status: 504});
    await press('Done');
    expect(screen.getByText(UNCONFIRMED)).toBeVisible();
    await press('Done');
    expect(currentScreen()).not.toBe('UpdateLimitScreen');
    expect(screen.getByRole('button', {name: row(64)})).toBeVisible();
    expect(sandbox.calls('v2/beneficiary')).toHaveLength(1);
  });

  test('a new contact has the group read once', async () => {
    await manage(set, 60);
    await pickContact('083 000 0064');
    await pass(20_000);
    sandbox.journal.length = 0;
    await press('Done');
    await pass(3000);
    expect(screen.getByRole('button', {name: row(64)})).toBeVisible();
    const reads = ['subscriber-details', 'beneficiary-list'].map(name =>
      sandbox.calls(name).map(({headers}) => headers.msisdn),
    );
    expect(reads).toEqual([[MASTER], [MASTER]]);
  });

  test('while the service is still processing, what was known before stays, with a way to ask again', async () => {
    await manage(set, 60);
    failReads({body: {statusCode: 207}});
    await goTo(SETS[set][0], 'UpdateLimitScreen');
    await pass(30_000);
    act(goBack);
    await pass(3000);
    expect(optInSwitch()).toBeChecked();
    expect(screen.getByRole('button', {name: row(66)})).toBeVisible();
    sandbox.heal();
    await press('Refresh');
    expect(screen.queryByText(/couldn't load/)).toBeNull();
  });

  test('nor does it go when the change itself came from here', async () => {
    await manage(set, 60);
    await pickContact('083 000 0064');
    failReads({body: {statusCode: 207}});
    await press('Done');
    await pass(5000);
    await press('Done');
    expect(optInSwitch()).toBeChecked();
    expect(screen.getByRole('button', {name: row(66)})).toBeVisible();

    act(() => setHappyJourney(false));
    await flip('Share my data');
    await press('Stop sharing');
    await pass(5000);
    await press('Done');
    expect(optInSwitch()).not.toBeChecked();
    expect(screen.queryByText(row(66))).toBeNull();
    expect(useAppRating.getState().isHappyJourney).toBe(false);
    sandbox.heal();
    await press('Refresh');
    expect(screen.queryByText(/couldn't load/)).toBeNull();
    expect(optInSwitch()).not.toBeChecked();
    expect(screen.queryByRole('button', {name: row(66)})).toBeNull();
  });

  test('whoever was removed is gone, also while the new list cannot be read', async () => {
    await manage(set, 60);
    failReads({body: {statusCode: 207}});
    await press(row(66));
    await press('Remove number');
    await press('Yes');
    await pass(5000);
    await press('Done');
    expect(screen.getByText(/couldn't load/)).toBeVisible();
    expect(optInSwitch()).toBeChecked();
    expect(screen.queryByText(row(66))).toBeNull();
    sandbox.heal();
    await press('Refresh');
    expect(screen.getByRole('button', {name: row(67)})).toBeVisible();
    expect(screen.queryByText(row(66))).toBeNull();
  });

  test('whoever received from a number that has stopped no longer reads so, also while nothing can be read', async () => {
    await manage(set, 63);
    expect(screen.getByText('is sharing data with you.')).toBeVisible();
    act(() => returnTo(SETS[set][0], SETS[set][1]));
    await press(row(61));
    failReads({status: 503});
    await flip('Share my data');
    await press('Stop sharing');
    await pass(5000);
    await press('Done');
    act(() => returnTo(SETS[set][0], SETS[set][1]));
    await press(row(63));
    expect(screen.queryByText('is sharing data with you.')).toBeNull();
    await pass(5000);
    expect(screen.getByText("Your DataShare couldn't load.")).toBeVisible();
  });

  test('a limit without its unit is not told as "nothing shared"', async () => {
    const beneficiaryListDetails = [{beneficiaryMsisdn: '27830000066', beneficiaryLimit: '2'}];
    sandbox.fail('beneficiary-list', {body: {masterMsisdn: MASTER, beneficiaryListDetails}});
    await manage(set, 60);
    await press(row(66));
    expect(screen.getByRole('button', {name: 'Update'})).toBeDisabled();
    expect(screen.queryByText(/not sharing any data/)).toBeNull();
  });

  test('a number that has left a group, perhaps, is not shown with the former one', async () => {
    await manage(set, 63);
    await press('Stop receiving data');
    sandbox.fail('delink-beneficiary', {isCarriedOut: true, status: 504});
    await press('Yes');
    await press('Close');
    expect(optInSwitch()).not.toBeChecked();
    expect(screen.queryByRole('button', {name: /^083 000 0063, \d/})).toBeNull();
  });

  test('a change to a number that is no longer shown is told with that number', async () => {
    await manage(set, 62);
    sandbox.fail('opt-in', {delay: 4000, isCarriedOut: true, status: 504});
    await flip('Share my data');
    for (const end of [62, 60]) await press(row(end));
    await pass(4000);
    expect(screen.getByText(UNCONFIRMED)).toBeVisible();
    expect(screen.getByText('DataShare of 083 000 0062')).toBeVisible();
  });

  test('a contact is added to the group of the number that is managed', async () => {
    sharerOf(sandbox.state, '27830000061').edits = 0;
    await manage(set, 60);
    for (const end of [60, 61]) await press(row(end));
    await pickContact('083 000 0069');
    await press('Done');
    expect(sandbox.calls('v2/beneficiary')).toMatchObject([{body: {ownerMsisdn: '27830000061'}}]);
  });
});

test('the older landing asks about every number once in ten seconds', async () => {
  await openLanding('older');
  await goTo('SettingsStack', 'UpdateLimitScreen');
  await press('Go back');
  expect(['subscriber-details', 'beneficiary-list'].map(name => sandbox.calls(name).length)).toEqual([6, 6]);
});

test('an own number that has just been added names its master, not itself', async () => {
  await manage('older', 60);
  await pickContact('0830000062');
  await press('Done');
  await press(row(60));
  await press(/number, 083 000 0062/);
  expect(screen.getByText('Used 0 MB of Unlimited data')).toBeVisible();
});

describe('the newer manage screen', () => {
  test('fetches again on a return, but not within two seconds of the last time', async () => {
    const fetches = () => ['subscriber-details', 'beneficiary-list'].map(name => sandbox.calls(name).length);
    async function leaveAndReturn() {
      await goTo('DataShareStack', 'UpdateLimitScreen');
      act(goBack);
      await pass(150);
    }
    await manage('newer', 60);
    act(goBack);
    await pass(2000);
    sandbox.journal.length = 0;

    await press(row(60));
    expect(fetches()).toEqual([1, 1]);
    await leaveAndReturn();
    await pass(1000);
    expect(fetches()).toEqual([1, 1]);
    await leaveAndReturn();
    expect(fetches()).toEqual([1, 1]);
    await pass(100);
    expect(fetches()).toEqual([2, 2]);
  });

  test('asks nothing about an invalid number, and leads back to the landing', async () => {
    sandbox.state.lines.push(newLine('2783000007'));
    sandbox.user('sharer').numbers.push('2783000007');
    await openLanding('newer');
    await press(/083000007/);
    expect(screen.getByText('Invalid number')).toBeVisible();
    await press('Done');
    expect(currentScreen()).toBe('NewDataShareScreen');
    expect(sandbox.calls('subscriber-details')).toEqual([]);
  });

  test('has a number that cannot share add nobody', async () => {
    await manage('newer', 62);
    sandbox.fail('opt-in', {body: {statusCode: 208}});
    await flip('Share my data');
    expect(screen.getByText(/dual-call/)).toBeVisible();
    expect(screen.queryByRole('button', {name: 'Add contact'})).toBeNull();
  });

  test('offers no whole gigabytes of 500 MB, and "Retry" sends the same limit again', async () => {
    await manage('newer', 61);
    await press(row(63));
    expect(wheel('GB')).toHaveAccessibilityValue({max: 0});
    await turn('Previous MB');
    sandbox.fail('v2/beneficiary', {status: 401, times: 1});
    await press('Update');
    expect(screen.getByText(TECHNICAL_ISSUE)).toBeVisible();
    await press('Retry');
    expect(screen.getByText('200 MB')).toBeVisible();
  });

  test('asks for no bill when it is refreshed for an account that has none', async () => {
    sandbox.fail('subscriber-details', {status: 500, times: 2});
    await openAs('prepaid', 'DataShareStack', 'NewDataShareManageScreen', {msisdn: MASTER});
    await pass(1500);
    await press('Refresh');
    expect(optInSwitch()).not.toBeChecked();
    expect(sandbox.calls('upcomingBill')).toEqual([]);
  });
});
