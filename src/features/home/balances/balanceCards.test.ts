import type {DashboardRecord, MainBalance, UpcomingBill} from '@/core/api/records/balance';
import {balanceCardsOf, withHotSpotCard} from './balanceCards';

const msisdn = '27830000001';
const cardsOf = (dashboard: DashboardRecord, bill?: UpcomingBill) => balanceCardsOf(dashboard, {msisdn, bill});

const balance = (name: string, displayName?: string, rest?: MainBalance): MainBalance => ({
  name,
  balanceType: name,
  totalRemaining: {displayName},
  ...rest,
});
const fairUse = (value: string) => ({threshold: {value}, subscriber: {pricePlan: {accountCategory: 'fup'}}});
const loan = (status: string, due: number | string, loanable: number | string) => ({
  creditScore: {status},
  amountDue: {value: due},
  loanableAmount: {value: loanable},
});

test.each([
  ['only the first ".00" goes', balance('Voice', '12.00 of 60.00 Min'), '12 of 60.00 Min', 'BuyVoiceScreen', 2],
  ['SMS keeps its ".00"', balance('SMS', '87.00'), '87.00', 'BuySmsScreen', 3],
  ['what did not come is unknown', balance('Airtime'), 'Unknown', 'BuyAirtimeScreen', 1],
  [
    'an amount without its text',
    balance('Airtime', '', {totalRemaining: {value: '124.50', uom: 'R'}}),
    'R124,50',
    'BuyAirtimeScreen',
    1,
  ],
  ['unlimited wins over fair use', balance('Data', 'UNLIMITED data', fairUse('5')), 'Unlimited', undefined, 0],
  ['fair use is uncapped', balance('Data', '3.00 GB', fairUse('0,5')), 'Uncapped', undefined, 0],
  ['fair use without a threshold is not', balance('Data', '0.00 MB', fairUse('0')), '0 MB', 'BuyDataScreen', 0],
  ['fair use is about data only', balance('Voice', '5 Min', fairUse('9')), '5 Min', 'BuyVoiceScreen', 2],
  ['the kind stands for a missing name', {balanceType: 'Voice'}, 'Unknown', 'BuyVoiceScreen', 2],
  ['an unknown kind cannot be bought', balance('constructor', '9 Min'), '9 Min', undefined, 4],
])('%s', (_case, main, amount, buyScreen, currentIndex) => {
  const [card] = cardsOf({unifiedBalances: {mainBalances: [main]}});
  expect([card?.amount, card?.buttonNavScreen, card?.navParams]).toEqual([amount, buyScreen, {currentIndex}]);
});

describe('a full dashboard', () => {
  const bill = {amount: {value: 1249.5, displayName: 'R1249,50'}};
  const full = (subscriptionType: string, pricePlanSuite?: string): DashboardRecord => ({
    kyc: {subscriptionType},
    subscriber: {pricePlanSuite},
    unifiedBalances: {
      mainBalances: ['Zone', 'SMS', 'Voice', 'Night', 'Data', 'Airtime'].map(name => balance(name, '1 GB')),
      loanBalance: loan('ELIGIBLE', 0, 50),
    },
    lowDataBalance: true,
    helvoBucksBalance: {registrationStatus: 'Enrolled', totalPointsBalance: 12800},
    kuvoBalance: {data: {balance: [{kuvoBalanceData: {balance: {value: 1350.5}}}]}},
  });
  const find = (dashboard: DashboardRecord, id: string, upcoming = bill) =>
    cardsOf(dashboard, upcoming).find(card => card.id === id);

  test.each([
    ['PREPAID', 'CBU MBB', 'Kreda Airtime Data Voice HelvoBucks SMS Kuvo Zone Night'],
    ['converged', 'CBU MBB 20GB', 'Data Airtime Voice SMS BillSoFar HelvoBucks Kuvo Kreda Zone Night'],
    ['converged', undefined, 'Airtime Data Voice SMS BillSoFar HelvoBucks Kuvo Kreda Zone Night'],
  ])('is sorted for %s on %s', (kind, suite, order) => {
    expect(cardsOf(full(kind, suite), bill).map(card => card.id)).toEqual(order.split(' '));
  });

  test('writes rand and points each in their own form', () => {
    const amounts = ['BillSoFar', 'Kuvo', 'HelvoBucks'].map(id => find(full('converged'), id)?.amount);
    expect(amounts).toEqual(['R1 249,50', 'R1 350,50', 'HB 12\u00a0800']);
  });

  test.each([
    ['no wallet', [], 'R0'],
    ['a message in its place', {errorMessage: 'Service Unavailable'}, 'Unknown'],
  ])('writes the wallet’s balance when there is %s', (_case, wallets, amount) =>
    expect(find({kuvoBalance: {data: {balance: wallets as []}}}, 'Kuvo')?.amount).toBe(amount),
  );

  test('marks only the balance that is low', () => {
    const markedIn = (dashboard: DashboardRecord) =>
      cardsOf(dashboard).flatMap(card => (card.indicator === 'Low' ? card.id : []));
    expect(markedIn(full('prepaid'))).toEqual(['Data']);
    expect(markedIn({...full('prepaid'), unifiedBalances: {mainBalances: [balance('Data')]}})).toEqual([]);
  });

  test('leaves out what does not apply', () => {
    const dashboard = full('converged');
    expect(find({...dashboard, subscriber: {pricePlan: {name: 'My Plexano 5'}}}, 'HelvoBucks')).toBeUndefined();
    expect(find(dashboard, 'BillSoFar', {amount: {} as never})?.amount).toBe('Unknown');
    expect(balanceCardsOf(dashboard, {msisdn, hidesAdvance: true}).map(card => card.id)).not.toContain('Kreda');
  });
});

