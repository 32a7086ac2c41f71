import {offerCardsOf} from './offerCards';

const deal = {
  productId: 'D4',
  bundleType: 'Data',
  description: ' Weekly 2GB ',
  cost: {uom: 'R', value: 29.5, displayName: 'R29,50'},
  deal: {description: 'Just for you', iconName: 'NoSuchIcon'},
  validity: {displayName: '7 Days'},
};

test('a deal opens the checkout for buying it once', () => {
  expect(offerCardsOf([], [deal])).toMatchObject([
    {
      mainText: 'Weekly 2GB',
      priceText: 'R29.50',
      categoryText: 'JUST FOR YOU VALID FOR 7 DAYS',
      iconName: 'Offer',
      stack: 'RechargeStack',
      target: {
        screen: 'PayScreen',
        params: {
          rechargeType: 'Once-off',
          selectedBundle: {productId: 'D4', value1: 29.5, catalogueType: 'Data', bundleType: 'Just for you'},
        },
      },
    },
  ]);
});

test('promotions come first and keep their title where the deals get a common line', () => {
  const cards = offerCardsOf([{title: 'Talk more'}], [deal], 'HOT DEALS');
  expect(cards.map(card => card.categoryText)).toEqual(['Talk more', 'hot deals']);
});

test.each([
  [{nav_stack: 'RewardsStack', nav_screen: 'GiftScreen'}, 'RewardsStack', 'GiftScreen'],
  [{nav_screen: 'toString'}, 'BuyStack', 'BuyDynamicScreen'],
])('a promotion with %j opens %s at %s', (names, stack, screen) => {
  const [card] = offerCardsOf([{id: 'talk', title: 'Talk more', promo_name: 'other', ...names}]);
  expect(card).toMatchObject({stack, target: {screen, params: {bundleType: 'Talk more', promo: 'talk'}}});
});
