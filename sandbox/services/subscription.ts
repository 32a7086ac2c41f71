import {body, originOf, ownLine, refuse, service} from '../http';

export const subscription = service()
  .post('/digitalSubscriptions', async c => {
    ownLine(c);
    const numbers = await body<{msisdn: string; isDefault: boolean}[]>(c);
    if (!Array.isArray(numbers)) refuse(400, 'The body must be the list of linked numbers');
    const filter = [{displayName: 'ALL', title: 'All subscriptions'}];
    return c.json(
      numbers.map(({msisdn, isDefault}) => ({linkedNumber: {msisdn, isDefault}, subscriptions: [], filter})),
    );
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
