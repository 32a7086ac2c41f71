import {settings, urlOnHost} from './settings';

test.each([
  ['id.example.org', 'https://id.example.org/oauth/token'],
  ['http://localhost:4010/identity/', 'http://localhost:4010/identity/oauth/token'],
])('a path on the host %s', (host, url) => expect(urlOnHost(host, '/oauth/token')).toBe(url));

test('a release build leaves the management secret out', () => {
  expect(settings.AUTH0_CLIENT_MANAGEMENT_SECRET).not.toBe('');
  const build = jest.replaceProperty(globalThis as unknown as {__DEV__: boolean}, '__DEV__', false);
  jest.isolateModules(() => expect(require('./settings').settings.AUTH0_CLIENT_MANAGEMENT_SECRET).toBe(''));
  build.restore();
});
