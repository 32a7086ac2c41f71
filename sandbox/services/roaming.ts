import {bearerGroups, type Product} from '../catalogue';
import {quantity} from '../format';
import {anyLine, body, caller, complain, header, ownLine, refuse, service, type Call} from '../http';
import {olderBearerGroups} from '../olderCatalogue';
import type {State} from '../state';
import {newBundle, type Bundle, type Line} from '../state/lines';
import {slice} from '../state/slice';
import {purchasedBundle} from './history';

const countries = {
  AQ: 'Antarctica',
  AU: 'Australia',
  BW: 'Botswana',
  FR: 'France',
  DE: 'Germany',
  KE: 'Kenya',
  MU: 'Mauritius',
  MZ: 'Mozambique',
  NA: 'Namibia',
  GB: 'United Kingdom',
  US: 'United States',
};

const WITHOUT_BUNDLES = 'AQ';

export const roamingProducts: Product[] = [
  {id: 'R1', bearer: 'Data', size: 500, days: 7, cents: 9_900},
  {id: 'R2', bearer: 'Data', size: 2048, days: 30, cents: 29_900},
  {id: 'R3', bearer: 'Voice', size: 30, days: 7, cents: 7_900},
];

const types = [
  {id: 1, index: 1, value: 'FULL', title: 'Full roaming', description: 'Calls, SMS and data while you travel.'},
  {id: 2, index: 2, value: 'SMS', title: 'SMS roaming', description: 'Send and receive SMS only.'},
];

type Roaming = {activeType?: number; change?: {to?: number; dueAt: number}; bundles: Bundle[]};

/** Roaming bundles are kept apart from the line's own: they cannot be used at home. */
export const roamingOf = slice<Line, Roaming>(({isTravelling}) => ({
  activeType: isTravelling ? 1 : undefined,
  bundles: isTravelling
    ? [newBundle('Roaming 2GB', 'Data', 2048, 24, 1536), newBundle('Roaming 500MB', 'Data', 500, -3, 0)]
    : [],
}));

/** How long the network takes over a change that it has accepted. */
export const roamingDelayOf = slice<State, {milliseconds: number}>(() => ({milliseconds: 20_000}));

function activeTypeOf(line: Line) {
  const {activeType, change} = roamingOf(line);
  return change && change.dueAt <= Date.now() ? change.to : activeType;
}

/** What the detailed list of linked numbers tells about roaming. */
export function roamingSummary(line: Line) {
  const {bundles} = roamingOf(line);
  const megabytes = bundles
    .filter(({bearer, expiresAt}) => bearer === 'Data' && expiresAt > Date.now())
    .reduce((sum, {left}) => sum + left, 0);
  const status = activeTypeOf(line)
    ? {id: 1, color: '#4CE08A', description: 'Roaming is on'}
    : {id: 0, color: '#D9DDE0', description: 'Roaming is off'};
  const totalRemaining = {...quantity('Data', megabytes), awarenessMessage: {title: 'Roaming data', subtitle: 'left'}};
  return {roaming: {status}, roamingBalance: megabytes > 0 ? {totalRemaining} : {}};
}

async function roamingChange(c: Call) {
  const line = ownLine(c);
  const sent = await body<(typeof types)[number]>(c, 'id', 'value');
  const type = types.find(({id, value}) => id === sent.id && value === sent.value) ?? complain('Unknown roaming type');
  const activeType = activeTypeOf(line);
  const dueAt = Date.now() + roamingDelayOf(c.var.state).milliseconds;
  const switchTo = (to?: number) => Object.assign(roamingOf(line), {activeType, change: {to, dueAt}});
  return {id: type.id, activeType, switchTo};
}

export const roaming = service()
  .get('/profile/v1/subscriberRoamingStatus', c => {
    const activeType = activeTypeOf(ownLine(c));
    return c.json({
      status: {name: activeType ? 'ON' : 'OFF'},
      roamingTypes: types.map(type => ({...type, active: type.id === activeType})),
    });
  })
  .post('/profile/v1/activateRoaming', async c => {
    const {id, activeType = id, switchTo} = await roamingChange(c);
    if (activeType !== id) return c.json({statusCode: '1', message: 'Another type is on'});
    switchTo(id);
    return c.json({statusCode: '0'});
  })
  .post('/profile/v1/deactivateRoaming', async c => {
    const {id, activeType, switchTo} = await roamingChange(c);
    if (activeType === id) switchTo(undefined);
    return c.json({statusCode: '0'});
  })
  .get('/accounts/v1/roamingBundle', c => c.json(roamingOf(ownLine(c)).bundles.map(purchasedBundle)))
  .get('/products/v1/countries', c => {
    caller(c);
    return c.json(Object.entries(countries).map(([countryCode, countryName]) => ({countryCode, countryName})));
  })
  .get('/products/v1/roamingCatalogue', c => {
    caller(c);
    const country = header(c, 'X-Country-Code');
    if (!(country in countries)) refuse(404, 'Unknown country');
    const offered = country === WITHOUT_BUNDLES ? [] : roamingProducts;
    if (c.req.header('X-API-VERSION') === undefined) {
      anyLine(c);
      return c.json(olderBearerGroups(offered));
    }
    header(c, 'X-API-VERSION', '2');
    const subbearers = bearerGroups(offered).flatMap(group =>
      group.subbearers.map(tab => ({...tab, name: group.bearerType})),
    );
    return c.json({
      roamingBundles: offered.length > 0 ? [[{bearerType: 'Roaming', bearerIcon: 'roaming', subbearers}]] : [],
    });
  });
