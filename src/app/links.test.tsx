/*
 * Tests what a deep link may bring with it and when a linked number may restart the app. Links are
 * put into the pending store, from where the app opens them, and the texts, labels and headings on
 * the screen are compared with what the app itself would say. The restart is held up first by a
 * lock and then by an open result.
 */
import {currentRoute, openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {act, screen} from '@testing-library/react-native';
import {SPENDING, take} from '@/core/changes/locks';
import {restartWithLinkedNumber} from '@/core/account/useLinkedNumber';
import {navigate} from '@/core/navigation/navigationRef';
import {showResult} from '@/core/stores/overlay';
import {setPendingDeepLink} from '@/shell/deepLinks/pendingLink';

const WORDS = 'Your account is blocked';

async function follow(stack: string, name: string, value: string) {
  act(() => void setPendingDeepLink({stack, screen: name, value}));
  await pass(1000);
  expect(currentRoute()?.name).toBe(name);
}

/**
 * A heading's children may be one text or several, so they are flattened and joined: 'Summer' and
 * ' Deals' give 'Summer Deals'.
 */
const titles = () => screen.queryAllByRole('heading').map(heading => [heading.props.children].flat().join(''));

// The last column is the heading expected: a known bundle type such as Voice is taken over, other
// words give way to a title of the app's own. Where it is undefined, no heading is checked.
test.each([
  ['SettingsStack', 'SubscriptionDetailsScreen', `name:${WORDS},description:${WORDS}`, 'Subscription'],
  ['SettingsStack', 'ESimScreen', `heading:${WORDS}`, 'eSIM'],
  ['BuyStack', 'BuyDynamicScreen', `bundleType:${WORDS}`, 'Buy'],
  ['BuyStack', 'BuyDynamicScreen', 'bundleType:Voice', 'Voice'],
  ['BuyStack', 'BuyOfferScreen', `isFromLink:false,bundleType:${WORDS}`, 'Buy'],
  ['RechargeStack', 'RechargeScreen', `bundleType:${WORDS}`, 'Buy'],
  ['AccountManagementStack', 'ViewStatementInvoice', `pageTitle:${WORDS}`, 'Billing'],
  ['SharwellStack', 'SharwellSubscriberScreen', `subscriberName:${WORDS},fromMainMember:true`, 'Sharwell'],
  ['SpotloStack', 'WebviewScreen', `type:spotlo,title:${WORDS}`, undefined],
])('a link to %s, %s with "%s" puts nobody’s words under the operator’s name', async (stack, name, value, title) => {
  await openAs('family');
  await follow(stack, name, value);
  expect([...screen.queryAllByText(/blocked/), ...screen.queryAllByLabelText(/blocked/)]).toEqual([]);
  if (title) expect(titles()).toContain(title);
});

test('the app’s own tiles keep their titles', async () => {
  await openAs('prepaid');
  act(() => navigate('BuyStack', {screen: 'BuyDynamicScreen', params: {bundleType: 'Summer Deals'}}));
  await pass();
  expect(titles()).toContain('Summer Deals');
});

test('a linked number restarts the app only after an order that runs, and once its outcome is closed', async () => {
  await openAs('prepaid');
  const release = take(SPENDING);
  // Not awaited, as the restart waits for the lock held here.
  void restartWithLinkedNumber();
  await pass(2000);
  expect([phone.restarts, sandbox.calls('oauth/token').length]).toEqual([0, 0]);
  // The lock goes and the result comes in one step, leaving no moment in which neither holds the
  // restart back.
  act(() => {
    release();
    showResult({title: 'Your purchase was successful.', errorTriggerEvent: 'Done'});
  });
  await pass(2000);
  expect(phone.restarts).toBe(0);
  await press('Done');
  await pass();
  expect(phone.restarts).toBe(1);
});
