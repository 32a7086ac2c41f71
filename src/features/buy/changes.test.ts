import {row, testChanges} from '@test/changes';
import {catalogueBundle, findProduct} from '../../../sandbox/catalogue';
import {payForBundle, takeAdvance} from './changes';
import {formatBundle} from './formatBundle';
import {bundleRequestOf} from './purchase/requests';

const order = bundleRequestOf('27830000011', formatBundle(catalogueBundle(findProduct('S1')!)), 'Recurring');
const advance = {...order, bundleId: 'advance-1000', bundleOrigin: 'ADVANCE'};

testChanges({
  'paying for a bundle': row(payForBundle, {...order, paymentMethod: 'airtime'}, 'payment', 'prepaid'),
  'taking an advance': row(takeAdvance, advance, 'loan', 'prepaid'),
});
