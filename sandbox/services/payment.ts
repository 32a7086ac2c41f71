import {randomUUID} from 'node:crypto';
import {nameOf, products} from '../catalogue';
import {rand} from '../format';
import {bearerUser, body, header, originOf, ownLine, refuse, service, type Call} from '../http';
import {findLine} from '../state';
import {newBundle, type Line} from '../state/lines';

type Purchase = {
  beneficiaryId: string;
  bundleId?: string | null;
  bundleOrigin?: string;
  bundlePrice: {value: number | string};
  paymentMethod?: string;
};

type Goods = {title: string; cents: number; deliver: () => void};

function goodsOf({bundleId, bundleOrigin, bundlePrice}: Purchase, line: Line): Goods {
  const cents = Math.round(Number(bundlePrice.value) * 100);
  if (!(cents > 0)) refuse(400, 'The price is no amount');
  if (bundleOrigin === 'BILLING') return {title: 'Bill payment', cents, deliver: () => (line.billCents -= cents)};
  if (!bundleId) return {title: 'Airtime', cents, deliver: () => (line.airtimeCents += cents)};
  const product = products.find(({id}) => id === bundleId) ?? refuse(404, 'Unknown bundle');
  if (product.cents !== cents) refuse(400, 'The price is not that of the catalogue');
  const title = nameOf(product);
  return {title, cents, deliver: () => line.bundles.push(newBundle(title, product.bearer, product.size, product.days))};
}

/** Takes the price from the payer and says from where. A point is worth one cent. */
function charge(payer: Line, method: string, cents: number) {
  if (method === 'airtime' && payer.kind === 'postpaid') {
    payer.billCents += cents;
    return 'Added to your bill';
  }
  const [purse, label] = purses[method] ?? refuse(400, 'Unknown payment method');
  if (payer[purse] < cents) {
    const description = `Your ${label} balance is too low for this purchase.`;
    const title = 'Insufficient funds';
    refuse(402, {title, message: title, description, dsResponse: {statusMessage: description}});
  }
  payer[purse] -= cents;
  return label;
}

const purses: Record<string, ['airtimeCents' | 'walletCents' | 'points', string]> = {
  airtime: ['airtimeCents', 'Airtime'],
  kuvo: ['walletCents', 'Kuvo'],
  loyalty: ['points', 'HelvoBucks'],
};

function checkout(c: Call, goods: Goods) {
  const id = randomUUID();
  c.var.state.orders.set(id, {...goods, status: 'open'});
  return c.json({statusMessage: 'Success', redirect: true, orderRedirectUrl: `${originOf(c)}/pages/checkout/${id}`});
}

async function purchaseOf(c: Call) {
  const payer = ownLine(c);
  header(c, 'X-Auth-Id', bearerUser(c).id);
  const purchase = await body<Purchase>(c, 'beneficiaryId', 'bundlePrice');
  const beneficiary = findLine(c.var.state, purchase.beneficiaryId) ?? refuse(404, 'Unknown beneficiary');
  return {payer, purchase, goods: goodsOf(purchase, beneficiary)};
}

export const payment = service()
  .post('/makePayment', async c => checkout(c, (await purchaseOf(c)).goods))
  .post('/payment', async c => {
    const {payer, purchase, goods} = await purchaseOf(c);
    const method = purchase.paymentMethod || (purchase.bundleId ? 'airtime' : 'card');
    if (method === 'card') return checkout(c, goods);
    const paidWith = charge(payer, method, goods.cents);
    goods.deliver();
    return c.json({
      statusMessage: 'Success',
      redirect: false,
      message: 'Your purchase was successful.',
      title: 'Summary',
      icon: 'TickLarge',
      productInfo: {label: 'Product', value: goods.title},
      beneficiaryInfo: {label: 'Number', value: purchase.beneficiaryId},
      paymentInfo: {label: paidWith, value: rand(goods.cents).displayName},
    });
  })
  .post('/plexanoPayment', c => {
    const line = ownLine(c);
    header(c, 'X-PricePlan-Id');
    return checkout(c, {title: line.plan.name, cents: line.billCents, deliver: () => (line.billCents = 0)});
  });
