import type {InAppNotification} from '@/core/api/records/notification';
import {cardOf, formatMessage} from './cards';

const upgrade = {msisdn: '27830000002', upgradesShopUrl: 'https://shop.example/upgrade'};
const prize = {appletId: 'SUMMER_CAMPAIGN_APPLET', content: {redeemId: 'gift-1'}};
const upgrades = (...content: unknown[]) => ({appletId: 'UPGRADE_APPLET', content});

test.each([
  ['a prize', prize, 'RewardsStack', 'GiftScreen', {giftDetails: prize}],
  ['one upgrade', upgrades(upgrade), '', 'WebviewScreen', {url: upgrade.upgradesShopUrl}],
  ['two upgrades', upgrades(upgrade, {}), 'SettingsStack', 'UpgradeNumberScreen', {upgradeDetails: [upgrade, {}]}],
  ['an upgrade without entries', upgrades(), '', 'WebviewScreen', {}],
  ['an unknown kind', {appletId: 'NEW_APPLET'}, '', '', {}],
])('where %s leads', (_case, notification, ...target) => {
  const {navStack, navScreen, navParams} = cardOf(notification, 0);
  expect([navStack, navScreen, navParams]).toEqual(target);
});

test.each([
  ['a list', [upgrade], 'Due for\n083\u00a0000\u00a00002!'],
  ['a record', upgrade, 'Due for 083\u00a0000\u00a00002!'],
  ['a blank number', [{msisdn: ' '}], 'Due for'],
  ['an empty entry', [null], 'Due for'],
  ['nothing', undefined, 'Due for'],
])('the sentence of a card whose content is %s', (_case, content, sentence) => {
  expect(formatMessage(cardOf({message: 'Due for ', content}, 0))).toBe(sentence);
});

test('members of the wrong kind are left out', () => {
  const odd = {message: {text: 'Hi'}, navLabel: [], status: {color: 7}} as unknown as InAppNotification;
  expect(cardOf(odd, 0)).toMatchObject({title: undefined, action: undefined, theme: undefined});
});
