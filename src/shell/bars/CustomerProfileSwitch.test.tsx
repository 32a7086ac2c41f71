import {openAs, pass, press} from '@test/app';
import {sandbox} from '@test/sandbox';
import {screen} from '@testing-library/react-native';
import {findLine} from '../../../sandbox/state';

test('a profile that is taken up again shows what it has now, and reads that once', async () => {
  await openAs('business');
  await press('Personal');
  await press(/^Business/);
  await pass(3000);
  findLine(sandbox.state, sandbox.user('business').defaults.CBU!)!.airtimeCents = 98_700;
  await press('Business');
  await press(/^Personal/);
  await pass(3000);
  expect(screen.getByText(/^R ?987/)).toBeOnTheScreen();
  expect(sandbox.calls('dashboard')).toHaveLength(3);
});
