/*
 * Covers the account around a number: registration status, sign-in and PIN, the profile's login
 * times, linked numbers and the dashboard. Calls made before sign-in go through the gateway check
 * alone, and later ones find the user from the access token. The more delicate steps also ask for
 * an identity token that belongs to the same user. Changing the username or linking another number
 * is not done here but handed to an account page, reached with a signed ticket.
 */
import {format} from 'date-fns/format';
import {subscriberOf, unifiedBalances} from '../balances';
import {
  bearerOf,
  body,
  caller,
  gatewayHeaders,
  header,
  originOf,
  ownLine,
  refuse,
  segmentOf,
  service,
  type Call,
} from '../http';
import {keys} from '../keys';
import {ppidOf} from '../plans';
import {findLine, findUser, isLinked, linesOf, linkLine, type State} from '../state';
import type {Line} from '../state/lines';
import type {User} from '../state/users';
import {signToken, subjectOf, userOfToken} from '../tokens';
import {shareableSummary} from './dataShare';
import {isPin, logIn, renew, sendActivation} from './identity';
import {membershipOf} from './loyalty';
import {roamingSummary} from './roaming';
import {groupRole} from './sharing';

export const BILLING_SYSTEM = 'NOVABILL';

/**
 * Takes either 27 followed by nine digits or something with an @ and no spaces.
 */
const USERNAME = /^(27\d{9}|\S+@\S+)$/;

function beforeSignIn(c: Call) {
  gatewayHeaders(c);
  if (c.req.header('Authorization')) refuse(400, 'This call takes no Authorization header');
}

/**
 * An unknown user is not an error here: both flags are then false.
 */
const registrationOf = (user?: User) => ({metaData: {registered: !!user, emailVerified: !!user?.isVerified}});

function checkIdToken(c: Call, user: User, token?: string) {
  // Compares with the signed-in user, so a token that is valid but belongs to someone else is
  // refused like a missing one.
  if (userOfToken(c.var.state, keys.clientId, token) !== user) refuse(401, 'The identity token is missing or wrong');
}

/** The address of a page on which the user goes on, and that leads back to the app that asked. */
function accountPage(c: Call, user: User, name: string) {
  // Falls back to the app's own scheme when the request names no Origin, so that the page still
  // has somewhere to return to.
  const claims = {sub: subjectOf(user), app: c.req.header('Origin') ?? 'com.orvaneapp://'};
  return `${originOf(c)}/account/${name}?ticket=${signToken(c.var.state, 'account', claims, 900)}`;
}

/**
 * Both ids use the last seven digits: without billing, 27830000104 gives CA0000104 and BA0000104.
 * Lines with the same billedWith get the same billing account.
 */
export const accountsOf = ({msisdn, billing}: Line) => ({
  account: `CA${(billing?.account ?? msisdn).slice(-7)}`,
  billingAccount: `BA${(billing?.billedWith ?? msisdn).slice(-7)}`,
});

/**
 * The default is kept per segment, so a user can have one default number in each.
 */
const linkedNumber = (line: Line, user: User) => ({
  msisdn: line.msisdn,
  isDefault: user.defaults[line.segment] === line.msisdn,
  networkStatus: line.isActive ? 'Active' : 'Disabled',
  isAccountHolder: line.isAccountHolder,
  subscriberType: line.kind === 'prepaid' ? 'PREPAID' : 'CONVERGED',
  planId: line.plan.id,
  planName: line.plan.name,
  role: line.role,
  ...accountsOf(line),
});

/**
 * The fields of subscriberOf come first, so those set here replace any of the same name. The low
 * balance warning is for prepaid below 1000 cents, and exactly 1000 gives none. The wallet goes
 * out in rand, so 2550 cents becomes 25.5.
 */
const dashboard = (state: State, line: Line) => ({
  msisdn: line.msisdn,
  subscriber: {
    ...subscriberOf(line),
    customerSegment: line.segment,
    pricePlanSuite: line.plan.suite,
    isGovt: false,
    ppid: ppidOf(line),
    ...groupRole(state, line),
    isEnterpriseMember: line.role === 'corporate-enduser',
  },
  kyc:
    line.kind === 'prepaid' ? {subscriptionType: 'prepaid'} : {subscriptionType: 'converged', system: BILLING_SYSTEM},
  unifiedBalances: unifiedBalances(line),
  lowAirtimeBalance: line.kind === 'prepaid' && line.airtimeCents < 1_000,
  helvoBucksBalance: {
    registrationStatus: membershipOf(line).isRegistered ? 'Registered' : 'Unregistered',
    totalPointsBalance: line.points,
  },
  kuvoBalance: {data: {balance: [{kuvoBalanceData: {balance: {value: line.walletCents / 100}}}]}},
  spotlo: {expiryDate: line.hotspotUntil && format(line.hotspotUntil, "yyyyMMdd'T'HH:mm:ss")},
});

