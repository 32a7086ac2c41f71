/*
 * Checks how a path is joined to a host, that the management secret is blank outside development,
 * and which settings still hold a build back. The build cases share one helper, which lays a few
 * changes over the values of `.env` and returns the names the script reports; an empty list means
 * the build goes ahead.
 */
import {readFileSync} from 'node:fs';
import {parseEnv} from 'node:util';
import {settings, urlOnHost} from './settings';

const {standInSettingsIn} = require('../../scripts/standInSettings');

test.each([
  ['id.example.org', 'https://id.example.org/oauth/token'],
  ['http://localhost:4010/identity/', 'http://localhost:4010/identity/oauth/token'],
])('a path on the host %s', (host, url) => expect(urlOnHost(host, '/oauth/token')).toBe(url));

test('a release build leaves the management secret out', () => {
  expect(settings.AUTH0_CLIENT_MANAGEMENT_SECRET).not.toBe('');
  // The flag has to change before the module is loaded anew: the copy imported above is already
  // evaluated and keeps its secret.
  const build = jest.replaceProperty(globalThis as unknown as {__DEV__: boolean}, '__DEV__', false);
  jest.isolateModules(() => expect(require('./settings').settings.AUTH0_CLIENT_MANAGEMENT_SECRET).toBe(''));
  build.restore();
});

describe('a build', () => {
  const standIn = parseEnv(readFileSync('.env', 'utf8'));
  // `changes` is spread last, so it wins over `.env`, while the script also gets `standIn`
  // unaltered.
  const leftOverWith = (changes: NodeJS.Dict<string>): string[] =>
    standInSettingsIn({...standIn, ...changes}, standIn).map((name: string) => name.replace('EXPO_PUBLIC_', ''));
  // An empty value stays empty and any other one changes: `abc` becomes `own-abc`.
  const own = Object.fromEntries(Object.entries(standIn).map(([name, value]) => [name, value && `own-${value}`]));
  const [ENV, CONFIG, STORAGE] = ['ENV', 'KXL_CONFIG_URL', 'APP_STORAGE_KEY'].map(name => `EXPO_PUBLIC_${name}`) as [
    string,
    string,
    string,
  ];

  test.each([
    ['as committed', {}],
    ['with the stand-in on another port', {[CONFIG]: 'http://localhost:5010/kxl/'}],
    ['with the stand-in on another machine', {[CONFIG]: 'http://192.168.1.7:4010/kxl/'}],
    ['with settings of its own', {...own, [ENV]: 'production'}],
  ])('%s goes ahead', (_case, changes) => expect(leftOverWith(changes)).toEqual([]));

  test.each([
    ['a real service in a development build', {[CONFIG]: 'https://config.orvane.example/'}],
    ['production', {[ENV]: 'production', [STORAGE]: 'own'}],
    ['no environment', {[ENV]: ''}],
  ])('%s stops while secrets and addresses are the stand-in’s', (_case, changes) => {
    const names = leftOverWith(changes);
    expect(names).toEqual(expect.arrayContaining(['X_API_KEY', 'DATASHARE_PASSWORD', 'AUTH0_DOMAIN', 'WEB_SITE_URL']));
    expect(names).not.toContain('TELEMETRY_STAGING_URL');
    expect(names).not.toContain('FIREBASE_WEB_API_KEY');
  });

  test('for staging needs the staging address, and every real one a storage key', () => {
    expect(leftOverWith({[ENV]: 'staging'})).toContain('TELEMETRY_STAGING_URL');
    // `ENV` and the blank key must follow `...own`, which would otherwise overwrite them. The
    // exact list shows that nothing else is reported.
    expect(leftOverWith({...own, [ENV]: 'staging', [STORAGE]: ''})).toEqual(['APP_STORAGE_KEY']);
  });
});
