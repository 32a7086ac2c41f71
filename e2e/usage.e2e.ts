import assert from 'node:assert/strict';
import type {Sandbox} from '../sandbox';
import {countOf, isGone, switchNumber, tab} from './controls';
import {eventually, journey, press, read, see} from './harness';
import {arriveAt, goTo} from './navigation';

const requestsOf = (sandbox: Sandbox) =>
  ['unifiedBalances', 'purchaseHistory', 'topUsage', 'productShare/status'].map(name => sandbox.calls(name).length);

journey('a balance card opens its own tab, and every opening asks once', async ({page, sandbox, open}) => {
  await open({as: 'postpaid'});
  for (const visit of [1, 2]) {
    await (await read(page.getByText('Voice', {exact: true}).filter({visible: true}).first())).click();
    await see(page, 'Unlimited voice');
    await see(page, 'Top contacts.');
    assert.equal(await countOf(page, 'Recharges.'), 0);
    await tab(page, 'SMS').click();
    await see(page, '468 SMS');
    await tab(page, 'Data').click();
    await see(page, 'SHAREABLE');
    await eventually(() =>
      assert.deepEqual(
        requestsOf(sandbox),
        [1, 4, 4, 1].map(count => count * visit),
      ),
    );
    await page.keyboard.press('Escape');
    await arriveAt(page, 'HomeScreen');
  }
});

journey('chart, history and top usage follow the number that is switched to', async ({page, sandbox, open}) => {
  await open({as: 'streamer', path: '/balances'});
  await press(page, /Showing 4 of 7/);
  await see(page, 'Showing 7 of 7');
  assert.equal(await page.getByRole('radio').count(), 7);
  await press(page, /Showing 3 of 7/);
  // Under the ring and in the list.
  await eventually(async () => assert.equal(await countOf(page, '1 GBMonthly (30 Days)'), 2));
  await see(page, 'PROMOTIONAL');
  await press(page, 'Active');
  await page.getByRole('dialog').getByText('Expired').click();
  await see(page, 'Weekly 2 GB');
  await press(page, /Showing 3 of 6/);
  await see(page, 'Facebook');
  await tab(page, '30 Days').click();
  await see(page, '3.22 GB');

  await switchNumber(page, /^083 000 00/, '083 000 0082');
  await press(page, /Showing 4 of 5000/);
  await press(page, /Showing 3 of 5000/);
  await eventually(async () => assert.equal(await countOf(page, 'Showing 5000 of 5000'), 2));
  assert.ok((await countOf(page, /^Daily \d+$/)) < 400, 'a long list draws only the rows near its window');

  // The fair-usage line has no airtime, so its first tab opens.
  await tab(page, 'Airtime').click();
  await switchNumber(page, /^083 000 00/, '083 000 0081');
  await see(page, 'Left at full speed');
  await see(page, 'Linked number');
  await press(page, 'Fair usage policy');
  await page.locator('iframe[src*="month-to-month"]').waitFor();
  await page.goBack();

  await switchNumber(page, /^083 000 00/, '083 000 0083');
  await tab(page, 'Voice').click();
  await press(page, 'Recharge');
  await arriveAt(page, 'BuyVoiceScreen');
  await eventually(() => assert.equal(sandbox.calls('catalogue').at(-1)?.headers['x-customer-id'], '27830000083'));
});

journey('each failed load is told in its own place, and can be tried again', async ({page, sandbox, open}) => {
  for (const name of ['unifiedBalances', 'purchaseHistory', 'topUsage']) sandbox.fail(name, {status: 500});
  await open({as: 'prepaid', path: '/balances'});
  await see(page, "Page couldn't load");
  sandbox.heal('unifiedBalances');
  await press(page, 'Try again');
  await see(page, "Recharges couldn't load");
  await see(page, "Top usage couldn't load");
  assert.equal(await countOf(page, /no history|no usage/), 0);

  sandbox.heal();
  sandbox.fail('topUsage', {body: []});
  await press(page, 'Try again');
  await see(page, 'Monthly 3 GB');
  await see(page, 'It looks like there was no usage during this period.');
});

journey('a subscriber stops receiving minutes, at the second try', async ({page, sandbox, open}) => {
  sandbox.fail('beneficiary/details', {status: 500, times: 1});
  await open({as: 'member'});
  await goTo(page, 'BalancesStack', 'BalancesScreen', {currentIndex: 2});
  await see(page, 'Could not load voice share');
  await press(page, 'Refresh');
  await see(page, 'Used 12,5 MIN of 60 MIN');

  sandbox.fail('beneficiary/remove', {status: 409, body: {dsResponse: {message: 'Still busy.'}}, times: 1});
  await press(page, 'Stop');
  await press(page, 'Yes');
  await see(page, 'Still busy.');
  await press(page, 'Done');
  await press(page, 'Stop');
  await see(page, 'Would you like to stop receiving voice minutes from 083 000 0031?');
  await press(page, 'Yes');
  await isGone(page, 'Voice being shared with you.');
  const {headers, body} = sandbox.calls('beneficiary/remove').at(-1)!;
  assert.deepEqual([headers['x-customer-id'], body], ['27830000031', {beneficiaryMsisdn: '27830000032'}]);

  await tab(page, 'Data').click();
  await see(page, 'Top usage.');
});

journey('a subscriber reads about shared data and stops receiving it', async ({page, sandbox, open}) => {
  sandbox.fail('beneficiary-list', {status: 500, times: 1});
  await open({as: 'receiver', path: '/balances'});
  await see(page, "Your DataShare couldn't load.");
  assert.equal(await countOf(page, /^Used /), 0);
  await press(page, 'Try again');
  await press(page, 'Stop');
  await press(page, 'No');
  await press(page, 'Used 640 MB of 2.50 GB');
  await see(page, 'Data is being shared with you.');
  await press(page, 'Close');

  await press(page, 'Stop');
  await press(page, 'Yes');
  await isGone(page, 'Data being shared with you.');
  assert.deepEqual(
    sandbox.calls('delink-beneficiary').map(({body}) => (body as {ownerMsisdn: string}).ownerMsisdn),
    ['27830000060'],
  );
});
