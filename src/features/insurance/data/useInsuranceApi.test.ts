import {renderHook} from '@testing-library/react-native';
import {useInsuranceApi} from './useInsuranceApi';

const api = () => renderHook(useInsuranceApi).result.current;

test.each([
  ['rOUTER', 'Router Insurance', undefined],
  ['Cyber SIM', 'Cyber SIM Insurance', undefined],
  ['Phone', 'All Risk', 2],
  [undefined, 'All Risk', 2],
])('the type %s is quoted as %s', async (type, title, addons) => {
  const quote = await api().getQuotesDetails(7, type);
  expect([quote.quoteId, quote.title, quote.addons?.length]).toEqual([7, title, addons]);
});

test('changing an answer does not change the next', async () => {
  (await api().getQuotesDetails(0, 'router')).coverages.length = 0;
  expect((await api().getQuotesDetails(0, 'router')).coverages).toHaveLength(3);
});
