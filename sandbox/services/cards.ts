/*
 * Keeps a wallet of payment cards for each user and lists, adds and deletes them. A card is either
 * general or bound by its ppid to one flexible plan, and that difference decides what is shown,
 * replaced and deleted. Adding goes through the checkout, which gets a callback that stores the
 * card.
 */
import {randomUUID} from 'node:crypto';
import {addYears} from 'date-fns/addYears';
import {format} from 'date-fns/format';
import {bearerUser, body, complain, header, ownLine, refuse, service, type Call} from '../http';
import {ppidOf} from '../plans';
import {slice} from '../state/slice';
import type {User} from '../state/users';
import {checkout} from './payment';

const CARD_CHECK_CENTS = 100;

/** A card with a `ppid` pays that flexible plan. */
type Card = {token: string; number: string; ppid?: string};

const newCard = (number: string, ppid?: string): Card => ({token: randomUUID(), number, ppid});

/**
 * These are functions so that each call makes new cards with their own random tokens. A user
 * without an entry starts with no cards.
 */
const seeds: Record<string, () => Card[]> = {
  prepaid: () => [newCard('5555555555554444')],
  postpaid: () => [newCard('4242424242424242'), newCard('5555555555554444')],
  flexible: () => [newCard('4242424242424242', 'PPID0000033')],
};

const walletOf = slice((user: User) => ({cards: seeds[user.id]?.() ?? []}));

const savedCard = ({token, number, ppid}: Card, {profile, email}: User) => ({
  cardTokenisedValue: token,
  cardNumber: number.slice(-4).padStart(16, '*'),
  cardType: 'Debit',
  cardIssuer: number.startsWith('4') ? 'Visa' : 'Mastercard',
  firstName: profile.displayName,
  surname: 'Demo',
  expiryDate: format(addYears(Date.now(), 2), 'MM/yy'),
  email,
  plexano: Boolean(ppid),
});

function cardHolder(c: Call, ppid?: string) {
  const line = ownLine(c);
  // Without a ppid this check is skipped; with one, it must be that of the caller's line.
  if (ppid !== undefined && ppid !== ppidOf(line)) refuse(404, 'Unknown payment profile');
  const user = bearerUser(c);
  header(c, 'X-Auth-Id', user.id);
  return user;
}

/** The card is saved once it has passed the checkout page. A flexible plan has one card, so a new one replaces it. */
function addCard(c: Call, ppid?: string) {
  const wallet = walletOf(cardHolder(c, ppid));
  return checkout(c, {
    title: 'Card check',
    cents: CARD_CHECK_CENTS,
    deliver(number = '') {
      // With a ppid, the plan's card goes whatever its number. Without one, only a general card
      // with the same number goes, so a plan's card with that number stays.
      const isReplaced = (card: Card) => card.ppid === ppid && (ppid !== undefined || card.number === number);
      wallet.cards = [...wallet.cards.filter(card => !isReplaced(card)), newCard(number, ppid)];
    },
  });
}

export const cards = service()
  .get('/cardDetails', c => {
    const ppid = c.req.query('ppid');
    const user = cardHolder(c, ppid);
    const shown = walletOf(user).cards.filter(card => !card.ppid || card.ppid === ppid);
    return c.json(shown.map(card => savedCard(card, user)));
  })
  .post('/addCard', async c => {
    await body<{data: object}>(c, 'data');
    return addCard(c);
  })
  .post('/addPlexanoCard', async c => addCard(c, (await body<{ppid: string}>(c, 'ppid')).ppid))
  .delete('/deleteCard', async c => {
    ownLine(c);
    const wallet = walletOf(bearerUser(c));
    const sent = await body<{cardTokenisedValue: string; ppid?: string}>(c, 'cardTokenisedValue');
    const card = wallet.cards.find(({token}) => token === sent.cardTokenisedValue) ?? refuse(404, 'Unknown card');
    // Both being undefined counts as equal, so a general card is deleted by leaving the ppid out.
    if (sent.ppid !== card.ppid) complain('The ppid goes with the card of a flexible plan, and with no other');
    wallet.cards = wallet.cards.filter(other => other !== card);
    return c.json({statusMessage: 'Success'});
  });
