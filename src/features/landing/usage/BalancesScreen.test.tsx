import {openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {fireEvent, screen} from '@testing-library/react-native';

const openUsage = (who: Parameters<typeof openAs>[0], currentIndex = 0) =>
  openAs(who, 'BalancesStack', 'BalancesScreen', {currentIndex});

test('the opening tab’s type is asked for first and reported', async () => {
  await openUsage('prepaid', 3);
  expect(sandbox.calls('purchaseHistory')[0]?.query.bundleType).toBe('sms');
  expect(phone.analyticsEvents.map(({fields}) => fields)).toContainEqual(
    expect.objectContaining({screen_name: 'Balances-sms-Screen'}),
  );
});

test.each([
  ['is refused inside a 200', 'delink-beneficiary', {body: {statusCode: 207}}, 1],
  ['meets a web page', 'delink-beneficiary', {reply: 'html'}, 1],
  ['gets no answer', 'delink-beneficiary', {reply: 'offline'}, 1],
  ['finds the number in no list', 'beneficiary-list', {body: {masterMsisdn: '27830000060'}}, 0],
] as const)('stopping shared data that %s keeps the sheet and says so', async (_case, operation, fault, sent) => {
  await openUsage('receiver');
  await pass();
  sandbox.fail(operation, fault);
  await press('Stop');
  await press('Yes', 2);
  expect(screen.getByText("We couldn't stop the shared data.")).toBeOnTheScreen();
  expect(screen.getByText('Would you like to stop receiving the shared data?')).toBeOnTheScreen();
  expect(sandbox.calls('delink-beneficiary')).toHaveLength(sent);
});

test('a stop of shared minutes that finds no network is told, although the section goes', async () => {
  await openUsage('member', 2);
  await pass();
  await press('Stop');
  for (const operation of ['beneficiary/remove', 'productShare/status']) sandbox.fail(operation, {reply: 'offline'});
  await press('Yes', 2);
  expect(screen.getByText('Error stopping voice share')).toBeOnTheScreen();
  expect(sandbox.calls('beneficiary/remove')).toHaveLength(1);
});

test('a late answer about the former number’s shared data is dropped', async () => {
  await openUsage('sharer');
  sandbox.fail('subscriber-details', {delay: 5000, times: 1});
  for (const [shown, chosen] of [
    [/083 000 0060/, '083 000 0063'],
    [/083 000 0063/, '083 000 0062'],
  ] as const) {
    await press(shown);
    fireEvent.press(screen.getByText(chosen));
    await pass();
  }
  await pass(5000);
  expect(sandbox.calls('subscriber-details').map(({headers}) => headers.msisdn)).toContain('27830000063');
  expect(screen.queryByText('Data being shared with you.')).toBeNull();
});
