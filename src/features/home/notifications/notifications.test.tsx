import {sandbox} from '@test/sandbox';
import {phone} from '@test/phone';
import {signInAs} from '@test/session';
import {QueryClientProvider} from '@tanstack/react-query';
import {render, screen, userEvent, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {DataProvider} from '@/core/homeData/DataProvider';
import {queryClient} from '@/core/query/queryClient';
import type {AppletWidgetProps} from '../applets/widgetFrame';
import {AppletWidget_Notifications} from './AppletWidget_Notifications';
import {AppletWidget_Notifications_New} from './AppletWidget_Notifications_New';

const UPGRADE = /A new phone is waiting/;
const RATING = /Enjoying the Orvane app/;
const hidden = {includeHiddenElements: true};

async function show(
  name: 'prepaid' | 'postpaid',
  Widget: ComponentType<AppletWidgetProps> = AppletWidget_Notifications_New,
) {
  const tellHost = jest.fn();
  await signInAs(name);
  await render(
    <QueryClientProvider client={queryClient}>
      <DataProvider>
        <Widget onPress={tellHost} />
      </DataProvider>
    </QueryClientProvider>,
  );
  await waitFor(() => expect(tellHost).toHaveBeenCalledWith('addApplet'));
  return tellHost;
}

const listWasAskedAgain = () => waitFor(() => expect(sandbox.calls('userNotifications')[1]?.status).toBeDefined());

test.each([
  ['its link', 'Rate the app', {hasRatedApp: true}, 1],
  ['its close control', /^Close: Enjoying/, {hasDeclinedRating: true}, 0],
])(
  'a rating card closed through %s records one answer and leaves the other card',
  async (_case, name, answer, links) => {
    sandbox.user('postpaid').notices.reverse();
    const tellHost = await show('postpaid');

    await userEvent.press(screen.getByRole('button', {name}));
    await listWasAskedAgain();

    expect(sandbox.calls('updateUser').map(call => call.body)).toEqual([answer]);
    expect(phone.openedLinks).toHaveLength(links);
    expect(screen.queryByText(RATING, hidden)).toBeNull();
    expect(screen.getByText(UPGRADE)).toBeVisible();
    expect(tellHost).not.toHaveBeenCalledWith('removeApplet');
  },
);

test('the cards that are left stay when the list cannot be fetched again', async () => {
  await show('postpaid');
  sandbox.fail('userNotifications', {status: 500});

  await userEvent.press(screen.getByRole('button', {name: /^Close: A new phone/}));
  await listWasAskedAgain();

  expect(screen.queryByText(UPGRADE, hidden)).toBeNull();
  expect(screen.getByText(RATING)).toBeVisible();
});

test('the host hears that the last card is gone, and that a refused close has brought it back', async () => {
  const tellHost = await show('prepaid', AppletWidget_Notifications);
  sandbox.fail('closeNotification', {status: 500, delay: 50});

  await userEvent.press(screen.getByRole('button', {name: /^Close/}));

  await waitFor(() => expect(tellHost.mock.calls.flat()).toEqual(['addApplet', 'removeApplet', 'addApplet']));
  expect(screen.getByText('Claim now')).toBeVisible();
});
