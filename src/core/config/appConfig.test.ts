import {sandbox} from '@test/sandbox';
import {applyConfig} from '@test/session';
import {isFlagOn, remoteValue} from './appConfig';

test('a flag counts the same as a text and as a truth value', async () => {
  Object.assign(sandbox.state.config, {
    FEATURE_NEW_DATASHARE: true,
    FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN: false,
    TOGGLE_ARCADE: 'True',
  });
  await applyConfig();
  expect(isFlagOn('FEATURE_NEW_DATASHARE')).toBe(true);
  expect(remoteValue('FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN')).toBe('false');
  expect(isFlagOn('TOGGLE_ARCADE')).toBe(false);
});
