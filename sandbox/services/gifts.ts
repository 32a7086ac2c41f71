import {addDays} from 'date-fns/addDays';
import {day, quantity} from '../format';
import {body, complain, ownLine, refuse, service} from '../http';
import {newBundle, type Line} from '../state/lines';
import {slice} from '../state/slice';

const MEGABYTES = 250;
const DAYS = 7;

type Gift = {redeemId: string; expiresAt: number; claimedAt?: number};

const newGift = (redeemId: string, days: number): Gift => ({redeemId, expiresAt: addDays(Date.now(), days).getTime()});

const giftsOf = slice(({unclaimedGifts: count}: Line) => [
  ...Array.from({length: count}, (_, index) => newGift(`gift-${index + 1}`, 14)),
  ...(count > 0 ? [newGift('gift-missed', -10)] : []),
]);

const isOpen = ({claimedAt, expiresAt}: Gift) => !claimedAt && expiresAt > Date.now();

const giftRecord = ({redeemId, expiresAt, claimedAt}: Gift) => ({
  redeemId,
  size: quantity('Data', MEGABYTES),
  description: 'A thank-you from Orvane',
  validity: {displayName: `${DAYS} Days`},
  expiryDate: day(expiresAt),
  redeemedDate: claimedAt && day(claimedAt),
  redeemCost: null,
});

export const gifts = service()
  .get('/myGifts', c => {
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
      giftsOf(line).find(each => each.redeemId === redeemId && isOpen(each)) ??
      refuse(409, {message: 'This gift is no longer available.', description: 'It has been claimed or has expired.'});
    gift.claimedAt = Date.now();
    line.bundles.push(newBundle(`Gift ${MEGABYTES}MB`, 'Data', MEGABYTES, DAYS));
    const description = `${MEGABYTES}MB has been added to your data.`;
    return c.json({status: 'Success', message: 'Your gift has been claimed.', description});
  });
