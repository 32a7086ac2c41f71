import {contactMethodOf, detailsOf} from './accessibility/contactMethod';
import {consentGroupsOf} from './consent/catalogue';
import {formatAge, inboxRowsOf} from './inbox/inbox';
import {enterpriseRowsOf} from './information/enterpriseRows';
import {menuOf} from './menu/menu';

const [EMAIL, NUMBER] = ['Ann@example.com', '27831234567'];

test.each([
  ['Both', `${EMAIL}|${NUMBER}`, ['SMS', 'eMail']],
  ['SMS', `${NUMBER}|details|${EMAIL}`, ['SMS']],
  ['eMail', `${EMAIL}|details|${NUMBER}`, ['eMail']],
] as const)('the contact method %s is read back as it was registered', (choice, text, preferredContact) => {
  expect(contactMethodOf(choice, EMAIL, NUMBER)).toBe(text);
  expect(detailsOf({contactMethod: text.split('|')})).toMatchObject({
    email: EMAIL,
    cellphone: NUMBER,
    preferredContact,
  });
});

test.each([
  ['a prepaid number', {subscriberType: 'PREPAID'}, undefined, undefined],
  ['a line holder', {role: 'line-holder'}, undefined, undefined],
  ['a corporate end user', {role: 'corporate-enduser'}, undefined, undefined],
  [
    'the account holder',
    {subscriberType: 'CONVERGED', isAccountHolder: true},
    {index: 'Limits'},
    {index: 'Billing details'},
  ],
  ['another contract number', {subscriberType: 'CONVERGED'}, {index: 'Limits'}, undefined],
])('the billing tabs that the menu opens for %s', (_case, row, limits, details) => {
  const menu = menuOf({isUserLoggedIn: true, hasDefaultNumber: true, defaultRow: {msisdn: NUMBER, ...row}});
  const tabOf = (name: string) => menu.flatMap(({items}) => items).find(({title}) => title === name)?.params;
  expect([tabOf('Manage limits'), tabOf('Billing details')]).toEqual([limits, details]);
});

test('consents are matched by their exact title, and the later of two counts', () => {
  const groups = consentGroupsOf([
    {list: [{title: 'Promotions', status: true}, {title: 'kuvo', status: true}, null as never]},
    {list: 'none' as never},
    {
      list: [
        {title: 'Promotions', status: false},
        {title: 'Personalized Offers', status: true},
      ],
    },
  ]);
  expect(groups).toMatchObject([
    {
      name: 'Marketing.',
      list: [
        {title: 'Personalised offers', status: true},
        {title: 'Promotions', status: false},
      ],
    },
  ]);
});

test('an enterprise bar is never more than full, and empty without a limit; a row says only what came', () => {
  const usage = {value: '150', displayName: '150 MB'};
  const rows = enterpriseRowsOf([
    {balanceType: 'Data', usage, limit: {value: '100', displayName: '100 MB'}},
    {balanceType: 'Voice', usage, limit: {value: '0', displayName: '0 Min'}},
    {balanceType: 'Voice', usage: {displayName: '150 Min'}, limit: {value: '300', displayName: '300 Min'}},
    {balanceType: 'CUGVoice', usage: {value: '150', displayName: '150 Min'}},
    {balanceType: 'SMS', usage: {}},
  ]);
  expect(rows).toMatchObject([
    {amount: '150 MB of 100 MB', percentage: 100},
    {amount: '150 of 0 Min', percentage: 0},
    {amount: '150 Min of 300 Min', percentage: 0},
    {amount: '150 Min', percentage: 0},
    {amount: '', percentage: 0},
  ]);
});

describe('the inbox at a minute past midnight', () => {
  const now = new Date(2026, 5, 15, 0, 1).getTime();
  const DAY = 24 * 60;
  const message = (minutesOld: number, name = 'READ') => ({
    created: new Date(now - minutesOld * 60_000).toISOString(),
    status: {name},
  });

  test.each([
    [40 * DAY, 'NEW', 'New', 'a month'],
    [0.5, 'READ', 'Today', '30 seconds'],
    [-2 * DAY, 'READ', 'Today', 'a few seconds'],
    [2, 'READ', 'Yesterday', '2 minutes'],
    [DAY + 2, 'READ', 'Last 7 Days', '1 day'],
    [8 * DAY, 'READ', 'Last 30 Days', '8 days'],
    [31 * DAY, 'READ', undefined, 'a month'],
  ])('%d minutes old and %s: %s, %s', (minutes, status, group, age) => {
    expect(inboxRowsOf([message(minutes, status)], now)[0]).toBe(group);
    expect(formatAge(now - minutes * 60_000, now)).toBe(age);
  });

  test('puts the newest first, and a message without a time last', () => {
    const [older, newer, timeless] = [message(9, 'NEW'), message(3, 'NEW'), {status: {name: 'NEW'}}];
    expect(inboxRowsOf([timeless, older, newer], now)).toMatchObject([
      'New',
      {message: newer},
      {message: older},
      {message: timeless},
    ]);
  });
});
