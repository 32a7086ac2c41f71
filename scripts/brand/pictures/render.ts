// Draws every built-in picture into the file that the app's table names for it.
// Run: npx tsx scripts/brand/pictures/render.ts
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname} from 'node:path';
import sharp from 'sharp';
import type {ImageKey} from '../../../src/design-tokens/images';
import {controls} from './controls';
import {insurance} from './insurance';
import {type Picture, svgOf} from './kit/shapes';
import {products} from './products';
import {rewards} from './rewards';
import {tiles} from './tiles';
import {travel} from './travel';
import {welcome} from './welcome';

const pictures: Record<ImageKey, Picture> = {
  ...controls,
  ...insurance,
  ...products,
  ...rewards,
  ...tiles,
  ...travel,
  ...welcome,
};

// Read as text: only the bundler can load a module that requires pictures.
const table = readFileSync('src/design-tokens/images.ts', 'utf8');

async function render(key: string, picture: Picture) {
  const file = new RegExp(`\\b${key}: require\\('[./]+([^']+)'`).exec(table)?.[1];
  if (!file) throw new Error(`The table names no file for ${key}`);
  const isSmall = picture.width * picture.height < 10_000;
  const webp = await sharp(Buffer.from(svgOf(picture)))
    .webp({lossless: isSmall, quality: 90, smartSubsample: true})
    .toBuffer();
  mkdirSync(dirname(file), {recursive: true});
  writeFileSync(file, webp);
  return webp.length;
}

async function main() {
  const sizes = await Promise.all(Object.entries(pictures).map(([key, picture]) => render(key, picture)));
  console.log(`${sizes.length} pictures, ${Math.round(sizes.reduce((sum, size) => sum + size) / 1024)} kB`);
}

void main();
