/**
 * Times the app's start and its long lists in the optimised web export, against the stand-in.
 *
 *   npm run bench -- [--export <folder>] [--against <commit or folder>] [--rounds 9] [--only <part of a name>]
 *
 * `--export` takes a finished export instead of building one. `--against` times another build too.
 */
import {existsSync} from 'node:fs';
import {join} from 'node:path';
import {parseArgs} from 'node:util';
import type {Browser} from 'playwright-core';
import {launchChromium} from '../../e2e/chromium';
import {serveExport} from '../serveExport.mjs';
import {exportOfCheckout, exportOfCommit} from './builds';
import {LISTS, servicesFor, timeList} from './lists';
import {STARTS, timeStart} from './starts';

/**
 * The order matters: printTimes divides the second size's median by the first's, so the ratio
 * tells how much slower the long list is.
 */
const SIZES = [10, 5_000];
const LIST_GOAL = 1.5;

const {values: options} = parseArgs({
  options: {
    export: {type: 'string'},
    against: {type: 'string'},
    rounds: {type: 'string', default: '9'},
    only: {type: 'string', default: ''},
  },
});
const rounds = Number(options.rounds);
const isWanted = ({name}: {name: string}) => name.includes(options.only);

/** Each case's results. They take turns in changing order, so that a busy moment hits all alike. The first round warms up. */
async function inTurns<Result>(cases: (() => Promise<Result>)[]) {
  // Results stay with their case, so reversing a round changes only the order of measuring, not
  // the order of what is returned.
  const turns = cases.map(measure => ({measure, results: [] as Result[]}));
  for (let round = 0; round <= rounds; round++) {
    for (const {measure, results} of round % 2 ? turns.toReversed() : turns) results.push(await measure());
  }
  // The loop runs one round more than asked for, and this drops the first: with 9 rounds each case
  // is measured 10 times and 9 results remain.
  return turns.map(({results}) => results.slice(1));
}

function median(times: number[]) {
  const sorted = times.toSorted((one, other) => one - other);
  // With 9 times both indexes are 4, the middle one. With 4 times they are 1 and 2, and the result
  // is their mean.
  return (sorted[(sorted.length - 1) >> 1]! + sorted[sorted.length >> 1]!) / 2;
}

const printRow = (name: string, cells: string[]) =>
  console.log(name.padEnd(44) + cells.map(cell => cell.padStart(17)).join(''));

/** The medians, each with its range, and how the second of two compares with the first. */
function printTimes(name: string, columns: number[][], goal = Infinity) {
  const cells = columns.map(
    times => `${median(times).toFixed(0)} (${Math.min(...times).toFixed(0)}–${Math.max(...times).toFixed(0)})`,
  );
  // With a single column there is no second median, so no ratio is printed.
  const [base, other] = columns.map(median);
  // Medians of 100 and 180 against a goal of 1.5 give "missed: 1.80". The default goal of Infinity
  // is never missed.
  if (base && other) cells.push(`${other / base > goal ? 'missed: ' : ''}${(other / base).toFixed(2)}`);
  printRow(name, cells);
}

type Build = {name: string; url: string};

async function benchStarts(browser: Browser, builds: Build[]) {
  printRow('', [...builds.map(({name}) => name), builds.length > 1 ? 'goal: 1' : '']);
  for (const start of STARTS.filter(isWanted)) {
    // One case for each build, so the columns are builds here, and the ratio is this build's time
    // over the other's.
    const results = await inTurns(builds.map(build => () => timeStart(browser, build.url, start)));
    const times = results.map(runs => runs.map(({time}) => time));
    printTimes(start.name, times, 1);
    // Only a start with a signed-in user has its requests listed.
    if (!start.as) continue;
    for (const [index, runs] of results.entries()) {
      console.log(`\nRequests of ${builds[index]?.name} before the first balance, and how often in ${rounds} starts:`);
      const calls = runs.flatMap(run => run.calls);
      // Counts calls over all rounds, so a path that is called twice in each of 9 starts shows 18.
      for (const path of new Set(calls)) console.log(`  ${path} (${calls.filter(other => other === path).length})`);
    }
  }
}

async function benchLists(browser: Browser, builds: Build[]) {
  console.log();
  printRow('', [...SIZES.map(size => `${size} entries`), `goal: ${LIST_GOAL}`]);
  for (const list of LISTS.filter(isWanted)) {
    const results = await inTurns(
      builds.flatMap(({url}) =>
        SIZES.map(size => {
          // Made once for each case, outside the function that is timed, so that the answers
          // prepared in the warm-up round serve the later ones.
          const services = servicesFor(list, size);
          return () => timeList(browser, url, list, size, services);
        }),
      ),
    );
    console.log(list.name);
    for (const [index, {name}] of builds.entries()) {
      // The results lie build by build, with the sizes in order within each. With two builds, the
      // second takes indexes 2 and 3.
      const runsOfBuild = results.slice(index * SIZES.length, (index + 1) * SIZES.length);
      const timesOf = (part: 'whole' | 'sinceAnswer') => runsOfBuild.map(runs => runs.map(run => run[part]));
      printTimes(`  ${name}`, timesOf('whole'), LIST_GOAL);
      // For a kept list the clock's start stands in for the arrival, so this row would repeat the
      // one above.
      if (!list.isKept) printTimes("    from the answer's arrival", timesOf('sinceAnswer'));
    }
  }
}

async function main() {
  const {against} = options;
  // A folder counts as a finished export if it holds an index.html; anything else is taken for a
  // commit and built.
  const otherFolder = against && (existsSync(join(against, 'index.html')) ? against : await exportOfCommit(against));
  const own = {name: 'this build', ...(await serveExport(options.export ?? (await exportOfCheckout())))};
  const others = otherFolder ? [{name: 'the other build', ...(await serveExport(otherFolder))}] : [];
  // The other build comes first because the first column is the base of the ratio.
  const builds = [...others, own];
  const browser = await launchChromium();
  try {
    console.log(`Milliseconds: the median of ${rounds} rounds, and their range.\n`);
    await benchStarts(browser, builds);
    await benchLists(browser, builds);
  } finally {
    await browser.close();
    for (const server of builds) server.close();
  }
}

void main();
