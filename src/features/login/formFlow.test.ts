import {authreducer, exitOnBack, initialAuthState, type AuthFormState, type FormEvent, type Screen} from './formFlow';

const found = (registered: boolean, emailVerified: boolean): FormEvent => ({
  type: 'lookedUp',
  status: {metaData: {registered, emailVerified}},
});

const events = {
  back: {type: 'back'},
  'an active account': found(true, true),
  'an unverified account': found(true, false),
  'no account': found(false, false),
  'a failed look-up': {type: 'lookedUp'},
  'a bad username': {type: 'usernameRefused', problem: {}},
  'a way': {type: 'wayChosen', way: 'email'},
  terms: {type: 'termsOpened'},
  'a PIN': {type: 'pinTyped', text: '97531'},
  'a refusal': {type: 'loginRefused', message: 'No.'},
  'a login with a sensor': {type: 'biometricsOffered', hasSensor: true},
  'a login without one': {type: 'biometricsOffered', hasSensor: false},
  'Forgot PIN': {type: 'forgotPin'},
  'a new PIN': {type: 'newPinChosen'},
  Register: {type: 'registerInstead'},
  Login: {type: 'logInInstead'},
  'a sign-up': {type: 'signedUp', userId: '1'},
  'a failed sign-up': {type: 'signUpFailed', errorMessage: {title: 'No.'}},
  verified: {type: 'verified'},
  activated: {type: 'activated'},
} satisfies Record<string, FormEvent>;

type EventName = keyof typeof events;

const USERNAME = '083 000 0021';
const after = (state: AuthFormState, ...names: EventName[]) =>
  names.map(name => events[name]).reduce(authreducer, state);

function outcome(state: AuthFormState, name: EventName) {
  const next = after(state, name);
  const step = next.isRegister === state.isRegister ? next.screen : `${next.screen} in the other mode`;
  return (name === 'back' && exitOnBack(state)) || step;
}

test.each<[Screen, EventName, string]>([
  ['username', 'an active account', 'password'],
  ['username', 'no account', 'userNotFound'],
  ['username', 'an unverified account', 'resendActivation'],
  ['username', 'a failed look-up', 'error'],
  ['username', 'a bad username', 'username'],
  ['username', 'back', 'landing'],
  ['password', 'a refusal', 'password'],
  ['password', 'a login with a sensor', 'biometryEnroll'],
  ['password', 'a login without one', 'biometryNotEnrolled'],
  ['password', 'Forgot PIN', 'forgotPassword'],
  ['password', 'back', 'previous'],
  ['forgotPassword', 'a new PIN', 'password'],
  ['forgotPassword', 'back', 'username'],
  ['userNotFound', 'back', 'username'],
  ['error', 'back', 'username'],
  ['userNotFound', 'Register', 'username in the other mode'],
  ['resendActivation', 'activated', 'password'],
  ['resendActivation', 'verified', 'password'],
  ['biometryEnroll', 'verified', 'biometryEnroll'],
])('logging in: %s + %s = %s', (screen, name, expected) => {
  const state = {...initialAuthState(false), screen, username: USERNAME};
  expect([outcome(state, name), after(state, name).username]).toEqual([expected, USERNAME]);
});

const registering: AuthFormState = {...initialAuthState(true), registerType: 'default', username: USERNAME};

test.each<[Screen, EventName, string]>([
  ['register', 'a way', 'username'],
  ['register', 'terms', 'termsAndCondition'],
  ['register', 'back', 'previous'],
  ['termsAndCondition', 'back', 'register'],
  ['username', 'no account', 'password'],
  ['username', 'an active account', 'UserFound'],
  ['username', 'an unverified account', 'resendActivation'],
  ['username', 'a failed look-up', 'error'],
  ['username', 'a bad username', 'username'],
  ['username', 'back', 'register'],
  ['password', 'a PIN', 'password'],
  ['password', 'a sign-up', 'resendActivation'],
  ['password', 'a failed sign-up', 'error'],
  ['password', 'back', 'username'],
  ['UserFound', 'Login', 'username in the other mode'],
  ['UserFound', 'back', 'username'],
  ['resendActivation', 'verified', 'username in the other mode'],
  ['resendActivation', 'activated', 'password in the other mode'],
  ['error', 'back', 'register'],
])('registering: %s + %s = %s', (screen, name, expected) => {
  expect(outcome({...registering, screen, registerSuccess: screen === 'resendActivation'}, name)).toBe(expected);
});

test('a remembered user gets the PIN step in place of the username step', () => {
  const state = initialAuthState(false, '+27830000001');
  const screens = [state, after(state, 'Forgot PIN'), after(state, 'Forgot PIN', 'back')].map(({screen}) => screen);
  expect(screens).toEqual(['password', 'forgotPassword', 'password']);
});

test.each([
  ['+27830000021', false],
  ['pieter@example.com', true],
])('the phone remembers %s: the PIN step is for a different user: %s', (cachedAuthId, signInWithDifferentUser) => {
  const state = after({...registering, cachedAuthId}, 'an active account', 'Login');
  expect(state).toMatchObject({screen: 'password', username: USERNAME, signInWithDifferentUser});
});

test('a created PIN is held for the activation of its own account only', () => {
  const typed = after(registering, 'no account', 'a PIN');
  expect(after(typed, 'a sign-up')).toMatchObject({password: '97531', registerSuccess: true});
  expect(after(typed, 'back', 'no account').password).toBe('');
  expect(after(typed, 'a sign-up', 'verified', 'an unverified account')).toMatchObject({
    screen: 'resendActivation',
    password: '',
    registerSuccess: false,
  });
});

test.each(['821234567@example.com', '0821234567@example.com', '27821234567@example.com'])(
  'the address %s keeps its digits when it is typed key by key',
  address => {
    const type = (state: AuthFormState, key: string) =>
      authreducer(state, {type: 'usernameTyped', text: state.username + key});
    expect([...address].reduce(type, initialAuthState(false)).username).toBe(address);
  },
);
