// Plain JavaScript without packages: this runs before anything is installed.
import {spawn, spawnSync} from 'node:child_process';
import {existsSync, readFileSync} from 'node:fs';
import {delimiter, resolve} from 'node:path';

const shell = process.platform === 'win32';

const environment = {
  PATH: `${resolve('node_modules/.bin')}${delimiter}${process.env.PATH}`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Plain exports are faster than live bindings; safe because the linter forbids import circles.
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

const packagesIn = lock => JSON.parse(readFileSync(lock, 'utf8')).packages;

/** Whether the packages are those of the lock file. Npm lists what it has installed only once all of it is there. */
function isInstalled() {
  const list = 'node_modules/.package-lock.json';
  if (!existsSync(list)) return false;
  const {'': _project, ...locked} = packagesIn('package-lock.json');
  const installed = packagesIn(list);
  // Optional packages are for other systems.
  const fits = path =>
    installed[path]?.version === locked[path]?.version || (!installed[path] && locked[path].optional);
  return Object.keys({...locked, ...installed}).every(fits);
}

/** Installs the locked packages, unless that has been done. */
export function install() {
  if (isInstalled()) return;
  const {status} = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {stdio: 'inherit', shell});
  if (status !== 0) process.exit(status ?? 1);
}

/** Starts one of the project's tools. */
export const start = ([command, ...args], {env, ...options} = {}) =>
  spawn(command, args, {stdio: 'inherit', shell, env: {...process.env, ...environment, ...env}, ...options});

/** Runs a tool to its end and gives what it printed. */
export function run(command, options) {
  const child = start(command, {...options, stdio: ['ignore', 'pipe', 'pipe']});
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text));
  return new Promise(done => {
    child.on('error', error => done({ok: false, output: String(error)}));
    child.on('close', status => done({ok: status === 0, output}));
  });
}
