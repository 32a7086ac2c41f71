import {APP_CONFIG} from '@/core/config/holders';
import {baseAddress} from './addresses';

test('an address or a version that is no text counts as absent', () => {
  APP_CONFIG.value = {
    SPOTLO_STATUS_URL: {toString: 1},
    SPOTLO_PRODUCT_URL: 'https://a/',
    BASE_URL_VERSION: [],
  } as never;
  expect(baseAddress('SPOTLO_STATUS_URL', true)).toBeUndefined();
  expect(baseAddress('SPOTLO_PRODUCT_URL', true)).toBe('https://a/');
});

test('an address stays for the whole run, and one that was missing comes from a later configuration', () => {
  APP_CONFIG.value = {SPOTLO_STATUS_URL: 'https://b/', SPOTLO_PRODUCT_URL: 'https://b/', BASE_URL_VERSION: 'v1/'};
  expect(baseAddress('SPOTLO_STATUS_URL', true)).toBe('https://b/v1/');
  expect(baseAddress('SPOTLO_PRODUCT_URL', false)).toBe('https://a/');
});