export const profile = service()
  .get('/registrationStatus', c => {
    beforeSignIn(c);
    return c.json(registrationOf(findUser(c.var.state, header(c, 'X-Customer-Id', USERNAME))));
  })
  .post('/resendEmail', async c => {
    beforeSignIn(c);
    const {username} = await body<{username: string}>(c, 'username');
    // The pattern is tested first, so a malformed username gets the same answer as one that is not
    // found.
    const user =
      (USERNAME.test(username) && findUser(c.var.state, username)) ||
      refuse(404, {errorCode: 'inexistent_user', message: 'The user does not exist.'});
    // A new link goes just to an account that is not active yet. An active one is told so, without
    // an error.
    if (!user.isVerified) sendActivation(c, user);
    const message = user.isVerified ? 'Your account is already active.' : 'We have sent the activation link again.';
    return c.json({message, ...registrationOf(user)});
  })
  .post('/userLogin', async c => {
    gatewayHeaders(c);
    const {username, password} = await body<{username: string; password: string}>(c, 'username', 'password');
    return c.json(logIn(c.var.state, username, password));
  })
  .post('/refreshToken', async c => {
    gatewayHeaders(c);
    return c.json(renew(c.var.state, (await body<{refresh_token: string}>(c, 'refresh_token')).refresh_token));
  })
  .post('/changePassword', async c => {
    const {password, token} = await body<{password: string; token: string}>(c, 'password', 'token');
    // The token comes in the body here, not in a header, and is read with bearerOf before it is
    // looked up.
    const user =
      userOfToken(c.var.state, keys.audience, bearerOf(token)) ??
      refuse(401, {description: 'Your session has expired.'});
    // The form is checked before the comparison with the old PIN, and the PIN is stored only after
    // both pass.
    if (!isPin(password)) refuse(400, {description: 'The PIN must have five digits.'});
    if (password === user.pin) refuse(400, {description: 'You have used this PIN before.'});
    user.pin = password;
    return c.json({message: 'PIN changed'});
  })
  .get('/changeUsername', c => {
    const user = caller(c);
    checkIdToken(c, user, header(c, 'X-Id-Token'));
    return c.json({redirect_link: accountPage(c, user, 'username')});
  })
  .post('/users', async c => {
    const user = caller(c);
    await body<{appBuildVersion: string; appBuildVersionCode: string}>(c, 'appBuildVersion', 'appBuildVersionCode');
    user.profile.lastLogin = new Date().toISOString();
    // Set on the first call alone. It copies lastLogin, so the line above has to come first.
    user.profile.firstLogin ??= user.profile.lastLogin;
    return c.json({userId: user.id});
  })
  .delete('/deleteUser', c => {
    const user = caller(c);
    // The pattern also accepts an empty value, for a caller without a number.
    header(c, 'X-Customer-Id', /^(27\d{9})?$/);
    // Just the name and the picture are removed. The user, the linked numbers and the PIN stay, so
    // signing in still works.
    delete user.profile.displayName;
    delete user.profile.avatar;
    return c.json({status: 'Success', title: 'Your profile has been deleted.', description: '', icon: 'TickLarge'});
  })
  .get('/userLinkedNumbers', c => {
    const user = caller(c);
    const segment = segmentOf(c);
    // Only the literal false asks for details. Leaving the parameter out gives the short form.
    const isDetailed = c.req.query('summarize_assets') === 'false';
    const lines = linesOf(c.var.state, user).filter(line => line.segment === segment);
    const detailsOf = (line: Line) => ({...roamingSummary(line), ...shareableSummary(line)});
    // For the short form the last spread gets false, which adds no fields.
    return c.json(lines.map(line => ({...linkedNumber(line, user), ...(isDetailed && detailsOf(line))})));
  })
  .post('/UpdateDefaultNumber', async c => {
    const user = caller(c);
    const segment = segmentOf(c);
    const {msisdn} = await body<{msisdn: string; status: string}>(c, 'msisdn', 'status');
    // Checked before the write, so a default is a number that was linked when it was chosen.
    if (!user.numbers.includes(msisdn)) refuse(403, 'This number is not linked to the caller');
    user.defaults[segment] = msisdn;
    return c.json({statusMessage: 'Success'});
  })
  .put('/linkAccount', c => {
    const {state} = c.var;
    const user = caller(c);
    // Here the identity token passes through bearerOf first, whereas changeUsername hands over the
    // header as it came.
    checkIdToken(c, user, bearerOf(header(c, 'X-Id-Token')));
    if (header(c, 'X-Link-Other-Number', /^(true|false)$/) === 'true') {
      // Linking another number ends here with the address of a page, and nothing is linked yet.
      return c.json({statusMessage: 'Success', redirect: true, redirectUrl: accountPage(c, user, 'link')});
    }
    // The real network recognises the SIM card in the phone; here that is the user's own number or the next free one.
    const line = findLine(state, user.phone) ?? state.lines.find(each => each.isActive && !isLinked(state, each));
    // Finding no number is told in an ordinary answer with an error status, which the app can
    // show.
    if (!line) return c.json({statusMessage: 'Error', title: 'No number was found.', iconName: 'Fault'});
    linkLine(state, user, line);
    // Shows the number in its local form: 27830000104 becomes 0830000104.
    return c.json({
      statusMessage: 'Success',
      title: 'Your number has been linked.',
      subtitle: `0${line.msisdn.slice(2)} is now part of your profile.`,
      iconName: 'TickLarge',
    });
  })
  .get('/dashboard', c => {
    const line = ownLine(c);
    header(c, 'X-API-VERSION', '2');
    // The dashboard is built for active lines alone, and an inactive one is refused even though it
    // belongs to the caller.
    return line.isActive ? c.json(dashboard(c.var.state, line)) : refuse(404, 'This number is not active');
  });
