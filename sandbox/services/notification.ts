import {bearerUser, body, originOf, refuse, service, type Call} from '../http';
import type {Notice} from '../state/users';

const inbox = [
  {SHORTMESSAGE: 'Welcome to the Orvane app', MESSAGE: 'See your balances, buy bundles and manage your numbers.'},
  {SHORTMESSAGE: 'Double data this weekend', MESSAGE: 'Buy any weekly data bundle and get twice the data.'},
];

async function listBody(c: Call) {
  const list = await body<unknown>(c);
  return Array.isArray(list) ? list : refuse(400, 'The body must be a list');
}

function withShopAddresses(notice: Notice, origin: string) {
  if (!Array.isArray(notice.content)) return notice;
  const content = notice.content.map(entry => ({
    ...entry,
    upgradesShopUrl: entry.upgradesShopUrl && new URL(entry.upgradesShopUrl, origin).href,
  }));
  return {...notice, content};
}

/** These calls come without the gateway's key: the access token is all that they bring. */
export const notification = service()
  .post('/userInbox', async c => {
    const {readMessages} = bearerUser(c);
    await listBody(c);
    const isNew = (title: string) => !readMessages.includes(title);
    return c.json(
      inbox.map((content, index) => ({
        totalUnread: index === 0 ? inbox.filter(each => isNew(each.SHORTMESSAGE)).length : undefined,
        created: new Date(Date.now() - index * 86_400_000).toISOString(),
        status: {name: isNew(content.SHORTMESSAGE) ? 'NEW' : 'READ'},
        content: {...content, MESSAGEV1: content.MESSAGE},
      })),
    );
  })
  .post('/readMessage', async c => {
    const user = bearerUser(c);
    user.readMessages.push((await body<{content: {SHORTMESSAGE: string}}>(c, 'content')).content.SHORTMESSAGE);
    return c.json({statusMessage: 'Success'});
  })
  .post('/userNotifications', async c => {
    const user = bearerUser(c);
    await listBody(c);
    return c.json(user.notices.map(notice => withShopAddresses(notice, originOf(c))));
  })
  .post('/closeNotification', async c => {
    const user = bearerUser(c);
    const {appletId} = await body<{appletId: string}>(c, 'appletId');
    user.notices = user.notices.filter(notice => notice.appletId !== appletId);
    return c.json({statusMessage: 'Success'});
  })
  .post('/devices', async c => {
    const user = bearerUser(c);
    const {userId} = await body<{userId: string; deviceToken: string}>(c, 'userId', 'deviceToken');
    return userId === user.id ? c.json({data: 'Registered'}) : refuse(403, 'The userId is not that of the caller');
  });
