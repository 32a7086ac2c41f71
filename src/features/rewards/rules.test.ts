/*
 * Checks the rules behind the rewards screens without drawing anything: names and e-mail
 * addresses, the order and wording of store offers, gift prices, referral rows and the referral
 * panel. Plain values go in and the results are compared, so no case needs the app or a service.
 */
import {readGift} from './gifts/gift';
import {checkEmail, checkName} from './loyalty/registration';
import {FIRST_PANEL, panelAfter, panelTypeOf, type PanelEvent} from './referrals/panelState';
import {formatReferralList, isAtLimit} from './referrals/rules';
import {descriptionOf, offersOf, prepareCategories} from './store/offers';

const INVALID = 'Enter a valid name';

// A name can fail without a message: "Jan" does so silently, while "Janet" is asked for the full
// name. The last two rows are too long in different ways, one by a single word of 31 letters, the
// other by 51 characters in all.
test.each([
  ["Anne-Marie  O'Neil ", true, undefined],
  ['Zoë Ndlovu', true, undefined],
  ['Jan', false, undefined],
  ['Janet', false, 'Please provide your full name'],
  ['-Jan Smit', false, INVALID],
  ['Jan Smit’', false, INVALID],
  ['Jan Sm1t', false, INVALID],
  ['J. Smit', false, INVALID],
  [`Jan ${'a'.repeat(31)}`, false, INVALID],
  [`${'a'.repeat(25)} ${'b'.repeat(25)}`, false, INVALID],
])('the name %s', (name, passes, message) => expect(checkName(name)).toEqual({passes, message}));

// Unusual characters pass. What fails is a missing dot, a dot with nothing on one side of it, a
// space, or a second @.
test.each([
  ['é(x)@b.c', true],
  ['a@b', false],
  ['a@.b', false],
  ['a@b.', false],
  ['a b@c.d', false],
  ['a@b@c.d', false],
])('the e-mail address %s', (address, passes) => expect(checkEmail(address).passes).toBe(passes));

test('the store shows the categories that it knows in its own order, cheapest offer first', () => {
  const offer = (productId: string, value: string, displayName?: string) => ({
    productId,
    cost: {value},
    validity: {displayName},
  });
  // Compared as text, "1 250" would come before "900", so this pair shows that costs are compared
  // as numbers. The offer "lasting" has no validity name.
  const bundles = [
    offer('dear', '1 250', '1 Day'),
    offer('cheap', '900', '1 Day'),
    offer('odd', 'n/a', '1 Day'),
    offer('lasting', '5'),
  ];
  // Given out of order on purpose. "Games" is not among the known categories and drops out, and
  // "sms" comes back as "SMS".
  const categories = prepareCategories([
    {bundleType: 'sms'},
    {bundleType: 'Data', bundles},
    {bundleType: 'Games'},
    {bundleType: 'Lifestyle\nBundle'},
  ]);
  expect(categories.map(({bearerName}) => bearerName)).toEqual(['Lifestyle\nBundle', 'Data', 'SMS']);
  // A cost that cannot be read comes first, followed by 900 and 1250.
  expect(offersOf(categories[1], '1 Day').map(({productId}) => productId)).toEqual(['odd', 'cheap', 'dear']);
  // Without a validity, only the offer that names none is returned.
  expect(offersOf(categories[1]).map(({productId}) => productId)).toEqual(['lasting']);
});

// The size is found whatever its spacing, so both "1GB" and "1  GB" go. The second row has
// brackets and a plus, which would have a meaning of their own in a regular expression. An empty
// size leaves the text whole.
test.each([
  ['1 GB', '1GB data, 1  GB in all', 'data, in all'],
  ['1GB (+1GB)', '1GB (+1GB) at night', 'at night'],
  ['', 'Some data', 'Some data'],
])('a description does not repeat the size "%s"', (displayName, text, expected) =>
  expect(descriptionOf({displayName, text})).toBe(expected),
);

// A cost of null means free, but a missing cost is unknown. "0,50" must not be taken for zero
// because of its comma.
test.each([
  [{redeemCost: null}, 'Free'],
  [{name: 'Prize', redeemCost: {value: '0.00', displayName: 'R0,00'}}, 'On us'],
  [{redeemCost: {value: '0,50', displayName: 'R0,50'}}, 'R0,50'],
  [{redeemCost: {value: 5}}, 'R5'],
  [{}, 'Unknown'],
])('the price of the gift %j', (gift, price) => expect(readGift(gift as object).price).toBe(price));

// The status comes in small letters and must still find its colour.
test('a referral is shown with its date in words and the colour of its status', () => {
  const [row] = formatReferralList([
    {referredMsisdn: '082 123 4567', transactionDate: '2025-03-05 14:20:00', status: 'pending'},
  ]);
  expect(row).toMatchObject({
    referredMsisdn: '27821234567',
    transactionDate: '05 March 2025',
    statusColor: ['#138FBC', '#138FBC'],
  });
});

// The first row has five referrals but only four pending, so it is the pending ones that count and
// not the length of the list.
test.each([
  [4, 1, false],
  [5, 0, true],
  [6, 0, true],
  [5, 2, true],
])('%i pending and %i rewarded referrals', (pending, rewarded, expected) => {
  const statuses = [...Array(pending).fill('PENDING'), ...Array(rewarded).fill('REWARDED')];
  // The rows are made from a status alone, so the formatter must also bear a missing number and
  // date.
  expect(isAtLimit(formatReferralList(statuses.map(status => ({status}))))).toBe(expected);
});

describe('the referral panel', () => {
  // Makes the border for tall content 840, which the heights 840.9 and 841 below lie close to.
  const WINDOW = 1000;
  const measured = (height: number): PanelEvent => ({type: 'measured', height, windowHeight: WINDOW});
  const grip: PanelEvent = {type: 'grip'};
  const learnMore: PanelEvent = {type: 'learnMore'};

  test.each<[string, PanelEvent[], string]>([
    ['opens', [], 'small'],
    ['grows by the grip', [grip], 'custom'],
    ['shrinks by the grip', [grip, grip], 'small'],
    ['opens "Learn more"', [learnMore, measured(840.9)], 'custom'],
    ['closes "Learn more"', [learnMore, measured(900), learnMore, measured(400)], 'small'],
    ['returns to the list after a referral', [{type: 'confirmed'}], 'custom'],
    ['scrolls tall content', [measured(841)], 'very-long'],
    ['fits content that is no longer tall', [learnMore, measured(900), grip, measured(400)], 'custom'],
  ])('%s', (_case, events, type) => {
    // Each case begins with a measured height of 400, as after the first layout, and then plays
    // its events in order through the reducer.
    expect(panelTypeOf([measured(400), ...events].reduce(panelAfter, FIRST_PANEL), WINDOW)).toBe(type);
  });
});
