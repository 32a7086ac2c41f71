/*
 * Keeps a number's loyalty points: joining and leaving, the balance, the list of offers and buying
 * them. The points sit on the line itself, while membership is held beside it in a slice, so a
 * handler that changes one has to keep the other in step. Listing and purchase both take their
 * offers from the same function for the same line, so an id bought is an id that was shown.
 * Purchases check everything first and only then take points and hand over airtime or a bundle.
 */
import {addMonths} from 'date-fns/addMonths';
import {endOfMonth} from 'date-fns/endOfMonth';
import {format} from 'date-fns/format';
import {quantity, rand} from '../format';
import {body, complain, ownLine, refuse, service} from '../http';
import {newBundle, type Bearer, type Line} from '../state/lines';
import {slice} from '../state/slice';

const WELCOME_POINTS = 500;

const LIFESTYLE = 'Lifestyle\nbundle';

/** A point is worth one cent, so the price in cents is the price in points. Airtime has no `days`, and a size in cents. */
type Offer = {id: string; bearer: Bearer | 'Airtime'; size: number; days?: number; cents: number; platform?: string};

const usualOffers: Offer[] = [
  {id: 'L1', bearer: 'Data', size: 100, days: 1, cents: 400},
  {id: 'L6', bearer: 'Data', size: 1024, days: 1, cents: 2_500},
  {id: 'L7', bearer: 'Data', size: 250, days: 1, cents: 900},
  {id: 'L2', bearer: 'Data', size: 500, days: 7, cents: 1_200},
  {id: 'L3', bearer: 'Data', size: 2048, days: 30, cents: 7_500},
  {id: 'L4', bearer: 'Voice', size: 15, days: 1, cents: 500},
  {id: 'L5', bearer: 'SMS', size: 20, days: 7, cents: 300},
  {id: 'L8', bearer: 'Data', size: 200, days: 1, cents: 350, platform: 'Socivo'},
  {id: 'L9', bearer: 'Data', size: 1024, days: 7, cents: 1_500, platform: 'Socivo'},
  {id: 'L10', bearer: 'Airtime', size: 500, cents: 500},
  {id: 'L11', bearer: 'Airtime', size: 2_000, cents: 2_000},
];

/**
 * A catalogueSize of zero or none gives the usual offers. Otherwise ids start again at L1 with
 * other sizes and prices: the first generated offer is size 10 for 40 points, whereas the usual L1
 * is size 100 for 400. An id therefore has meaning only together with its line.
 */
const offersFor = ({catalogueSize}: Line): Offer[] =>
  catalogueSize
    ? Array.from({length: catalogueSize}, (_, n) => ({
        id: `L${n + 1}`,
        bearer: 'Data',
        size: n + 10,
        days: 1,
        cents: n + 40,
      }))
    : usualOffers;

/**
 * A line that starts with points counts as a member who has had the welcome gift. The handlers
 * change the returned object in place and rely on getting the same one back on later calls.
 */
export const membershipOf = slice(({points}: Line) => ({isRegistered: points > 0, wasWelcomed: points > 0}));

/**
 * Groups digits in threes from the right, so 12500 becomes 12 500. The \B keeps a gap from being
 * put before the first digit of a number such as 500.
 */
const formatPoints = (points: number) => String(points).replace(/\B(?=(\d{3})+$)/g, ' ');

const sizeOf = ({bearer, size}: Offer) => {
  const amount = bearer === 'Airtime' ? rand(size) : quantity(bearer, size);
  return {...amount, displayName: amount.displayName.replace(/[.,]00/, '')};
};

/**
 * An offer tied to a platform leaves its bearer's category: L8 is Data by bearer, yet it is listed
 * under the lifestyle heading.
 */
const categoryOf = ({bearer, platform}: Offer) => (platform ? LIFESTYLE : bearer);
/**
 * Stays undefined for an offer without days, and categoriesOf relies on that to leave it out of
 * the filters.
 */
const validityOf = ({days}: Offer) => (days === 1 ? '1 Day' : days && `${days} Days`);
const nameOf = (offer: Offer) => `${sizeOf(offer).displayName} ${offer.platform ?? offer.bearer.toLowerCase()}`;

