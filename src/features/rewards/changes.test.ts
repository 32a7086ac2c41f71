import {row, testChanges} from '@test/changes';
import {sandbox} from '@test/sandbox';
import {signInAs} from '@test/session';
import {carryOut} from '@/core/changes/change';
import {buyWithPoints, claimGift, joinHelvoBucks, leaveHelvoBucks, referToApp, referToTribeo} from './changes';
import {readGift} from './gifts/gift';
import {registrationOf} from './loyalty/registration';
import {prepareCategories} from './store/offers';

const msisdn = '27830000130';
const NEWCOMER = '27830000132';

const gift = readGift({redeemId: 'gift-1', description: 'A thank-you', redeemCost: null as never});
const [category] = prepareCategories([
  {
    bundleType: 'Data',
    bundles: [{productId: 'L1', bundleType: 'Data', size: {displayName: '100 MB'}, cost: {displayName: 'HB 500'}}],
  },
]);
const order = {msisdn, offer: category!.bundles[0]!, bearerName: 'Data'};
const registration = registrationOf({
  fullName: 'Jan Smit',
  idType: 'Passport',
  documentNumber: 'A12345',
  email: 'jan@example.com',
});

testChanges({
  'claiming a gift': row(claimGift, {msisdn, gift}, 'redeemGift', 'rewarded'),
  'buying with points': row(buyWithPoints, order, 'purchaseLoyaltyOffers', 'rewarded'),
  'joining HelvoBucks': row(joinHelvoBucks, {msisdn: NEWCOMER, registration}, 'registerLoyalty', 'rewarded'),
  'leaving HelvoBucks': row(leaveHelvoBucks, {msisdn}, 'deRegisterLoyalty', 'rewarded'),
  'a referral to Tribeo': row(
    referToTribeo,
    {msisdn, phoneNumber: '082 123 4567'},
    'tribeo/refer/27821234567',
    'rewarded',
  ),
  'a referral to the app': row(referToApp, {phoneNumber: '082 123 4567'}, 'appReferral', 'rewarded'),
});

test('a gift and an offer without a price are not bought', async () => {
  await signInAs('rewarded');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const before = sandbox.journal.length;
  const priceless = prepareCategories([{bundleType: 'Data', bundles: [{productId: 'L1'}]}])[0]!.bundles[0]!;
  const endings = [
    await carryOut(claimGift, {msisdn, gift: readGift({redeemId: 'gift-1'})}),
    await carryOut(buyWithPoints, {...order, offer: priceless}),
  ];
  expect(endings.map(({kind}) => kind)).toEqual(['refused', 'refused']);
  expect(sandbox.journal.length).toBe(before);
});

test.each([
  [referToApp, {status: 'Sent'}, 'unconfirmed'],
  [referToApp, {status: 'No'}, 'refused'],
  [referToTribeo, {message: 'Thank you'}, 'unconfirmed'],
  [referToTribeo, {status: 'error'}, 'refused'],
])('a referral answered neither yes nor no is left open', async (change, body, kind) => {
  await signInAs('rewarded');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  sandbox.fail('*', {body});
  expect((await carryOut(change, {msisdn, phoneNumber: '082 123 4567'})).kind).toBe(kind);
});

test.each([
  ['(082) 123-4567', 'done', 1],
  ['+44 7821 234567', 'refused', 0],
  ['011 123 4567', 'refused', 0],
])('referring the phone-book number %s', async (phoneNumber, kind, calls) => {
  await signInAs('rewarded');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const before = sandbox.calls('appReferral').length;
  expect((await carryOut(referToApp, {phoneNumber})).kind).toBe(kind);
  expect(sandbox.calls('appReferral').length - before).toBe(calls);
});
