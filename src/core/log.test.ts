import {log} from './log';
import {settings} from './settings';

const failedRequest = Object.assign(new Error('Request failed'), {status: 401, config: {data: 'password=13579'}});

test.each([
  ['development', [['Login:', 'Request failed (401)']]],
  ['production', []],
] as const)('what a %s build prints of a failed request', (environment, printed) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.replaceProperty(settings, 'ENV', environment);
  log.warn('Login:', failedRequest);
  expect(warn.mock.calls).toEqual(printed);
  jest.restoreAllMocks();
});
