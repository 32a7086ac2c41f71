import {body, caller, service} from '../http';
import type {Profile, User} from '../state/users';

function profileOf({profile, email, phone}: User) {
  const profileCompletion = 50 + (profile.displayName ? 25 : 0) + (profile.avatar ? 25 : 0);
  return {appRequiredVersion: '1.0.0', ...profile, userId: email ?? `+${phone}`, profileCompletion};
}

export const personalisation = service()
  .get('/fetchUser', c => c.json(profileOf(caller(c))))
  .put('/updateUser', async c => {
    const user = caller(c);
    Object.assign(user.profile, await body<Profile>(c));
    return c.json(profileOf(user));
  })
  .put('/userAppUpdateNotification', async c => {
    const user = caller(c);
    await body<{frequency: number}>(c, 'frequency');
    user.profile.showAppNotification = false;
    return c.json({statusMessage: 'Success'});
  });
