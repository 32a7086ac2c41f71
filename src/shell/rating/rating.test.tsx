import {goTo, openAs, pass, press} from '@test/app';
import {sandbox} from '@test/sandbox';
import {act, screen} from '@testing-library/react-native';
import {setHappyJourney} from './appRating';

test('whoever has answered is left alone, also when the answer could not be stored', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await openAs('prepaid');
  act(() => setHappyJourney(true));
  await pass(3000);
  sandbox.fail('updateUser', {status: 500});
  await press('No thanks');

  await goTo('SettingsStack', 'AppThemeScreen');
  act(() => setHappyJourney(true));
  await pass(3000);
  expect(screen.queryByText('No thanks')).toBeNull();
  expect(sandbox.calls('updateUser')).toHaveLength(1);
});
