// Copies the outlines that the icon tables name out of two open sets, so that nothing else of those sets is bundled.
// `glyphs.houseFill` is "house" in the weight "fill"; `marks.visa` is the mark "visa".
// Run: npx tsx scripts/brand/glyphs.ts
import {copyFileSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';

const ICONS = 'src/design-tokens/icons';
const FAMILY = 'node_modules/@phosphor-icons/core';

const sources = readdirSync(ICONS)
  .filter(file => /\.tsx?$/.test(file))
  .map(file => readFileSync(`${ICONS}/${file}`, 'utf8'))
  .join('\n');

function outlineOf(file: string) {
  const shapes = readFileSync(file, 'utf8').match(/<(?!svg|title|\/)[^>]+>/g) ?? [];
  const outline = shapes.length === 1 && / d="([^"]+)"/.exec(shapes[0])?.[1];
  if (!outline) throw new Error(`${file} is not a single path`);
  return outline;
}

function writeTable(table: string, fileOf: (name: string) => string) {
  const names = new Set(sources.match(new RegExp(`(?<=[^/]\\b${table}\\.)\\w+`, 'g')));
  const outlines = [...names].sort().map(name => [name, outlineOf(fileOf(name))]);
  writeFileSync(`${ICONS}/${table}.json`, `${JSON.stringify(Object.fromEntries(outlines), null, 2)}\n`);
}

writeTable('glyphs', name => {
  const file = name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`);
  return `${FAMILY}/assets/${/-(fill|bold)$/.exec(file)?.[1] ?? 'regular'}/${file}.svg`;
});
writeTable('marks', name => `node_modules/simple-icons/icons/${name}.svg`);
copyFileSync(`${FAMILY}/LICENSE`, `${ICONS}/glyphs.LICENSE`);
