/*
 * Lists the content subscriptions of a user's lines, cancels them, and offers one promotion. A
 * line's subscriptions are seeded from its number at first use and then kept in a slice, so the
 * list and the cancellation work on the same objects. A cancellation therefore shows in the next
 * list without being saved anywhere else.
 */
import {addDays} from 'date-fns/addDays';
import {day, rand} from '../format';
import {bearerUser, body, listedLines, originOf, ownLine, refuse, service} from '../http';
import {linesOf} from '../state';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';

/**
 * Days until the next renewal. The keys also become the words of `filter`, in this order after
 * "All".
 */
const cycles = {Daily: 1, Weekly: 7, Monthly: 30};

/**
 * A price of 4,900 cents gives the billing rate "R49.00". The renewal date is counted from the
 * moment the line's subscriptions are first asked for, and does not move afterwards.
 */
const newSubscription = (
  id: string,
  name: string,
  cents: number,
  billingCycle: keyof typeof cycles,
  status: string,
) => ({
  id,
  name,
  status,
  billingCycle,
  billingRate: {value: `R${(cents / 100).toFixed(2)}`, displayName: rand(cents).displayName},
  renewDate: day(addDays(Date.now(), cycles[billingCycle])),
  description: `${name} is paid from your airtime.`,
  icon: 'Entertainment',
  canCancel: true,
});

/**
 * Kept without an origin, since the seed has no request to take one from. The list recognises this
 * exact value and puts the origin before it in a copy, so the remembered icon stays a bare path.
 */
const PICTURE = '/kxl/pictures/roaming.svg';

function demoSubscriptions(msisdn: string) {
  switch (msisdn) {
    case '27830000001':
      return [
        newSubscription('music', 'Orvane Music', 4_900, 'Monthly', 'ACTIVE'),
        newSubscription('games', 'Orvane Games', 300, 'Daily', 'ACTIVE'),
        newSubscription('sport', 'Sport Alerts', 1_000, 'Weekly', 'SUSPENDED'),
      ];
    case '27830000100':
      return [
        {...newSubscription('films', 'Orvane Films', 7_900, 'Monthly', 'ACTIVE'), icon: PICTURE},
        newSubscription('verse', 'Daily Verse', 99, 'Daily', 'ACTIVE'),
        newSubscription('weather', 'Weather', 0, 'Daily', 'ACTIVE'),
        {...newSubscription('cloud', 'Orvane Cloud', 1_500, 'Monthly', 'ACTIVE'), canCancel: false},
        newSubscription('tunes', 'Caller Tunes', 500, 'Weekly', 'ACTIVE'),
        newSubscription('books', 'Audio Books', 5_900, 'Monthly', 'ACTIVE'),
        newSubscription('quiz', 'Quiz Night', 700, 'Weekly', 'Active'),
        newSubscription('jobs', 'Job Alerts', 300, 'Weekly', 'GRACE'),
        {...newSubscription('radio', 'World Radio', 2_900, 'Monthly', 'EXPIRED'), canCancel: false},
      ];
    case '27830000102':
      return [newSubscription('kids', 'Orvane Kids', 2_500, 'Monthly', 'ACTIVE')];
    case '27830000106':
      return Array.from({length: 5_000}, (_, n) =>
        newSubscription(`channel-${n}`, `Channel ${n + 1}`, 100, 'Daily', 'ACTIVE'),
      );
    default:
      return [];
  }
}

/**
 * Keyed by the Line object itself, not by its number: a copy of a line would get freshly seeded
 * subscriptions and lose its cancellations.
 */
const subscriptionsOf = slice(({msisdn}: Line) => demoSubscriptions(msisdn));

const filter = ['All', ...Object.keys(cycles)].map(word => ({
  displayName: word.toUpperCase(),
  title: `${word} subscriptions`,
}));

export const subscription = service()
  .post('/digitalSubscriptions', async c =>
    c.json(
      (await listedLines(c)).map(({line, linkedNumber}) => ({
        linkedNumber,
        subscriptions: subscriptionsOf(line).map(held =>
          held.icon === PICTURE ? {...held, icon: originOf(c) + PICTURE} : held,
        ),
        filter,
      })),
    ),
  )
  .delete('/cancelSubscription', async c => {
    ownLine(c);
    // It is asked under the default number, whichever of the user's numbers holds the subscription.
    const subscriptions = linesOf(c.var.state, bearerUser(c)).flatMap(subscriptionsOf);
    type Cancellation = Record<'subscriptionId' | 'name' | 'renewDate', string>;
    const {subscriptionId} = await body<Cancellation>(c, 'subscriptionId', 'name', 'renewDate');
    // `canCancel` is part of the search, so a fixed subscription such as "cloud" and one that is
    // already cancelled both give the same 404 as an unknown id.
    const held =
      subscriptions.find(({id, canCancel}) => id === subscriptionId && canCancel) ??
      refuse(404, 'This user has no such subscription');
    // Changes the remembered object in place; a copy would leave the list as it was. The
    // subscription stays listed, with its new status.
    Object.assign(held, {status: 'CANCELLED', canCancel: false});
    const description = `You can use it until ${held.renewDate}.`;
    return c.json({message: `You have unsubscribed from ${held.name}.`, description});
  })
  .post('/digitalSubscriptionsPromo', c => {
    ownLine(c);
    return c.json([
      {
        name: 'Orvane Play',
        billingRate: 'R5 a day',
        description: 'Music, films, games',
        icon: 'orvaneplay',
        pwaUrl: `${originOf(c)}/pages/site/play`,
      },
    ]);
  });
