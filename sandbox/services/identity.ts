/*
 * Plays an identity provider that logs users in, signs them up and changes PINs by links. The
 * token route splits by content type: JSON is for the management client, a form for users who log
 * in or renew. Signing up creates an unverified user and puts an activation link in the outbox;
 * that user can log in once the link has been opened. The signed ticket in a link names its user,
 * and the management routes need a token signed for their own audience.
 */
import {randomUUID} from 'node:crypto';
import {html} from 'hono/html';
import {bearerOf, bearerUser, body, header, originOf, refuse, service, type Call} from '../http';
import {keys} from '../keys';
import {page} from '../page';
import {findLine, findUser, type State} from '../state';
import {newUser, type User} from '../state/users';
import {loginTokens, readToken, renewedTokens, signToken, subjectOf, userOfToken} from '../tokens';

const ALLOWED_WRONG_PINS = 5;
const CONNECTION = 'orvaneid';

export const isPin = (text: unknown): text is string => typeof text === 'string' && /^\d{5}$/.test(text);

function deny(status: 400 | 401 | 403 | 429, error: string, error_description: string): never {
  refuse(status, {error, error_description});
}

/**
 * Wrong PINs are counted before the limit is tested, so the fifth in a row already gets the 429,
 * and from then on the right PIN gets it too. A completed login or a reset PIN sets the count back
 * to zero. Below the limit, an unknown name and a wrong PIN get the same answer, and a missing
 * activation is told only to someone with the right PIN.
 */
export function logIn(state: State, username = '', pin = '') {
  // A number counts only with its plus sign; without it the name is treated as unknown.
  const user = /^(\+27\d{9}|\S+@\S+)$/.test(username) ? findUser(state, username) : undefined;
  if (user && user.pin !== pin) user.wrongPins += 1;
  if (user && user.wrongPins >= ALLOWED_WRONG_PINS) {
    deny(
      429,
      'too_many_attempts',
      "Your account has been blocked after multiple consecutive login attempts. We've sent you a notification via your preferred contact method with instructions on how to unblock it.",
    );
  }
  if (!user || user.pin !== pin) deny(403, 'invalid_grant', 'Wrong username or PIN.');
  if (!user.isVerified) deny(401, 'unauthorized', 'Please activate your account before logging in.');
  user.wrongPins = 0;
  return loginTokens(state, user);
}

export function renew(state: State, refreshToken = '') {
  // An unknown refresh token looks up undefined, which matches no id, and so ends in the 403.
  const user = state.users.find(({id}) => id === state.refreshTokens.get(refreshToken));
  return user ? renewedTokens(state, user) : deny(403, 'invalid_grant', 'Unknown or invalid refresh token.');
}

/**
 * The purpose is both the path of the link and the purpose signed into the ticket, so the route
 * has to call ticketHolder with the same word. A user without an email address gets the link at
 * the phone number.
 */
function sendLink(c: Call, user: User, purpose: 'activate' | 'reset', subject: string) {
  const ticket = signToken(c.var.state, purpose, {sub: subjectOf(user)}, 86_400);
  const link = `${originOf(c)}/identity/${purpose}?ticket=${ticket}`;
  c.var.state.outbox.push({to: user.email ?? `+${user.phone}`, subject, link});
}

export const sendActivation = (c: Call, user: User) => sendLink(c, user, 'activate', 'Activate your Orvane ID');

const ticketHolder = (c: Call, purpose: string) =>
  userOfToken(c.var.state, purpose, c.req.query('ticket')) ?? refuse(400, 'This link is no longer valid');

async function managementToken(c: Call) {
  const sent = await body<Record<string, string>>(c);
  const isKnown = sent.client_id === keys.managementId && sent.client_secret === keys.managementSecret;
  if (!isKnown || sent.grant_type !== 'client_credentials' || sent.audience !== keys.managementAudience) {
    deny(401, 'access_denied', 'Unauthorized');
  }
  // This is the audience that the guard of /api/v2 reads; with another one here the management
  // client would be shut out.
  return {access_token: signToken(c.var.state, keys.managementAudience, {sub: keys.managementId})};
}

async function connectionBody<Body>(c: Call, ...required: (keyof Body & string)[]) {
  const sent = await body<Body & {client_id: string; connection: string}>(c, ...required);
  if (sent.client_id !== keys.clientId || sent.connection !== CONNECTION) {
    deny(400, 'invalid_request', 'Unknown client or connection.');
  }
  return sent;
}

const managementRecord = (user: User) => ({
  user_id: subjectOf(user),
  email: user.email,
  phone_number: user.phone && `+${user.phone}`,
  email_verified: user.isVerified,
  phone_verified: user.isVerified && !!user.phone,
});

/**
 * The form has no action, so the browser posts it to the address it was opened at, and the ticket
 * in the query comes along.
 */
