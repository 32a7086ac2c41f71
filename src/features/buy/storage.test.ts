import {phone} from '@test/phone';
import {signInAs} from '@test/session';
import {triggerLoginRedirect} from '@/core/session/session';
import {checkKredaPolicy} from './kreda/checkKredaPolicy';
import {useKredaStore} from './kreda/useKredaStore';
import {getAllCatalogueItems, saveCatalogueItem} from './purchase/favourites';

afterEach(() => jest.useRealTimers());

test('one favourite is kept of each catalogue type, and the newest comes first', async () => {
  jest.useFakeTimers();
  for (const [catalogueType, id] of [
    ['Data', 'replaced'],
    ['data', 'other'],
    ['Data', 'newest'],
  ]) {
    jest.advanceTimersByTime(1);
    expect(await saveCatalogueItem({catalogueType, id})).toBe(true);
  }
  expect(await getAllCatalogueItems()).toMatchObject([{id: 'newest'}, {id: 'other'}]);
});

test('favourites outlast a sign-out, but only for their owner', async () => {
  await signInAs('prepaid');
  await saveCatalogueItem({catalogueType: 'Data'});
  const seen = [];
  for (const name of ['postpaid', 'prepaid'] as const) {
    await triggerLoginRedirect();
    await signInAs(name);
    seen.push(await getAllCatalogueItems());
    await saveCatalogueItem({catalogueType: 'Voice'});
  }
  expect(seen).toEqual([[], [{catalogueType: 'Data', timestamp: expect.any(Number)}]]);
});

test('damaged favourites read as none, and a save says that it failed', async () => {
  phone.asyncStore.set('USER_INSTANT_RECHARGE_DATA', '[{');
  expect([await saveCatalogueItem({}), await getAllCatalogueItems()]).toEqual([false, []]);
});

test('the advance policy is shown once for each number, also after a damaged list', async () => {
  phone.asyncStore.set('KREDA_DETAILS', '"{}"');
  const shown = [];
  for (const msisdn of ['271', '271', '272', '271']) {
    await checkKredaPolicy(msisdn);
    shown.push(useKredaStore.getState().showKredaPolicy);
  }
  expect(shown).toEqual([true, false, true, false]);
  expect(phone.asyncStore.get('KREDA_DETAILS')).toBe(JSON.stringify('["271","272"]'));
});
