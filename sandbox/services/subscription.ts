import {addDays} from 'date-fns/addDays';
import {day, rand} from '../format';
import {body, listedLines, originOf, ownLine, refuse, service} from '../http';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';

const cycles = {Daily: 1, Weekly: 7, Monthly: 30};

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

const subscriptionsOf = slice(({msisdn}: Line) =>
  msisdn === '27830000001'
    ? [
        newSubscription('music', 'Orvane Music', 4_900, 'Monthly', 'Active'),
        newSubscription('games', 'Orvane Games', 300, 'Daily', 'Active'),
        newSubscription('sport', 'Sport Alerts', 1_000, 'Weekly', 'Suspended'),
      ]
    : [],
);

const filter = ['All', ...Object.keys(cycles)].map(word => ({
  displayName: word.toUpperCase(),
  title: `${word} subscriptions`,
}));

export const subscription = service()
  .post('/digitalSubscriptions', async c =>
    c.json(
      (await listedLines(c)).map(({line, linkedNumber}) => ({
        linkedNumber,
        subscriptions: subscriptionsOf(line),
        filter,
      })),
    ),
  )
  .delete('/cancelSubscription', async c => {
    const subscriptions = subscriptionsOf(ownLine(c));
    type Cancellation = Record<'subscriptionId' | 'name' | 'renewDate', string>;
    const {subscriptionId} = await body<Cancellation>(c, 'subscriptionId', 'name', 'renewDate');
    const held =
      subscriptions.find(({id, canCancel}) => id === subscriptionId && canCancel) ??
      refuse(404, 'This number has no such subscription');
    Object.assign(held, {status: 'Cancelled', canCancel: false});
    const description = `You can use it until ${held.renewDate}.`;
    return c.json({message: `You have unsubscribed from ${held.name}.`, description});
  })
  .post('/digitalSubscriptionsPromo', c => {
    ownLine(c);
    return c.json([
      {
        name: 'Orvane Play',
        billingRate: 'R5 a day',
        description: 'Music, films and games on your phone.',
        icon: 'orvaneplay',
        pwaUrl: `${originOf(c)}/pages/site/play`,
      },
    ]);
  });
