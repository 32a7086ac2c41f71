/**
 * Draws one component outside the app, light beside dark, and saves a picture for each width.
 *
 *   npx tsx scripts/preview.ts .scratch/buttons.tsx --widths 360,1000 --height 900
 *
 * The file's default export is drawn. The development server (`npm start`) must be running.
 */
import {mkdirSync, writeFileSync} from 'node:fs';
import {basename, resolve} from 'node:path';
import {setTimeout as sleep} from 'node:timers/promises';
import {parseArgs} from 'node:util';
import type {Browser} from 'playwright-core';
import sharp from 'sharp';
import {launchChromium} from '../e2e/chromium';

const server = process.env.APP_URL ?? 'http://127.0.0.1:8081';

const entryOf = (file: string) => `
import {registerRootComponent} from 'expo';
import {Preview} from '../../scripts/PreviewFrame';
import Subject from ${JSON.stringify(resolve(file).replace(/\.tsx$/, ''))};
registerRootComponent(() => <Preview><Subject /></Preview>);
`;

async function bundle(file: string) {
  const entry = `.scratch/entries/${basename(file, '.tsx')}`;
  mkdirSync('.scratch/entries', {recursive: true});
  writeFileSync(`${entry}.tsx`, entryOf(file));
  await sleep(1000); // The bundler's file watcher needs a moment to see the entry.
  const address = `${server}/${entry}.bundle?platform=web&dev=true&hot=false`;
  const reply = await fetch(address);
  if (!reply.ok) throw new Error((await reply.text()).slice(0, 1500));
  await reply.body?.cancel();
  return address;
}

/** A browser page that shows the file's default export, for scripts that want to drag or type. */
export async function openPreview(browser: Browser, file: string, {width = 400, height = 900, dark = false} = {}) {
  const script = await bundle(file);
  const page = await browser.newPage({viewport: {width, height}, colorScheme: dark ? 'dark' : 'light'});
  page.on('pageerror', error => console.log(`error: ${error.stack?.slice(0, 600)}`));
  page.on('console', line => {
    if (['error', 'warning'].includes(line.type())) console.log(`${line.type()}: ${line.text().slice(0, 400)}`);
  });
  await page.routeWebSocket(/\/(hot|message)$/, () => {});
  await page.route(`${server}/preview`, route =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<!doctype html><style>html,body,#root{height:100%;margin:0}#root{display:flex}</style>
        <div id="root"></div><script src="${script}"></script>`,
    }),
  );
  await page.goto(`${server}/preview`, {timeout: 120_000});
  await page.waitForTimeout(1500);
  return page;
}

async function main() {
  const {positionals, values} = parseArgs({
    allowPositionals: true,
    options: {widths: {type: 'string', default: '400'}, height: {type: 'string', default: '900'}},
  });
  const [file] = positionals;
  if (!file) throw new Error('Name the file to draw.');
  const height = Number(values.height);
  const browser = await launchChromium();
  mkdirSync('.scratch/shots', {recursive: true});
  try {
    for (const width of values.widths.split(',').map(Number)) {
      const halves = [];
      for (const dark of [false, true]) {
        const page = await openPreview(browser, file, {width, height, dark});
        halves.push(await page.screenshot());
        await page.close();
      }
      const picture = `.scratch/shots/${basename(file, '.tsx')}-${width}.png`;
      await sharp(halves, {join: {across: 2}}).toFile(picture);
      console.log(picture);
    }
  } finally {
    await browser.close();
  }
}

if (require.main === module) void main();
