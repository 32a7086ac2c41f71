import {addHours} from 'date-fns/addHours';
import {ADVANCE_LIMIT_CENTS} from '../balances';
import {catalogueBundle, nameOf, products, type Product} from '../catalogue';
import {rand} from '../format';
import {body, complain, header, ownLine, refuse, service} from '../http';
import {withFilters} from '../olderCatalogue';
import type {State} from '../state';
import {newBundle, type Line} from '../state/lines';
import {slice} from '../state/slice';
import {historyOf} from './history';

/** PIN and worth in cents. Each works once. */
export const demoVouchers = {'1111222233334444': 2_000, '5555666677778888': 5_000, '1234123412341234': 10_000};

const WRONG_VOUCHERS_ALLOWED = 3;
const ADVANCE_FEE_CENTS = 100;

const unusedVouchersOf = slice<State, Map<string, number>>(() => new Map(Object.entries(demoVouchers)));
const attemptsOf = slice<Line, {wrong: number; barredUntil: number}>(() => ({wrong: 0, barredUntil: 0}));

/** Adds airtime. What is owed for an advance is repaid first. */
export function topUp(line: Line, cents: number) {
  const repaid = Math.min(line.advanceDueCents, cents);
  line.advanceDueCents -= repaid;
  line.airtimeCents += cents - repaid;
  historyOf(line).recharges.push({cents, at: Date.now()});
}

const voucherReply = (status: string, title: string, description: string, icon = 'Fault') => ({
  status,
  title,
  message: title,
  description,
  icon,
});

function redeemVoucher(state: State, line: Line, pin: string) {
  const attempts = attemptsOf(line);
  const barred = voucherReply('voucherPinBarred', 'You have entered too many wrong PINs.', 'Try again in 24 hours.');
  if (attempts.barredUntil > Date.now()) return barred;

  const cents = unusedVouchersOf(state).get(pin);
  if (cents) {
    unusedVouchersOf(state).delete(pin);
    attempts.wrong = 0;
    topUp(line, cents);
    const description = `You have recharged with ${rand(cents).displayName}.`;
    return voucherReply('voucherPinSuccess', 'Your voucher has been redeemed.', description, 'VoucherSuccess');
  }
  if (pin in demoVouchers) return voucherReply('voucherPinRedeemed', 'This voucher has been used.', 'Try another one.');
  if (++attempts.wrong < WRONG_VOUCHERS_ALLOWED) {
    return voucherReply('voucherPinInvalid', 'This voucher PIN is not valid.', 'Check the PIN and try again.');
  }
  Object.assign(attempts, {wrong: 0, barredUntil: addHours(Date.now(), 24).getTime()});
  return barred;
}

/** Airtime, or a bundle of the catalogue, to be paid for later. */
type Advance = {id: string; cents: number; product?: Product};

const advances = (): Advance[] => [
  ...[1_000, 2_000, ADVANCE_LIMIT_CENTS].map(cents => ({id: `advance-${cents}`, cents})),
  ...products
    .filter(({cents, deal, group}) => !deal && !group && cents <= ADVANCE_LIMIT_CENTS)
    .map(product => ({id: `advance-${product.id}`, cents: product.cents, product})),
];

const airtimeBundle = (cents: number) => ({
  bundleType: 'Airtime',
  description: 'Airtime',
  size: rand(cents),
  cost: rand(cents),
  validity: {filter: 'No expiry', displayName: 'No expiry'},
});

const advanceBundle = ({id, cents, product}: Advance) => ({
  ...(product ? catalogueBundle(product) : airtimeBundle(cents)),
  id,
  productId: id,
  bundleOrigin: 'ADVANCE',
  serviceFee: rand(ADVANCE_FEE_CENTS),
  reProvisionFrequencyV2: [{name: 'Once-off', description: 'Repaid by your next recharge.'}],
});

/** The advance that the ordinary catalogue offers among its data bundles. */
export const listedAdvance = () => advanceBundle(advances().find(({product}) => product)!);

export const isAdvance = (id?: string | null) => advances().some(advance => advance.id === id);

export const mayBorrow = (line: Line) => line.kind === 'prepaid' && line.advanceDueCents === 0;

/** Gives the advance, and says so. */
export function lend(line: Line, bundleId?: string | null) {
  const {cents, product} = advances().find(({id}) => id === bundleId) ?? refuse(404, 'Unknown advance');
  if (!mayBorrow(line)) refuse(409, 'This number does not qualify for an advance now');
  if (product) line.bundles.push(newBundle(nameOf(product), product.bearer, product.size, product.days));
  else line.airtimeCents += cents;
  line.advanceDueCents = cents + ADVANCE_FEE_CENTS;
  return {
    statusMessage: 'Success',
    redirect: false,
    message: 'Your advance was successful.',
    title: 'Summary',
    icon: 'TickLarge',
    productInfo: {label: 'Product', value: product ? nameOf(product) : `${rand(cents).displayName} airtime`},
    validityInfo: {label: 'Repaid by', value: 'Your next recharge'},
    beneficiaryInfo: {label: 'Number', value: line.msisdn},
    paymentInfo: {label: 'You owe', value: rand(line.advanceDueCents).displayName},
  };
}

/** Airtime by voucher, and advances. */
export const recharge = service()
  .post('/subscription/v1/voucherPinRecharge', async c => {
    const line = ownLine(c);
    const {voucherPin} = await body<{voucherPin: string}>(c, 'voucherPin');
    if (!/^\d{16}$/.test(voucherPin)) complain('A voucher PIN has 16 digits');
    return c.json(redeemVoucher(c.var.state, line, voucherPin));
  })
  .get('/products/v1/advanceCatalogue', c => {
    const bundles = mayBorrow(ownLine(c)) ? advances().map(advanceBundle) : [];
    const groups = [...new Set(bundles.map(({bundleType}) => bundleType))].map(name => ({
      name,
      bundles: bundles.filter(({bundleType}) => bundleType === name),
    }));
    if (header(c, 'X-API-VERSION', /^[12]$/) === '1') {
      return c.json(withFilters(bundles.map(bundle => ({...bundle, reProvisionFrequencyV2: [{name: 'Onceoff'}]}))));
    }
    const subbearers = groups.map(({name, bundles}) => ({name, bundlesData: [{validity: 'Pay later', bundles}]}));
    return c.json({kredaBundles: groups.length > 0 ? [{bearerType: 'Kreda', bearerIcon: 'kreda', subbearers}] : []});
  })
  .post('/subscription/v1/loan', async c => {
    const {bundleId} = await body<Record<'bundleId' | 'beneficiaryId', string>>(c, 'bundleId', 'beneficiaryId');
    return c.json(lend(ownLine(c), bundleId));
  });