const offerBundle = (offer: Offer) => ({
  productId: offer.id,
  bundleType: offer.bearer,
  description: offer.days ? `${nameOf(offer)} bundle, valid for ${validityOf(offer)}` : nameOf(offer),
  size: sizeOf(offer),
  cost: {value: offer.cents, uom: 'HB', displayName: `HB ${offer.cents}`},
  validity: {filter: offer.days && `P${offer.days}D`, displayName: validityOf(offer)},
});

/**
 * A Set keeps the order of first appearance, so the order of the offers decides that of the
 * categories and filters. The usual Data offers give 1 Day, 7 Days and 30 Days, with the ids 0, 1
 * and 2. Airtime has no days and so gets an empty filter list.
 */
const categoriesOf = (offers: Offer[]) =>
  [...new Set(offers.map(categoryOf))].map(bundleType => {
    const own = offers.filter(offer => categoryOf(offer) === bundleType);
    return {
      bundleType,
      bearerIcon: bundleType === LIFESTYLE ? 'Entertainment' : bundleType,
      filters: [...new Set(own.map(validityOf).filter(Boolean))].map((title, id) => ({id, title})),
      bundles: own.map(offerBundle),
    };
  });

function pointsBalance(line: Line) {
  if (!membershipOf(line).isRegistered) return {registered: false, value: 0, displayName: '0'};
  // At most 200 points are shown as the next to expire, and a balance of 150 shows 150. The date
  // is the last day of the month two months ahead, so any day in January gives 31 March.
  return {
    registered: true,
    value: line.points,
    displayName: formatPoints(line.points),
    awarenessMessage: {title: 'Your HelvoBucks balance'},
    next_expiry_points: {
      displayName: formatPoints(Math.min(line.points, 200)),
      awarenessMessage: {title: 'expire on'},
      expiry: format(endOfMonth(addMonths(Date.now(), 2)), 'yyyy-MM-dd'),
    },
  };
}

export const loyalty = service()
  .get('/accounts/v1/loyaltyPointsBalance', c => c.json(pointsBalance(ownLine(c))))
  .post('/profile/v1/registerLoyalty', async c => {
    const line = ownLine(c);
    type Registration = Record<'firstName' | 'lastName' | 'email' | 'idType' | 'idValue' | 'tsAndCsAccepted', unknown>;
    const sent = await body<Registration>(c, 'firstName', 'lastName', 'email', 'idType', 'idValue', 'tsAndCsAccepted');
    if (sent.idType !== 'RSA ID' && sent.idType !== 'Passport') complain('The idType must be RSA ID or Passport');
    // The fields are typed as unknown, so this compares with true itself: the string "true" is
    // refused.
    if (sent.tsAndCsAccepted !== true) refuse(400, 'The terms must be accepted');
    const membership = membershipOf(line);
    // The gift of 500 points is given once. This has to read wasWelcomed before the next step sets
    // it.
    if (!membership.wasWelcomed) line.points += WELCOME_POINTS;
    Object.assign(membership, {isRegistered: true, wasWelcomed: true});
    return c.json({status: 'Success'});
  })
  .post('/profile/v1/deRegisterLoyalty', c => {
    const line = ownLine(c);
    // Leaves wasWelcomed as it is, so that leaving and joining again does not earn a second gift.
    membershipOf(line).isRegistered = false;
    line.points = 0;
    return c.json({status: 'Success'});
  })
  .get('/products/v1/loyaltyOffers', c => c.json(categoriesOf(offersFor(ownLine(c)))))
  .post('/subscription/v1/purchaseLoyaltyOffers', async c => {
    const line = ownLine(c);
    const {productId} = await body<Record<'productId' | 'bundleType', string>>(c, 'productId', 'bundleType');
    const offer = offersFor(line).find(({id}) => id === productId) ?? refuse(404, 'Unknown offer');
    // A former member is refused in the same way as one who is short of points. A balance equal to
    // the price is enough: 400 points buy the usual L1.
    if (!membershipOf(line).isRegistered || line.points < offer.cents) refuse(402, {title: 'Insufficient HelvoBucks'});
    line.points -= offer.cents;
    // Airtime sizes are in cents and go straight to the balance, so L10 takes 500 points and adds
    // 500 cents. Anything else becomes a bundle on the line.
    if (offer.bearer === 'Airtime') line.airtimeCents += offer.size;
    else line.bundles.push(newBundle(nameOf(offer), offer.bearer, offer.size, offer.days ?? 1));
    return c.json({title: 'Success'});
  });
