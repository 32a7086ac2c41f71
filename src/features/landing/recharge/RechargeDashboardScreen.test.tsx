import {openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {fireEvent, screen} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {navigationRef} from '@/core/navigation/navigationRef';

test('a phone-book contact is bought for, and a pull asks for that number’s catalogue once more', async () => {
  phone.contacts = [{recordID: '1', displayName: 'Neo', phoneNumbers: [{label: 'mobile', number: '+27 83 000 0021'}]}];
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  await press('Buy for another');
  await press(/Neo/);
  const asked = () => sandbox.calls('catalogue').filter(({headers}) => headers['x-customer-id'] === '27830000021');
  const before = asked().length;

  fireEvent(screen.UNSAFE_getAllByType(RefreshControl).at(-1)!, 'refresh');
  await pass(500);
  expect(screen.getByRole('progressbar', {name: 'Loading'})).toBeOnTheScreen();
  await pass(100);
  expect(screen.queryByRole('progressbar', {name: 'Loading'})).toBeNull();
  expect(asked()).toHaveLength(before + 1);
  expect(screen.getByText('083 000 0021')).toBeOnTheScreen();
});

test('both taps of a double tap land on the tile, not on a bundle of the screen that it opens', async () => {
  await openAs('prepaid', 'RechargeStack', 'RechargeDashboardScreen');
  fireEvent.press(screen.getByRole('button', {name: 'Combo'}));
  await pass(250);
  expect(navigationRef.getCurrentRoute()?.name).toBe('RechargeDashboardScreen');
  await press('Combo');
  expect(navigationRef.getCurrentRoute()?.name).toBe('BuyComboScreen');
});
