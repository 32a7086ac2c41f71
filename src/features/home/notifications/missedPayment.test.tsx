import {currentRoute, currentScreen, openAs, pass, press} from '@test/app';
import {sandbox} from '@test/sandbox';
import {act, screen} from '@testing-library/react-native';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {renewAfterSpending} from '@/core/changes/renewal';
import {goBack} from '@/core/navigation/navigationRef';

const pages = () => sandbox.calls('plexanoPayment').length;

test('after a payment page, a payment is asked for again only once the list has said that it is still missed', async () => {
  await openAs('converged');
  await press(/Pay now$/, 2);
  expect([currentScreen(), pages()]).toEqual(['WebviewScreen', 1]);
  expect(currentRoute()?.params).toMatchObject({purchase_type: 'Plexano', msisdn: '27830000003'});

  sandbox.fail('userNotifications', {status: 500});
  act(() => {
    goBack();
    void renewAfterSpending();
  });
  await pass();
  await press(/Pay now$/);
  expect(screen.getByText(TECHNICAL_ISSUE.title!)).toBeVisible();
  await press('Done');

  sandbox.heal();
  await press(/Pay now$/);
  expect([currentScreen(), pages()]).toEqual(['HomeScreen', 1]);
  await press(/Pay now$/);
  expect([currentScreen(), pages()]).toEqual(['WebviewScreen', 2]);
});
