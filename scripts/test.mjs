// `npm test` runs the checks of every commit; `npm test -- --release` adds those of the builds that ship.
import {mkdtempSync, readdirSync, rmSync} from 'node:fs';
import {availableParallelism, tmpdir} from 'node:os';
import {join} from 'node:path';
import {checkAndroidBundle, checkAndroidProject, checkStartBundle} from './buildChecks.mjs';
import {exportTo, OPTIMISED} from './exportApp.mjs';
import {serveExport} from './serveExport.mjs';
import {install, run} from './steps.mjs';

// The steps below start tools out of node_modules, so the packages have to be there first.
install();

const work = mkdtempSync(join(tmpdir(), 'orvane-'));
const totals = {passed: 0, failed: 0};

/** Runs one step and counts it: as its tests where `count` finds them in its output, else as one. */
async function step(name, action, count = () => undefined) {
  const began = Date.now();
  // A rejected action becomes a failed result, so one broken step doesn't stop those beside it.
  const {ok, output} = await action().catch(error => ({ok: false, output: error.message}));
  const {passed, failed} = count(output) ?? {passed: ok ? 1 : 0, failed: 0};
  totals.passed += passed;
  // A step that fails without a countable failure still adds one: a test run that crashes before
  // its summary reads as 0 failed and counts as 1.
  totals.failed += ok ? failed : Math.max(failed, 1);
  if (!ok) console.log(output);
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${passed} in ${Math.round((Date.now() - began) / 1000)} s)`);
  return ok;
}

/**
 * Takes the numbers out of a tool's summary, with 0 for a missing one. From `Tests: 2 failed, 40
 * passed` the patterns for Jest give passed 40 and failed 2.
 */
const counter = (passed, failed) => output => ({
  passed: Number(output.match(passed)?.[1] ?? 0),
  failed: Number(output.match(failed)?.[1] ?? 0),
});

// Always the stand-in's settings, whatever a developer keeps in .env.local.
process.loadEnvFile('.env');

async function journeys(name, folder) {
  const files = readdirSync('e2e').filter(file => file.endsWith('.e2e.ts'));
  const server = await serveExport(folder);
  const command = [
    'tsx',
    '--test',
    '--test-reporter=spec',
    `--test-concurrency=${Math.ceil(availableParallelism() * 0.75)}`,
    ...files.map(file => `e2e/${file}`),
  ];
  // A failed run gives a result and no rejection, so the server is closed after it too.
  await step(name, () => run(command, {env: {APP_URL: server.url}}), counter(/ℹ pass (\d+)/, /ℹ fail (\d+)/));
  server.close();
}

async function webBuild(name, env, maxStartKilobytes) {
  const folder = join('dist', name.replaceAll(' ', '-'));
  // Without an export there is no bundle to measure and no page to serve, so the failed export is
  // what counts.
  if (!(await step(name, () => exportTo(folder, 'web', env)))) return;
  await step(`${name}: start bundle`, () => checkStartBundle(folder, maxStartKilobytes));
  await journeys(`${name}: browser journeys`, folder);
}

async function androidBuild() {
  const folder = join('dist', 'android');
  if (await step('Android byte code', () => exportTo(folder, 'android'))) {
    await step('Android modules', () => checkAndroidBundle(folder));
  }
  await step('Android project', () => checkAndroidProject(work));
}

await Promise.all([
  step('type check', () => run(['tsc', '--noEmit'])),
  step('lint', () => run(['oxlint', '-c', 'oxlint.config.mjs', '--deny-warnings'])),
  step('formatting', () => run(['prettier', '--check', '--cache', '.'])),
  step(
    'unit and component tests',
    () => run(['jest', '--colors=false', '--maxWorkers=50%']),
    counter(/^Tests:.*?(\d+) passed/m, /^Tests:.*?(\d+) failed/m),
  ),
  webBuild('web export'),
]);

// Begins after the first group has ended, whether its steps passed or not.
if (process.argv.includes('--release')) {
  await Promise.all([androidBuild(), webBuild('optimised web export', OPTIMISED, 500)]);
}

rmSync(work, {recursive: true, force: true});
console.log(`${totals.passed} passed, ${totals.failed} failed`);
// Setting the code instead of exiting lets pending output be written.
process.exitCode = totals.failed ? 1 : 0;