const pinForm = (problem?: string) =>
  page(
    'Choose a new PIN',
    html`<form method="post">
      <label>New PIN <input name="pin" type="password" inputmode="numeric" maxlength="5" /></label>
      <p role="alert">${problem}</p>
      <button>Save PIN</button>
    </form>`,
  );

/** The identity provider, with the pages behind the links that it sends. */
export const identity = service()
  .post('/oauth/token', async c => {
    // This branch has to come first, since the next line accepts nothing but a form.
    if (c.req.header('Content-Type')?.includes('json')) return c.json(await managementToken(c));
    header(c, 'Content-Type', /^application\/x-www-form-urlencoded/);
    const form = Object.fromEntries(new URLSearchParams(await c.req.text()));
    if (form.client_id !== keys.clientId) deny(401, 'invalid_client', 'Unknown client.');
    if (form.grant_type === 'refresh_token') return c.json(renew(c.var.state, form.refresh_token));
    if (form.grant_type !== 'password') deny(400, 'unsupported_grant_type', 'Unknown grant type.');
    if (form.realm !== CONNECTION || form.audience !== keys.audience || !form.scope?.includes('offline_access')) {
      deny(400, 'invalid_request', 'Wrong realm, audience or scope.');
    }
    return c.json(logIn(c.var.state, form.username, form.password));
  })
  .post('/dbconnections/signup', async c => {
    const {state} = c.var;
    // The password is not in the required list; isPin refuses a missing one below with the code
    // invalid_password.
    const sent = await connectionBody<{email: string; username: string; password: string}>(c, 'email', 'username');
    const isNumber = /^\+27\d{9}$/.test(sent.username);
    const name = isNumber ? sent.username : sent.email.toLowerCase();
    // The line is looked up without the plus: +27830000021 becomes 27830000021.
    if (isNumber && !findLine(state, name.slice(1)))
      refuse(400, {code: 'extensibility_error', description: 'Unknown number'});
    if (!isPin(sent.password)) refuse(400, {code: 'invalid_password', description: 'The PIN must have five digits.'});
    if (findUser(state, name)) refuse(400, {code: 'invalid_signup', description: 'The user already exists.'});
    const user = newUser(randomUUID().replaceAll('-', ''), name, {pin: sent.password, isVerified: false});
    state.users.push(user);
    sendActivation(c, user);
    return c.json({_id: user.id, email: sent.email, email_verified: false, app_metadata: {}});
  })
  .post('/dbconnections/change_password', async c => {
    const {email} = await connectionBody<{email: string}>(c, 'email');
    const user = findUser(c.var.state, email);
    // The answer is the same for an unknown address, so it does not tell whether an account
    // exists.
    if (user) sendLink(c, user, 'reset', 'Reset your PIN');
    return c.text("We've just sent you a message to reset your PIN.");
  })
  .get('/activate', c => {
    ticketHolder(c, 'activate').isVerified = true;
    return c.html(page('Your Orvane ID is active', html`<p>Go back to the app to log in.</p>`));
  })
  .get('/reset', c => c.html(pinForm()))
  .post('/reset', async c => {
    const user = ticketHolder(c, 'reset');
    const pin = new URLSearchParams(await c.req.text()).get('pin');
    if (!isPin(pin)) return c.html(pinForm('A PIN has five digits.'), 400);
    Object.assign(user, {pin, wrongPins: 0});
    return c.html(page('Your PIN is changed', html`<p>Go back to the app to log in.</p>`));
  })
  .use('/api/v2/*', (c, next) => {
    // The guard must be registered before the /api/v2 routes, as Hono runs handlers in the order
    // in which they were added.
    const token = bearerOf(c.req.header('Authorization'));
    if (!readToken(c.var.state, keys.managementAudience, token)) {
      refuse(401, {errorCode: 'invalid_token', message: 'Invalid token'});
    }
    return next();
  })
  .get('/api/v2/users-by-email', c => {
    const user = findUser(c.var.state, c.req.query('email') ?? '');
    return c.json(user ? [managementRecord(user)] : []);
  })
  .patch('/api/v2/users/:id', c => {
    const user =
      c.var.state.users.find(each => subjectOf(each) === c.req.param('id')) ??
      refuse(404, {errorCode: 'inexistent_user', message: 'The user does not exist.'});
    // The body is not read: for an unverified user, the effect of the PATCH is another activation
    // link.
    if (!user.isVerified) sendActivation(c, user);
    return c.json(managementRecord(user));
  });

/** The operator's own identity service. */
export const orvaneid = service().get('/api/orvaneid/v1/link-account/validate', c => {
  header(c, 'X-Api-Key', keys.gateway);
  header(c, 'customerIdentifier', 'LEGACY');
  bearerUser(c);
  return findLine(c.var.state, c.req.query('msisdn')) ? c.json({statusCode: 0}) : refuse(404, 'Unknown number');
});
