import {row, testChanges} from '@test/changes';
import {sandbox} from '@test/sandbox';
import {signInAs} from '@test/session';
import {carryOut} from '@/core/changes/change';
import {catalogueBundle, findProduct} from '../../../sandbox/catalogue';
import {payForBundle, takeAdvance} from './changes';
import {formatBundle} from './formatBundle';
import {bundleRequestOf} from './purchase/requests';

const order = bundleRequestOf('27830000011', formatBundle(catalogueBundle(findProduct('S1')!)), 'Recurring');
const advance = {...order, bundleId: 'advance-1000', bundleOrigin: 'ADVANCE'};

test.each([
  ['an id', {productId: undefined}],
  ['a price', {cost: {}}],
])('a bundle without %s sends no order', async (_what, missing) => {
  await signInAs('prepaid');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const before = sandbox.journal.length;
  const nameless = bundleRequestOf('27830000011', formatBundle({...catalogueBundle(findProduct('S1')!), ...missing}));
  const endings = [
    await carryOut(payForBundle, {...nameless, paymentMethod: ''}),
    await carryOut(takeAdvance, {...nameless, bundleOrigin: 'ADVANCE'}),
  ];
  expect(endings.map(({kind}) => kind)).toEqual(['refused', 'refused']);
  expect(sandbox.journal.length).toBe(before);
});

testChanges({
  'paying for a bundle': row(payForBundle, {...order, paymentMethod: 'airtime'}, 'payment', 'prepaid'),
  'taking an advance': row(takeAdvance, advance, 'loan', 'prepaid'),
});
