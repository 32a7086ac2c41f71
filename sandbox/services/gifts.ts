/*
 * Gives a line a made-up set of gifts and lets its owner claim the open ones. The set is built
 * from the line's counts of unclaimed and claimed gifts, and a claim marks the stored gift, so the
 * lists, the winner flag and the notices follow from the same objects. A claim may cost airtime,
 * and it ends in more airtime or in a bundle of seven days.
 */
import {addDays} from 'date-fns/addDays';
import {day, quantity, rand} from '../format';
import {body, complain, ownLine, refuse, service} from '../http';
import {findLine, type State} from '../state';
import {newBundle, type Bearer, type Line} from '../state/lines';
import {slice} from '../state/slice';
import type {Notice} from '../state/users';

const DAYS = 7;

/** Airtime is counted in cents, and so is the price. */
type Kind = {
  bearer: Bearer | 'Airtime';
  size: number;
  description: string;
  name?: string;
  tag?: string;
  cents?: number;
};

type Gift = Kind & {redeemId: string; expiresAt: number; claimedAt?: number};

const kinds: Kind[] = [
  {bearer: 'Data', size: 250, description: 'A thank-you from Orvane'},
  {bearer: 'Data', size: 1024, description: 'A week of data at a friendly price', tag: 'Just for you', cents: 500},
  {
    bearer: 'Voice',
    size: 300,
    description: 'You won 300 minutes to any network',
    name: 'Kilomark prize',
    tag: 'Winner',
  },
  {bearer: 'Airtime', size: 1_000, description: 'Airtime for your birthday'},
];

const inDays = (days: number) => addDays(Date.now(), days).getTime();

/**
 * The kinds repeat in order: with a count of 5, gift-5 is of the same kind as gift-1. Each gift is
 * a fresh copy, so that a claim marks one gift and not its kind.
 */
const someGifts = (count: number, prefix: string, facts: Pick<Gift, 'expiresAt' | 'claimedAt'>) =>
  Array.from({length: count}, (_, n): Gift => ({
    ...kinds[n % kinds.length]!,
    ...facts,
    redeemId: `${prefix}-${n + 1}`,
  }));

const giftsOf = slice(({unclaimedGifts, claimedGifts = 0}: Line) => [
  ...someGifts(unclaimedGifts, 'gift', {expiresAt: inDays(14)}),
  ...someGifts(claimedGifts, 'claimed', {expiresAt: inDays(-20), claimedAt: inDays(-30)}),
  ...someGifts(Math.min(unclaimedGifts, 1), 'missed', {expiresAt: inDays(-10)}),
]);

/**
 * Expiry is judged at each call, so a gift closes by time without any write.
 */
const isOpen = ({claimedAt, expiresAt}: Gift) => !claimedAt && expiresAt > Date.now();

const openGift = (line: Line, redeemId: string) =>
  giftsOf(line).find(gift => gift.redeemId === redeemId && isOpen(gift));

/** A named prize waits to be claimed. */
export const isWinner = (line: Line) => giftsOf(line).some(gift => gift.name && isOpen(gift));

/**
 * For airtime the size is in cents, otherwise in the bearer's own unit, so the two need different
 * formatters.
 */
const sizeOf = ({bearer, size}: Gift) => (bearer === 'Airtime' ? rand(size) : quantity(bearer, size));

const giftRecord = (gift: Gift) => ({
  redeemId: gift.redeemId,
  name: gift.name,
  tag: gift.tag,
  size: sizeOf(gift),
  description: gift.description,
  validity: {displayName: `${DAYS} Days`},
  expiryDate: day(gift.expiresAt),
  redeemedDate: gift.claimedAt && day(gift.claimedAt),
  redeemCost: gift.cents ? {...rand(gift.cents), value: (gift.cents / 100).toFixed(2)} : null,
});

/** A notice of a gift carries the whole gift, and goes with it. Any other notice stays as it is. */
export function withItsGift(state: State, notice: Notice): Notice[] {
  if (typeof notice.redeemId !== 'string') return [notice];
  const {redeemId, ...card} = notice;
  const line = findLine(state, String(notice.msisdn));
  const gift = line && openGift(line, redeemId);
  // The array lets a notice vanish: once its gift is claimed or expired, or its number is unknown,
  // the result is empty.
  return gift ? [{...card, content: giftRecord(gift)}] : [];
}

export const gifts = service()
  .get('/myGifts', c => {
    // A claimed gift stays among the claimed ones when its expiry date passes; the expired list
    // holds unclaimed gifts only.
    const all = giftsOf(ownLine(c));
    return c.json({
      unclaimedGiftsCount: all.filter(isOpen).length,
      unclaimedGifts: all.filter(isOpen).map(giftRecord),
      claimedGifts: all.filter(gift => gift.claimedAt).map(giftRecord),
      expiredGifts: all.filter(gift => !gift.claimedAt && !isOpen(gift)).map(giftRecord),
    });
  })
  .post('/redeemGift', async c => {
    const line = ownLine(c);
    const {msisdn, redeemId} = await body<{msisdn: string; redeemId: string}>(c, 'msisdn', 'redeemId');
    if (msisdn !== line.msisdn) complain('The msisdn is not that of X-Customer-Id');
    const gift =
      openGift(line, redeemId) ??
      refuse(409, {message: 'This gift is no longer available.', description: 'It has been claimed or has expired.'});
    // From finding the gift to marking it there is no await, so two requests cannot both claim it.
    // The airtime check has to stay before the first write: with 499 cents, the gift at 500 is
    // refused and stays open.
    const {bearer, size, cents = 0} = gift;
    if (line.airtimeCents < cents)
      refuse(402, {message: 'You don’t have enough airtime.', description: 'Recharge and try again.'});
    const name = sizeOf(gift).displayName.replace('.00', '');
    gift.claimedAt = Date.now();
    line.airtimeCents -= cents;
    if (bearer === 'Airtime') line.airtimeCents += size;
    else line.bundles.push(newBundle(`Gift ${name}`, bearer, size, DAYS));
    return c.json({status: 'Success', message: 'Your gift has been claimed.', description: `${name} has been added.`});
  });
