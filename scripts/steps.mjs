// Plain JavaScript without packages: this runs before anything is installed.
import {spawn, spawnSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import {delimiter, resolve} from 'node:path';

const shell = process.platform === 'win32';

const environment = {
  PATH: `${resolve('node_modules/.bin')}${delimiter}${process.env.PATH}`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Plain exports are faster than live bindings; safe because the linter forbids import circles.
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

/** Installs the locked packages when they are missing, or were installed from another lock file. */
export function install() {
  const mark = 'node_modules/.installed-lock';
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return;
  const {status} = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {stdio: 'inherit', shell});
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(mark, lock);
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