test.each([
  ['something is due', {value: 299}, {index: 'Bill due'}],
  ['nothing is due', {value: 0}, undefined],
  ['nobody has said what is due', undefined, undefined],
])('the bill so far opens where its amount stands, and when %s', (_case, amountDue, payParams) => {
  const extras = {msisdn, bill: {amount: {value: 1249.5}}, amountDue};
  const [card] = balanceCardsOf({kyc: {subscriptionType: 'converged'}}, extras);
  expect([card?.navParams, card?.buttonNavParams]).toEqual([{index: 'Current'}, payParams]);
});

test.each([
  ['nothing due', loan('ELIGIBLE', 0, 50), 'R50', undefined, 'BuyKredaScreen'],
  ['nothing due and nothing to borrow', loan('ELIGIBLE', 0, 0), 'R0', undefined, 'BuyKredaScreen'],
  ['more due than can be borrowed', loan('ELIGIBLE', '100', '20'), 'R20', 'R100', 'BuyKredaScreen'],
  ['a small debt', loan('NE_LOAN', 10, 40), 'R10', undefined, 'BuyAirtimeScreen'],
  ['the limit reached', loan('NE_TCL_REACHED', 32.5, 0), 'R32,50', 'R32,50', 'BuyAirtimeScreen'],
  ['a debt of nothing', loan('NE_LOAN', 0, 0), 'R0', undefined, undefined],
  ['an unknown debt', {creditScore: {status: 'NE_LOAN'}, amountDue: {}}, 'Unknown', undefined, undefined],
  ['no credit', loan('NOT_ELIGIBLE', 10, 0), undefined, undefined, undefined],
])('an advance with %s', (_case, loanBalance, ...expected) => {
  const [card] = cardsOf({unifiedBalances: {loanBalance}});
  expect([card?.amount, card?.amountToSettle, card?.buttonNavScreen]).toEqual(expected);
});

test.each([
  ['unused, it comes last', false, 1, '00:00:00', true],
  ['an active plan comes first', true, 0, '00:00:00', true],
  ['a running period comes first and cannot be bought again', false, 0, '100:01:05', false],
])('the hot-spot card: %s', (_case, isActive, place, amount, hasButton) => {
  const card = withHotSpotCard(cardsOf({kuvoBalance: {}}), isActive, amount)[place];
  expect([card?.id, card?.amount, Boolean(card?.buttonNavStack)]).toEqual(['Spotlo', amount, hasButton]);
});

test.each([
  '{"unifiedBalances": {"mainBalances": {}, "loanBalance": null}, "kyc": null, "subscriber": null}',
  '{"unifiedBalances": {"mainBalances": [null, 7]}, "kyc": {"subscriptionType": 1}, "kuvoBalance": null}',
])('%s gives no card, and the hot spot never stands alone', text => {
  expect(withHotSpotCard(cardsOf(JSON.parse(text)), true, '00:01:00')).toEqual([]);
});
