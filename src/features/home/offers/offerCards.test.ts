/*
 * Checks how promotions and catalogue deals become offer cards, and where a tap on them leads.
 * Partial matches cover the deal's texts and checkout parameters, while the promotion's target is
 * compared whole, so that an extra recipient would fail.
 */
import {offerCardsOf, promotionTarget} from './offerCards';

const msisdn = '27830000001';
const deal = {
  productId: 'D4',
  bundleType: 'Data',
  description: ' Weekly 2GB ',
  cost: {uom: 'R', value: 29.5, displayName: 'R29,50'},
  deal: {description: 'Just for you', iconName: 'NoSuchIcon'},
  validity: {displayName: '7 Days'},
};

// The price comes from the unit and the number, 29.5 giving "R29.50", and not from the display
// name with its comma. The unknown icon name ends as "Offer".
test('a deal opens the checkout for buying it once', () => {
  expect(offerCardsOf({msisdn, deals: [deal]})).toMatchObject([
    {
      mainText: 'Weekly 2GB',
      priceText: 'R29.50',
      categoryText: 'JUST FOR YOU VALID FOR 7 DAYS',
      iconName: 'Offer',
      target: {
        stack: 'RechargeStack',
        screen: 'PayScreen',
        params: {
          msisdn,
          rechargeType: 'Once-off',
          selectedBundle: {productId: 'D4', value1: 29.5, catalogueType: 'Data', bundleType: 'Just for you'},
        },
      },
    },
  ]);
});

test('promotions come first and keep their title where the deals get a common line', () => {
  const cards = offerCardsOf({msisdn, promotions: [{title: 'Talk more'}], deals: [deal], categoryText: 'HOT DEALS'});
  expect(cards.map(card => card.categoryText)).toEqual(['Talk more', 'hot deals']);
});

// "toString" is a name that plain objects inherit, so it must not pass for a known screen. The
// `promo` parameter has to come from `id`, even though `promo_name` is there too.
test.each([
  [{nav_stack: 'RewardsStack', nav_screen: 'GiftScreen'}, 'RewardsStack', 'GiftScreen', {}],
  [{nav_screen: 'toString'}, 'BuyStack', 'BuyDynamicScreen', {msisdn}],
])('a promotion with %j opens %s at %s, and names the recipient only to a shop', (names, stack, screen, recipient) => {
  const promotion = {id: 'talk', title: 'Talk more', promo_name: 'other', ...names};
  const params = {bundleType: 'Talk more', promo: 'talk', ...recipient};
  expect(promotionTarget(promotion, msisdn)).toEqual({stack, screen, params});
});
