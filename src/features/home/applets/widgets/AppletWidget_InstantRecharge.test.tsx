/*
 * Drives the swipe-to-buy widget as a prepaid user, with payments answered by a sandbox. Each test
 * stores a favourite, drags the handle, waits, and then checks the route reached, the text shown
 * or the payments recorded.
 */
import {showAs} from '@test/host';
import {currentRoute, pass, press} from '@test/app';
import {drag} from '@test/drag';
import {sandbox} from '@test/sandbox';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {goBack} from '@/core/navigation/navigationRef';
import {saveCatalogueItem, useInstantRechargeFetch, type FormattedBundle} from '@/features/buy';
import {AppletWidget_InstantRecharge} from './AppletWidget_InstantRecharge';

const amount = {uom: 'R', displayName: 'R20', value: 20};
/**
 * Its beneficiary ends in 11, while the payment is expected to go to the number ending in 01. That
 * difference is what proves the default number is used.
 */
const airtime = {
  catalogueType: 'Airtime',
  rechargeType: 'Airtime',
  beneficiaryId: '27830000011',
  bundleId: null,
  bundleType: 'Airtime',
  bundlePrice: amount,
  bundleSize: amount,
  validity: {filter: '', displayName: '', authKey: ''},
  bundleOrigin: 'Static',
  quantity: 1,
} as const;
const bundle = {catalogueType: 'Data', value: 1, displayName1: 'R85', rechargeType: 'Once-off'} as FormattedBundle;

/**
 * The tests count on 160 being far enough to buy and 90 being too short, so the widget's threshold
 * has to stay between the two if its sizes or BUYING_SHARE change.
 */
const swipe = (way = 160) => drag('instant-recharge-handle', way);

/**
 * The favourite is saved before rendering, so the widget's first read finds it and no signal is
 * needed.
 */
async function showWith(favourite: Parameters<typeof saveCatalogueItem>[0]) {
  await saveCatalogueItem(favourite);
  await showAs('prepaid', <AppletWidget_InstantRecharge />);
}

test('it invites to choose a favourite, then shows the newest, and leads a swipe to its checkout', async () => {
  await showAs('prepaid', <AppletWidget_InstantRecharge />);
  fireEvent.press(screen.getByText('Select your favourite bundle for'));
  await pass();
  expect(currentRoute()?.name).toBe('InstantRechargeScreen');

  await saveCatalogueItem(airtime);
  await pass(50);
  await saveCatalogueItem(bundle);
  // The mounted widget reads the favourites again only when this flag changes, so it is flipped
  // rather than set to a fixed value.
  act(() => useInstantRechargeFetch.setState(state => ({instantRechargeFetch: !state.instantRechargeFetch})));
  act(goBack);
  await pass();
  expect(screen.getByText('R85')).toBeVisible();

  await press('Change your favourite bundle');
  expect(currentRoute()).toMatchObject({name: 'InstantRechargeEditScreen', params: {isNew: false}});
  act(goBack);
  await pass();

  await swipe();
  await pass(800);
  expect(currentRoute()).toMatchObject({name: 'PayScreen', params: {selectedBundle: bundle, rechargeType: 'Once-off'}});
});

test('only a long swipe buys airtime: once, and for the default number', async () => {
  await showWith(airtime);
  // The delay keeps the first payment unanswered while the later swipes arrive.
  sandbox.fail('makePayment', {delay: 2000});
  // A touch, a drag that stops short and a drag to the left must all leave the payment unsent.
  for (const way of [1, 90, -160]) await swipe(way);
  await pass(1000);
  expect(sandbox.calls('makePayment')).toEqual([]);

  // One swipe follows at once and another a second later, both before the answer can come. The
  // expected array has one entry and toMatchObject compares lengths, so a second payment would
  // fail the test.
  await swipe();
  await swipe();
  await pass(1000);
  await swipe();
  await pass(3000);

  expect(sandbox.calls('makePayment')).toMatchObject([{body: {beneficiaryId: '27830000001', bundlePrice: amount}}]);
  expect(currentRoute()).toMatchObject({name: 'WebviewScreen', params: {url: expect.stringContaining('checkout')}});
});

test('whoever leaves right after the swipe buys nothing', async () => {
  await showWith(airtime);
  await swipe();
  act(goBack);
  // The wait gives a payment that was merely late the time to be recorded.
  await pass(1500);
  expect(sandbox.calls('makePayment')).toEqual([]);
});

// The last case says 'Success' but brings nothing else, and must still be told as failed. Since
// each fault applies once, the second swipe gets the usual answer.
test.each([{status: 500}, {reply: 'empty'}, {body: {statusMessage: 'Success'}}] as const)(
  'a payment answered with %j is told as failed, and can be tried again',
  async fault => {
    await showWith(airtime);
    sandbox.fail('makePayment', {...fault, times: 1});
    await swipe();
    await pass(1500);
    expect(screen.getByText('Error, please try again')).toBeOnTheScreen();

    await swipe();
    await pass(1000);
    expect(currentRoute()?.name).toBe('WebviewScreen');
  },
);
