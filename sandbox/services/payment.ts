/*
 * Prices a purchase, takes the money and delivers the goods. Goods carry a deliver function, and
 * nothing reaches a line until it is called. Paying from a balance charges the payer and calls it
 * at once, while paying by card stores the goods as an open order and answers with the address of
 * the checkout page. The payer is the caller's own line and the beneficiary may be another, so
 * charges and deliveries can touch different lines.
 */
import {randomUUID} from 'node:crypto';
import {findProduct, mayRecur, nameOf, validityOf} from '../catalogue';
import {rand} from '../format';
import {bearerUser, body, header, originOf, ownLine, refuse, service, type Call} from '../http';
import {olderProducts} from '../olderCatalogue';
import {findPlan} from '../plans';
import type {Order} from '../state';
import {newBundle, type Line} from '../state/lines';
import {findRecipient} from '../state/recipients';
import {historyOf} from './history';
import {isAdvance, lend, topUp} from './recharge';
import {renewRegularly} from './recurring';
import {roamingOf, roamingProducts} from './roaming';

type Purchase = {
  beneficiaryId: string;
  bundleId?: string | null;
  bundleOrigin?: string;
  bundlePrice: {value: number | string};
  paymentMethod?: string;
  rechargeType?: string;
};

/**
 * The goods hold all that an order needs except its status, which checkout adds.
 */
type Goods = Omit<Order, 'status'> & {validity?: string; isCardOnly?: boolean};

/**
 * The line here is the beneficiary's. A bill payment, airtime, a bundle and its renewal all land
 * there, not on the payer's line.
 */
function goodsOf({bundleId, bundleOrigin, bundlePrice, rechargeType = ''}: Purchase, line: Line): Goods {
  // The price comes in rand, as a number or a string. Rounding is needed because 19.99 * 100 gives
  // 1998.9999999999998, which would not equal a catalogue price of 1999.
  const cents = Math.round(Number(bundlePrice.value) * 100);
  // Written as a negation so that NaN, from a price that is no number, is refused along with zero
  // and negative amounts.
  if (!(cents > 0)) refuse(400, 'The price is no amount');
  if (bundleOrigin === 'BILLING') {
    if (cents > line.overdueCents) refuse(400, 'That is more than is overdue');
    return {title: 'Bill payment', cents, deliver: () => (line.overdueCents -= cents)};
  }
  // No bundleId, whether missing, null or empty, means airtime for any positive amount. Bill
  // payments have to be sorted out before this, as they need no bundleId either.
  if (!bundleId) return {title: 'Airtime', cents, deliver: () => topUp(line, cents)};
  const product =
    findProduct(bundleId) ??
    [...roamingProducts, ...olderProducts].find(({id}) => id === bundleId) ??
    refuse(404, 'Unknown bundle');
  // The price is sent by the app, so it has to match the catalogue to the cent before it is
  // charged.
  if (product.cents !== cents) refuse(400, 'The price is not that of the catalogue');
  const title = nameOf(product);
  return {
    title,
    cents,
    validity: validityOf(product),
    isCardOnly: product.isCardOnly,
    deliver() {
      // Roaming bundles are kept apart from the line's ordinary ones. The test is by object
      // identity, so the product must be the very entry of roamingProducts and not a copy.
      const {bundles} = roamingProducts.includes(product) ? roamingOf(line) : line;
      bundles.push(newBundle(title, product.bearer, product.size, product.days));
      // A product with an extra gives a second bundle under the same title and for the same number
      // of days.
      if (product.extra) bundles.push(newBundle(title, product.extra.bearer, product.extra.size, product.days));
      // Accepts recurring, autorenew and auto-renew in any case. The default of an empty
      // rechargeType matches none of them.
      if (mayRecur(product) && /^(recurring|auto-?renew)$/i.test(rechargeType)) renewRegularly(line, product);
    },
  };
}

/** Takes the price from the payer and says from where. A point is worth one cent. */
function charge(payer: Line, method: string, cents: number) {
  // A postpaid payer has no airtime balance to check here: the price just raises the bill.
  if (method === 'airtime' && payer.kind === 'postpaid') {
    payer.billCents += cents;
    return 'Added to your bill';
  }
  const [purse, label] = purses[method] ?? refuse(400, 'Unknown payment method');
  // Compares before taking anything, so a refusal leaves the balance as it was. A balance equal to
  // the price passes and ends at zero.
  if (payer[purse] < cents) {
    const description = `Your ${label} balance is too low for this purchase.`;
    const title = 'Insufficient funds';
    refuse(402, {title, message: title, description, dsResponse: {statusMessage: description}});
  }
  payer[purse] -= cents;
  return label;
}

/**
 * Each method names the field of the line that pays and the label shown for it. All three fields
 * can be compared with a price in cents, points included.
 */
