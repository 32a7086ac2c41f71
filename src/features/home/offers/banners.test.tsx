/*
 * Taps a banner of a prepaid user twice and checks for a single effect: its web page opens once,
 * or one message says that there is no such page.
 */
import {openAs, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {screen} from '@testing-library/react-native';

const SHOP = 'https://shop.example';

test.each([
  ['opens its page once', {open_external_browser: true, pwa_url: SHOP}, [SHOP]],
  ['says so when the app has no such page', {nav_stack: 'NewerStack', nav_screen: 'NewerScreen'}, []],
])('a banner that is tapped twice %s', async (_case, target, opened) => {
  sandbox.fail('banners', {body: [{button_title: 'See more', ...target}]});
  await openAs('prepaid');
  await press('See more', 2);
  expect(phone.openedLinks).toEqual(opened);
  // With nothing opened, exactly one message must show, so a second tap may not add another.
  expect(screen.queryAllByText('This page is not available.')).toHaveLength(opened.length === 0 ? 1 : 0);
});
