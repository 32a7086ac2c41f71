import type {PurchaseRequest, PurchaseResponse} from '@/core/api/records/purchase';
import {makePaymentQuery, Payment, rechargeUsingKreda} from '@/core/api/subscription';
import {change, serviceWords, type Words} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {checkOffer, judgePage, verdictIn} from '@/core/changes/verdicts';
import {textOf} from '@/core/format/values';
import {readPayer} from '@/core/homeData/selectedNumber';
import {orderNameOf, receiptFactsOf} from './purchase/orderFacts';
import {isAdvance} from './purchase/requests';

const isAccepted = ({statusMessage}: PurchaseResponse) => /^success(ful)?\.?$/i.test(textOf(statusMessage).trim());

/** An order that is paid on a page costs nothing before that has opened. */
const judgeCheckout = (reply: PurchaseResponse) => judgePage(reply, isAccepted(reply), {screen: 'payment'});

/** The members with which the service tells of a purchase, one of them at least when it says no more than that. */
const OF_PURCHASE = ['redirect', 'title', 'message', 'productInfo', 'beneficiaryInfo', 'paymentInfo'] as const;

function judgeOrder(reply: PurchaseResponse) {
  if (reply.redirect) return judgeCheckout(reply);
  if (isAccepted(reply)) return 'done';
  // Some answers say what happened in their title alone.
  const verdict = verdictIn({...reply, statusMessage: reply.statusMessage || reply.title});
  // Money was taken, whatever went wrong then.
  if (verdict === 'refused' && reply.paymentInfo) return 'unconfirmed';
  if (verdict !== 'done') return verdict;
  return !reply.statusMessage && OF_PURCHASE.some(name => reply[name] != null) ? 'done' : 'unconfirmed';
}

/** A bundle without an id would be paid and come as airtime. */
const checkBundle = ({bundleId, bundlePrice}: PurchaseRequest) =>
  checkOffer(Boolean(bundleId), bundlePrice.displayName);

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
  send(order: PurchaseRequest & {paymentMethod: string}) {
    checkBundle(order);
    return Payment(order, readPayer().msisdn, readPayer().sub);
  },
  judge: judgeOrder,
  words: {done, refused},
});

/** The advance catalogue may also hold ordinary bundles, which are paid for. */
export const takeAdvance = change({
  lock: SPENDING,
  about: orderNameOf,
  send(order: PurchaseRequest) {
    checkBundle(order);
    return isAdvance(order)
      ? rechargeUsingKreda(order, readPayer().msisdn)
      : makePaymentQuery(order, readPayer().msisdn, readPayer().sub);
  },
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
