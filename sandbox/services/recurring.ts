import {randomUUID} from 'node:crypto';
import {addDays} from 'date-fns/addDays';
import {nameOf, products, validityOf, type Product} from '../catalogue';
import {quantity} from '../format';
import {body, listedLines, ownLine, refuse, segmentOf, service} from '../http';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';
import {expiryOf} from './history';

type Renewal = {id: string; product: Product; renewsAt: number};

const newRenewal = (product: Product, days = product.days): Renewal => ({
  id: randomUUID(),
  product,
  renewsAt: addDays(Date.now(), days).getTime(),
});

/** It came with a promotion, and cannot be cancelled. */
const PROMOTION: Product = {id: 'P1', bearer: 'Data', size: 250, days: 7, cents: 0};

const seeds: Record<string, string[]> = {
  27830000001: ['D3'],
  27830000050: ['D3', 'S1', 'P1'],
  27830000051: ['L2'],
};

const renewalsOf = slice(({msisdn}: Line) =>
  [...products, PROMOTION].filter(({id}) => seeds[msisdn]?.includes(id)).map(product => newRenewal(product, 21)),
);

export const renewRegularly = (line: Line, product: Product) => renewalsOf(line).push(newRenewal(product));

function recurringBundles(line: Line) {
  const renewals = renewalsOf(line);
  const periods = new Set(renewals.map(({product}) => validityOf(product)));
  const bundles = renewals.map(({id, product, renewsAt}) => ({
    name: nameOf(product),
    description: nameOf(product),
    size: product === PROMOTION ? {displayName: '250 MB promo'} : quantity(product.bearer, product.size),
    expiryDate: expiryOf(renewsAt, 'Renews'),
    msisdn: line.msisdn,
    serviceOrderId: product.id,
    provisionSequenceId: id,
  }));
  return {
    validityFilter: [...periods].map(period => ({title: period, displayName: `Renews ${period.toLowerCase()}`})),
    bundles: bundles.length > 0 ? bundles : null,
  };
}

export const recurring = service()
  .post('/recurringBundles', async c => {
    segmentOf(c);
    return c.json((await listedLines(c)).map(({line, linkedNumber}) => ({linkedNumber, ...recurringBundles(line)})));
  })
  .delete('/cancelRecurringBundle', async c => {
    const renewals = renewalsOf(ownLine(c));
    type Cancellation = Record<'bundleId' | 'name' | 'provisionSequenceId', string>;
    const sent = await body<Cancellation>(c, 'bundleId', 'name', 'provisionSequenceId');
    const index = renewals.findIndex(
      ({id, product}) => id === sent.provisionSequenceId && product.id === sent.bundleId,
    );
    if (index < 0) refuse(404, 'This number has no such recurring bundle');
    renewals.splice(index, 1);
    return c.json({message: `${sent.name} will no longer renew.`});
  });
