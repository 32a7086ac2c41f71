import {phone} from '@test/phone';
import {asyncStore} from '@/platform/asyncStore';
import {getInstallationId} from './installationId';

test('an installation keeps its id, and the next one on the same phone gets another', async () => {
  const id = await getInstallationId();
  expect(id).toMatch(/^[A-Za-z0-9+/]{32}$/);
  expect(await getInstallationId()).toBe(id);
  phone.asyncStore.clear();
  expect(await getInstallationId()).not.toBe(id);
});

test('an id that could not be stored is temporary', async () => {
  jest.spyOn(asyncStore, 'setItem').mockRejectedValueOnce(new Error('disk full'));
  expect(await getInstallationId()).toMatch(/^temp_\d+$/);
  expect(await getInstallationId()).toHaveLength(32);
});
