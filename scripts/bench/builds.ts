import assert from 'node:assert/strict';
import {execFileSync} from 'node:child_process';
import {appendFileSync, existsSync, mkdirSync, readFileSync, renameSync, rmSync, symlinkSync} from 'node:fs';
import {join, resolve} from 'node:path';
import {parseEnv} from 'node:util';
import {exportTo, OPTIMISED} from '../exportApp.mjs';

const WORK = '.scratch/bench';

async function build(project: string, folder: string) {
  const settings = parseEnv(readFileSync(join(project, '.env'), 'utf8'));
  const {ok, output} = await exportTo(folder, 'web', {...settings, ...OPTIMISED}, project);
  assert(ok, output);
}

/** The optimised web export of the files as they stand. */
export async function exportOfCheckout() {
  const folder = join(WORK, 'checkout');
  console.log(`Building ${folder}…`);
  await build('.', folder);
  return folder;
}

/** The same of a commit, made with the packages that are installed now, and kept for the next run. */
export async function exportOfCommit(name: string) {
  const commit = execFileSync('git', ['rev-parse', '--short', `${name}^{commit}`], {encoding: 'utf8'}).trim();
  const folder = join(WORK, commit);
  if (existsSync(folder)) return folder;

  console.log(`Building ${folder}…`);
  const sources = `${folder}-sources`;
  const packages = resolve('node_modules');
  mkdirSync(sources, {recursive: true});
  try {
    execFileSync('tar', ['-x', '-C', sources], {input: execFileSync('git', ['archive', commit], {maxBuffer: 2 ** 30})});
    symlinkSync(packages, join(sources, 'node_modules'), 'junction');
    // The bundler follows no link out of the folders that it is told of.
    appendFileSync(join(sources, 'metro.config.js'), `config.watchFolders = [${JSON.stringify(packages)}];\n`);
    await build(sources, 'dist');
    renameSync(join(sources, 'dist'), folder);
  } finally {
    rmSync(sources, {recursive: true});
  }
  return folder;
}