const purses: Record<string, ['airtimeCents' | 'walletCents' | 'points', string]> = {
  airtime: ['airtimeCents', 'Airtime'],
  kuvo: ['walletCents', 'Kuvo'],
  loyalty: ['points', 'HelvoBucks'],
};

/** Opens an order and answers with the page on which it is paid by card. */
export function checkout(c: Call, goods: Goods) {
  const id = randomUUID();
  c.var.state.orders.set(id, {...goods, status: 'open'});
  return c.json({statusMessage: 'Success', redirect: true, orderRedirectUrl: `${originOf(c)}/pages/checkout/${id}`});
}

async function purchaseOf(c: Call) {
  const payer = ownLine(c);
  header(c, 'X-Auth-Id', bearerUser(c).id);
  const purchase = await body<Purchase>(c, 'beneficiaryId', 'bundlePrice');
  const beneficiary = findRecipient(c.var.state, purchase.beneficiaryId) ?? refuse(404, 'Unknown beneficiary');
  const goods = goodsOf(purchase, beneficiary);
  // The history is written on delivery, so an order that is opened but not paid leaves no trace in
  // it.
  function deliver() {
    goods.deliver();
    historyOf(payer).boughtFor.push(beneficiary.msisdn);
  }
  // The wrapped deliver has to come after the spread, or the plain one from goodsOf would win and
  // the history would miss the purchase.
  return {payer, purchase, goods: {...goods, deliver}};
}

export const payment = service()
  .post('/makePayment', async c => checkout(c, (await purchaseOf(c)).goods))
  .post('/payment', async c => {
    const {bundleId} = await body<Purchase>(c);
    // An advance is settled before purchaseOf, which would demand a beneficiary and a price. For
    // other purchases purchaseOf reads the body a second time, so body has to allow that.
    if (isAdvance(bundleId)) return c.json(lend(ownLine(c), bundleId));
    const {payer, purchase, goods} = await purchaseOf(c);
    // Without a stated method, a bundle is paid with airtime unless it is card-only, and airtime
    // itself is paid by card.
    const method = purchase.paymentMethod || (bundleId && !goods.isCardOnly ? 'airtime' : 'card');
    if (method === 'card') return checkout(c, goods);
    const paidWith = charge(payer, method, goods.cents);
    // Comes after charge, which refuses when funds are short, so nothing is delivered unpaid.
    goods.deliver();
    return c.json({
      statusMessage: 'Success',
      redirect: false,
      message: 'Your purchase was successful.',
      title: 'Summary',
      icon: 'TickLarge',
      productInfo: {label: 'Product', value: goods.title},
      validityInfo: {label: 'Validity', value: goods.validity?.toUpperCase() ?? 'No expiry'},
      beneficiaryInfo: {label: 'Number', value: purchase.beneficiaryId},
      paymentInfo: {label: paidWith, value: rand(goods.cents).displayName},
    });
  })
  .post('/plexanoPayment', c => {
    const line = ownLine(c);
    header(c, 'X-PricePlan-Id');
    // The amount is the price of the plan, and the line's open bill is used just when the plan is
    // not found.
    const cents = findPlan(line.plan.id)?.cents ?? line.billCents;
    const user = bearerUser(c);
    // Clears the bill and the missed-payment notices of this number. The same user's notices for
    // other numbers stay.
    const deliver = () => {
      line.billCents = 0;
      user.notices = user.notices.filter(
        each => each.appletId !== 'MISSED_PAYMENT_APPLET' || each.msisdn !== line.msisdn,
      );
    };
    return checkout(c, {title: line.plan.name, cents, deliver});
  });

export const paymentMethods = service().post('/paymentMethods', async c => {
  const {kind, walletCents, points} = ownLine(c);
  const {bundleId} = await body<Purchase>(c, 'beneficiaryId', 'bundlePrice');
  // Both variants are sent with the value airtime. It is charge that tells a bill from a balance,
  // by the kind of the payer.
  const own =
    kind === 'postpaid'
      ? {title: 'Add to bill', icon: 'Bill', description: 'Pay with your next bill'}
      : {title: 'Airtime', icon: 'Airtime', description: 'Pay with your airtime'};
  // The conditions yield null, an empty string or 0 when they fail, and the filter drops those.
  // With no bundleId and an empty wallet, the bank card is all that is left.
  return c.json(
    [
      // Airtime cannot buy airtime.
      bundleId && {value: 'airtime', ...own},
      {value: 'card', title: 'Bank Card', icon: 'CardFront', description: 'Debit or credit card'},
      walletCents && {value: 'kuvo', title: 'Kuvo', icon: 'Recharge', description: 'available'},
      bundleId && points && {value: 'loyalty', title: 'HelvoBucks', icon: 'Star', description: 'available'},
    ].filter(Boolean),
  );
});
