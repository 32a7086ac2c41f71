/*
 * Turns the shared product list into the catalogue of one line. The list is split once, when the
 * module loads, into regular products and offers. Each call groups these by bearer and adapts them
 * to the line: an advance for those who may borrow, and bundles to buy again judged by what the
 * line holds. Promotions draw on the same offers but need no line.
 */
import {bearerGroups, catalogueBundle, madeUpProduct, nameOf, products} from './catalogue';
import {listedAdvance, mayBorrow} from './services/recharge';
import type {Line} from './state/lines';
import {WITHOUT_CATALOGUE} from './state/recipients';

const regular = products.filter(product => !product.deal);
const offers = products.filter(product => product.deal);

const AIRTIME = {
  bearerType: 'Airtime',
  bearerIcon: 'airtime',
  subbearers: [],
  pillLists: ['R5', 'R10', 'R30', 'R50', 'R100', 'R250', 'R1 000'],
};

const PROMOTIONS: Record<string, {title: string; productId: string}> = {
  weekend: {title: 'Weekend data', productId: 'D4'},
  talk: {title: 'Talk more', productId: 'V2'},
};

/** Some tiles name a promotion by its title and some by its bearer, so its bundles stand under both. */
export function promotionCatalogue(name: string) {
  // An unknown name leaves both values undefined, so the filter keeps no offer.
  const {title, productId} = PROMOTIONS[name] ?? {};
  const groups = bearerGroups(offers.filter(({id}) => id === productId));
  return {bundles: [...groups.map(group => ({...group, bearerType: title})), ...groups]};
}

const withoutBlanks = (text: string) => text.replaceAll(' ', '');

/** Version 5 of a line's catalogue. */
export function newerCatalogue(line: Line) {
  if (line.msisdn === WITHOUT_CATALOGUE) return {airtimeAndBundles: [], offersForYou: []};
  // A size of 0 counts as unset and gives the ordinary catalogue.
  if (line.catalogueSize) {
    const list = Array.from({length: line.catalogueSize}, (_, index) => madeUpProduct(index + 1));
    return {airtimeAndBundles: bearerGroups(list), offersForYou: []};
  }

  const groups = bearerGroups(regular);
  const advances = {name: 'Pay later', bundlesData: [{validity: 'Kreda', bundles: [listedAdvance()]}]};
  // Names are compared without blanks, so a held "1 GB" also matches a product named "1GB".
  const held = line.bundles.map(({name}) => withoutBlanks(name));
  return {
    airtimeAndBundles: [
      ...groups.map(group =>
        group.bearerType === 'Data' && mayBorrow(line)
          ? {...group, subbearers: [...group.subbearers, advances]}
          : group,
      ),
      AIRTIME,
    ],
    offersForYou: bearerGroups(offers),
    recommendedDeals: offers.filter(({group}) => !group).map(catalogueBundle),
    buyAgain: products.filter(product => held.includes(withoutBlanks(nameOf(product)))).map(catalogueBundle),
  };
}
