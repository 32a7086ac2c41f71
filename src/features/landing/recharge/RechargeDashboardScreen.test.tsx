import {openAs, pass, press} from '@test/app';
import {phone} from '@test/phone';
import {sandbox} from '@test/sandbox';
import {fireEvent, screen} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';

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
