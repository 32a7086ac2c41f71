import type {PurchaseRequest, PurchaseResponse} from '@/core/api/records/purchase';
import {makePaymentQuery, Payment, rechargeUsingKreda} from '@/core/api/subscription';
import {change, serviceWords, type Words} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {judgePage} from '@/core/changes/verdicts';
import {lower, textOf} from '@/core/format/values';
import {isRefusal} from '@/core/gateway/replies';
import {readPayer} from '@/core/homeData/selectedNumber';
import {orderNameOf, receiptFactsOf} from './purchase/orderFacts';
import {isAdvance} from './purchase/requests';

const isAccepted = ({statusMessage}: PurchaseResponse) => lower(statusMessage) === 'success';

/** An order that is paid on a page costs nothing before that has opened. */
const judgeCheckout = (reply: PurchaseResponse) => judgePage(reply, isAccepted(reply), {screen: 'payment'});

function judgeOrder(reply: PurchaseResponse) {
  if (reply.redirect) return judgeCheckout(reply);
  if (reply.statusMessage == null || isAccepted(reply)) return 'done';
  return isRefusal(reply) ? 'refused' : 'unconfirmed';
}

const GLITCH = {title: 'There was a technical glitch.', description: 'Please try and recharge again later.'};

const refused = (error: unknown) => serviceWords(error, GLITCH);

function done(reply: PurchaseResponse | null, order: PurchaseRequest): Words {
  const [title = 'Your purchase was successful.', description = ''] = [reply?.title, reply?.message]
    .map(textOf)
    .filter(Boolean);
  const lines = receiptFactsOf(reply, order).flatMap(([label, value]) => (value ? `${label}: ${value}` : []));
  return {title, description, subDescription: lines.join('\n')};
}

/** An empty `paymentMethod` pays at once. */
export const payForBundle = change({
  lock: SPENDING,
  about: orderNameOf,
  send: (order: PurchaseRequest & {paymentMethod: string}) => Payment(order, readPayer().msisdn, readPayer().sub),
  judge: judgeOrder,
  words: {done, refused},
});

/** The advance catalogue may also hold ordinary bundles, which are paid for. */
export const takeAdvance = change({
  lock: SPENDING,
  about: orderNameOf,
  send: (order: PurchaseRequest) =>
    isAdvance(order)
      ? rechargeUsingKreda(order, readPayer().msisdn)
      : makePaymentQuery(order, readPayer().msisdn, readPayer().sub),
  judge: (reply, order) => (isAdvance(order) && reply.message === '' ? 'unconfirmed' : judgeOrder(reply)),
  words: {done, refused},
});

/** Airtime is only ever paid on the page that this opens, so a lost answer has cost nothing. */
export const buyAirtime = change({
  lock: SPENDING,
  about: ({bundlePrice}) => `${bundlePrice.displayName} airtime`,
  send: (order: PurchaseRequest) => makePaymentQuery(order, readPayer().msisdn, readPayer().sub),
  judge: judgeCheckout,
  words: {refused, unconfirmed: () => GLITCH},
});
