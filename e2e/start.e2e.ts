import assert from 'node:assert/strict';
import {eventually, journey, see} from './harness';

const FAILURE = 'There seems to be a technical issue.';

journey('without its services a first start ends at the failure sheet', async ({page, sandbox, open}) => {
  sandbox.fail('*', {reply: 'offline'});
  await open();
  await see(page, FAILURE);
  await see(page, 'Please try again later.');
});

journey(
  'a second start runs on the cached configuration and tells when it is offline',
  async ({page, sandbox, open}) => {
    await open();
    await page.getByRole('button').first().waitFor();

    sandbox.fail('*', {reply: 'offline'});
    await page.reload();
    await page.getByRole('button').first().waitFor();
    await page.context().setOffline(true);
    await see(page, 'You are offline.');
    assert.equal(await page.getByText(FAILURE).count(), 0);
  },
);

journey(
  'a kept session that is about to expire is renewed once and loads the home data',
  async ({page, sandbox, open}) => {
    const {tokenSeconds} = sandbox.state;
    sandbox.state.tokenSeconds = 10;
    // Only the kept token is short-lived, not those that the running app gets.
    page.on('request', request => {
      if (request.url().endsWith('/configs')) sandbox.state.tokenSeconds = tokenSeconds;
    });
    await open({as: 'postpaid'});

    await eventually(() => assert.equal(sandbox.calls('upcomingBill')[0]?.status, 200));
    assert.equal(sandbox.calls('oauth/token').length, 1);
    assert.equal(sandbox.calls('dashboard')[0]?.headers['content-type'], 'application/json');
  },
);
