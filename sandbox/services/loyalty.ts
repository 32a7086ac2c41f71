import {addMonths} from 'date-fns/addMonths';
import {endOfMonth} from 'date-fns/endOfMonth';
import {format} from 'date-fns/format';
import {catalogueBundle, nameOf, olderBearerGroups, type Product} from '../catalogue';
import {body, complain, ownLine, refuse, service} from '../http';
import {newBundle, type Line} from '../state/lines';
import {slice} from '../state/slice';

const WELCOME_POINTS = 500;

/** A point is worth one cent, so the price in cents is the price in points. */
const offers: Product[] = [
  {id: 'L1', bearer: 'Data', size: 100, days: 1, cents: 400},
  {id: 'L2', bearer: 'Data', size: 500, days: 7, cents: 1_200},
  {id: 'L3', bearer: 'Data', size: 2048, days: 30, cents: 7_500},
  {id: 'L4', bearer: 'Voice', size: 15, days: 1, cents: 500},
  {id: 'L5', bearer: 'SMS', size: 20, days: 7, cents: 300},
];

export const membershipOf = slice(({points}: Line) => ({isRegistered: points > 0, wasWelcomed: points > 0}));

const formatPoints = (points: number) => String(points).replace(/\B(?=(\d{3})+$)/g, ' ');

const offerBundle = (offer: Product) => ({
  ...catalogueBundle(offer),
  cost: {value: offer.cents, uom: 'HelvoBucks', displayName: `${formatPoints(offer.cents)} HelvoBucks`},
});

function pointsBalance(line: Line) {
  if (!membershipOf(line).isRegistered) return {registered: false, value: 0, displayName: '0'};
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
    if (sent.tsAndCsAccepted !== true) refuse(400, 'The terms must be accepted');
    const membership = membershipOf(line);
    if (!membership.wasWelcomed) line.points += WELCOME_POINTS;
    Object.assign(membership, {isRegistered: true, wasWelcomed: true});
    return c.json({status: 'Success'});
  })
  .post('/profile/v1/deRegisterLoyalty', c => {
    const line = ownLine(c);
    membershipOf(line).isRegistered = false;
    line.points = 0;
    return c.json({status: 'Success'});
  })
  .get('/products/v1/loyaltyOffers', c => {
    ownLine(c);
    return c.json(
      olderBearerGroups(offers).map(({bundleType, bearerIcon, filters}) => ({
        bundleType,
        bearerIcon,
        filters,
        bundles: offers.filter(({bearer}) => bearer === bundleType).map(offerBundle),
      })),
    );
  })
  .post('/subscription/v1/purchaseLoyaltyOffers', async c => {
    const line = ownLine(c);
    const {productId} = await body<Record<'productId' | 'bundleType', string>>(c, 'productId', 'bundleType');
    const offer = offers.find(({id}) => id === productId) ?? refuse(404, 'Unknown offer');
    if (!membershipOf(line).isRegistered || line.points < offer.cents) refuse(402, {title: 'Insufficient HelvoBucks'});
    line.points -= offer.cents;
    line.bundles.push(newBundle(nameOf(offer), offer.bearer, offer.size, offer.days));
    return c.json({title: 'Success'});
  });
