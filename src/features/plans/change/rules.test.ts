import type {PricePlan} from '@/core/api/records/plans';
import {formatAllocation} from '../overview/usePlanCancellation';
import {changeRequestOf, chargeOf, confirmationOf, isShortOf, rechargeSheetOf} from './rules';

const plan = (name: string, migration: PricePlan['migration'] = {}): PricePlan => ({id: name, name, migration});
const moving = (current: PricePlan, target: PricePlan) => ({
  msisdn: '27830000100',
  current,
  target,
  details: {subscriber: {migrationPlanDetails: {billingDate: {date: '2026-02-01', displayValue: '1 Feb'}}}},
});

test.each([
  ['R5,10', 'R0,60', 'R5.7.'],
  ['R1 250,00', undefined, 'R1250.'],
  ['R12,50 once-off', 'free', 'R12.5.'],
])('joining for %s and leaving for %s is told as %s', (ChargableInAmount, ChargeOutAmount, told) => {
  const target = plan('New', {isChargeIn: true, ChargableInAmount});
  const charge = chargeOf(moving(plan('Old', {isChargeOut: true, ChargeOutAmount}), target));
  expect(rechargeSheetOf(charge, target).text).toBe(`Your airtime balance is lower than ${told}`);
});

test('an amount without its flag is no charge', () => {
  expect(chargeOf(moving(plan('Old', {ChargeOutAmount: 'R5,00'}), plan('New', {ChargableInAmount: 'R5,00'})))).toBe(0);
});

test.each([
  [1250, '10,00', true],
  [1250, '12,50', false],
  [1250, '1 000,00', false],
  [1250, '-20,00', true],
  [1250, undefined, false],
  [1250, 'Unlimited', false],
  [0, undefined, false],
])('a charge of %i cents against airtime of %s falls short: %s', (charge, value, isShort) => {
  expect(isShortOf(charge, {mainBalances: [{balanceType: 'Airtime', totalRemaining: {value}}]})).toBe(isShort);
});

test('airtime is also read from its text, and a number without any falls short', () => {
  const airtime = {balanceType: 'Airtime', totalRemaining: {displayName: 'R12,00'}};
  expect([[airtime], []].map(mainBalances => isShortOf(1250, {mainBalances}))).toEqual([true, true]);
  expect(isShortOf(1200, {mainBalances: [airtime]})).toBe(false);
});

test.each([
  [['a %v %v', 'b'], ['c %v'], 'If you switch plans, a Old %v\n\nb\n\nc Old'],
  [undefined, ['c'], 'If you switch plans, c'],
  [[], ['c'], 'If you switch plans, \n\nc'],
  [undefined, undefined, ''],
])('the notes %j and %j name the plan that is left', (migrationOut, migrationIn, text) => {
  const current = plan('Old', {rule: {migrationOut}});
  expect(confirmationOf(moving(current, plan('New', {rule: {migrationIn}}))).text).toBe(text);
});

test.each([
  [plan('PLEXANO 5GB'), {scheduledDate: '2026-02-01', isScheduledMigration: true, chargeIndicator: undefined}],
  [plan('Old', {isChargeOut: true}), {scheduledDate: '', isScheduledMigration: false, chargeIndicator: true}],
])('only a change from Plexano waits for the billing date: %j', (current, request) => {
  expect(changeRequestOf(moving(current, plan('New', {isChargeIn: false})))).toMatchObject(request);
});

test.each([
  [{displayName: '10GB'}, {displayName: 'R169,00'}, '10GB for R169,00'],
  [{displayName: '10GB'}, undefined, ''],
  [undefined, {displayName: 'R169,00'}, ''],
])('data of %j at the price %j is an allocation only when both are known', (size, cost, text) => {
  expect(formatAllocation({cost, packages: [{bundleType: 'Data', size}]})).toBe(text);
});
