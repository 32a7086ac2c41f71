import {phone} from '@test/phone';
import {biometrics} from '.';

test('a cancelled prompt is an answer, a prompt that cannot run is a failure', async () => {
  phone.biometrics = 'cancels';
  expect(await biometrics.prompt('Sign in')).toBe(false);
  phone.biometrics = 'fails';
  await expect(biometrics.prompt('Sign in')).rejects.toThrow();
});
