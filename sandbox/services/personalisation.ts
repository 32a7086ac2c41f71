/*
 * Keeps a user's profile: reading and changing it, and storing its picture. Pictures are held in
 * memory beside the state, under a random id, and the profile carries just the address under which
 * they are served.
 */
import {randomUUID} from 'node:crypto';
import {body, caller, complain, originOf, refuse, service} from '../http';
import type {State} from '../state';
import {slice} from '../state/slice';
import type {Profile, User} from '../state/users';

const picturesOf = slice<State, Map<string, ArrayBuffer>>(() => new Map());

function profileOf({profile, email, phone}: User) {
  // Starts at 50 and adds 25 each for a name and a picture, so a profile with just a name is at
  // 75.
  const profileCompletion = 50 + (profile.displayName ? 25 : 0) + (profile.avatar ? 25 : 0);
  // The order of the spread matters: a stored field may replace appRequiredVersion, but not userId
  // or the completion.
  return {appRequiredVersion: '1.0.0', ...profile, userId: email ?? `+${phone}`, profileCompletion};
}

export const personalisation = service()
  .get('/fetchUser', c => c.json(profileOf(caller(c))))
  .put('/updateUser', async c => {
    const user = caller(c);
    Object.assign(user.profile, await body<Profile>(c));
    return c.json(profileOf(user));
  })
  .put('/upload', async c => {
    const user = caller(c);
    const {file} = await c.req.parseBody().catch(() => complain('The body is no form'));
    // A plain text field arrives as a string and a missing one as undefined, and both fail the
    // first test.
    if (typeof file !== 'object' || !('type' in file) || file.type !== 'image/jpeg') {
      complain('The form lacks a JPEG picture named file');
    }
    const id = randomUUID();
    picturesOf(c.var.state).set(id, await file.arrayBuffer());
    user.profile.avatar = `${originOf(c)}/personalisation/v1/pictures/${id}`;
    return c.json(profileOf(user));
  })
  .get('/pictures/:id', c => {
    const picture = picturesOf(c.var.state).get(c.req.param('id')) ?? refuse(404, 'Unknown picture');
    return c.body(picture, 200, {'Content-Type': 'image/jpeg'});
  })
  .put('/userAppUpdateNotification', async c => {
    const user = caller(c);
    await body<{frequency: number}>(c, 'frequency');
    user.profile.showAppNotification = false;
    return c.json({statusMessage: 'Success'});
  });
