/*
 * Serves a user's inbox and notices, and records which messages were read and which notices were
 * closed. Those marks are kept on the user whom the bearer token names, while the inbox size
 * belongs to the whole state. Notices pass through their gift and then get full shop addresses on
 * the way out.
 */
import {bearerUser, body, originOf, refuse, service, type Call} from '../http';
import type {Notice} from '../state/users';
import {withItsGift} from './gifts';
import {inboxOf, messagesFor} from './inbox';

/**
 * The callers await this just for its check and make no use of the list.
 */
async function listBody(c: Call) {
  const list = await body<unknown>(c);
  return Array.isArray(list) ? list : refuse(400, 'The body must be a list');
}

function withShopAddresses(notice: Notice, origin: string) {
  if (!Array.isArray(notice.content)) return notice;
  // Builds new entries, so the origin of one request does not end up in the stored notice. An
  // address that is already absolute keeps its own host.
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
    return c.json(messagesFor(c.var.state, readMessages, originOf(c)));
  })
  .put('/_inbox-size/:size{\\d+}', c => c.json((inboxOf(c.var.state).size = Number(c.req.param('size')))))
  .post('/readMessage', async c => {
    const user = bearerUser(c);
    user.readMessages.push((await body<{content: {SHORTMESSAGE: string}}>(c, 'content')).content.SHORTMESSAGE);
    return c.json({statusMessage: 'Success'});
  })
  .post('/userNotifications', async c => {
    const user = bearerUser(c);
    await listBody(c);
    const notices = user.notices.flatMap(notice => withItsGift(c.var.state, notice));
    return c.json(notices.map(notice => withShopAddresses(notice, originOf(c))));
  })
  .post('/closeNotification', async c => {
    const user = bearerUser(c);
    const {appletId} = await body<{appletId: string}>(c, 'appletId');
    // Removes every notice with that appletId. An unknown id changes nothing and still gets a
    // success.
    user.notices = user.notices.filter(notice => notice.appletId !== appletId);
    return c.json({statusMessage: 'Success'});
  })
  .post('/devices', async c => {
    const user = bearerUser(c);
    const {userId} = await body<{userId: string; deviceToken: string}>(c, 'userId', 'deviceToken');
    return userId === user.id ? c.json({data: 'Registered'}) : refuse(403, 'The userId is not that of the caller');
  });
