// Draws every icon and picture on the light and the dark background, to be looked at after a change.
// Run: npx tsx scripts/brand/sheets.ts [folder]
import {mkdirSync, readdirSync} from 'node:fs';
import {basename} from 'node:path';
import sharp from 'sharp';
import type {Drawing} from '../../src/design-tokens/icons/drawing';
import {logoWithName} from '../../src/design-tokens/icons/logo';
import {zdsDrawings} from '../../src/design-tokens/icons/zdsDrawings';
import {zolvaDrawings} from '../../src/design-tokens/icons/zolvaDrawings';
import {zolvaBaseOptionsDarkModeBase, zolvaBaseOptionsLightModeBase} from '../../src/design-tokens/palette';
import {svgDocument, svgOfDrawing} from './svg';

/**
 * The colour is that of the theme being drawn. Icons are painted with it; a picture ignores it and
 * returns the same image for both sheets.
 */
type Cell = {name: string; draw: (color: string) => string};

const folder = process.argv[2] ?? '.scratch/sheets';
const SHEET_WIDTH = 1800;
const themes = {
  light: {ground: zolvaBaseOptionsLightModeBase, color: '#000'},
  dark: {ground: zolvaBaseOptionsDarkModeBase, color: '#FFF'},
};

async function writeSheets(title: string, cells: Cell[], width: number, height: number) {
  // Icons, 120 wide, get 15 columns and pictures, 180 wide, get 10. Icon 17 therefore stands in
  // column 2 of row 1, at (240, 98).
  const columns = Math.floor(SHEET_WIDTH / width);
  for (const [theme, {ground, color}] of Object.entries(themes)) {
    const body = cells.map(
      ({name, draw}, index) =>
        `<g transform="translate(${(index % columns) * width} ${Math.floor(index / columns) * height})">${draw(color)}` +
        `<text x="8" y="${height - 8}" font-family="sans-serif" font-size="10" fill="${color}">${name}</text></g>`,
    );
    // Rounded up so that a last row that is not full still gets its height: 31 icons take 3 rows,
    // 294 high.
    const sheet = svgDocument(SHEET_WIDTH, Math.ceil(cells.length / columns) * height, body.join(''));
    // The sheet of pictures holds them all inline as base64, which can exceed the parser's normal
    // limits; unlimited lifts these. flatten() puts the theme's ground under whatever is
    // transparent.
    await sharp(sheet, {unlimited: true}).flatten({background: ground}).toFile(`${folder}/${title}-${theme}.png`);
  }
}

/** Each icon large, and beside it at its everyday size. */
const iconCells = (drawings: Record<string, Drawing>): Cell[] =>
  Object.entries(drawings).map(([name, drawing]) => ({
    name,
    // Both sizes end at 76, as 8 + 68 and 52 + 24, which leaves the last 22 of the cell for the
    // name.
    draw: color =>
      svgOfDrawing(drawing, {x: 8, y: 8, width: 68, height: 68}, {color}) +
      svgOfDrawing(drawing, {x: 84, y: 52, width: 24, height: 24}, {color}),
  }));

async function pictureCell(file: string): Promise<Cell> {
  // Scales the longer side to 164 and keeps the proportions, so 400 by 860 becomes about 76 by
  // 164.
  const png = await sharp(`assets/img/${file}`).resize(164, 164, {fit: 'inside'}).png().toBuffer();
  const image = `<image x="8" y="8" width="164" height="164" href="data:image/png;base64,${png.toString('base64')}"/>`;
  return {name: basename(file, '.webp'), draw: () => image};
}

async function main() {
  // Must come first, because toFile() does not create a missing folder.
  mkdirSync(folder, {recursive: true});
  await writeSheets('zolva-icons', iconCells({...zolvaDrawings, logoWithName}), 120, 98);
  await writeSheets('zds-icons', iconCells(zdsDrawings), 120, 98);
  const files = readdirSync('assets/img', {recursive: true, encoding: 'utf8'}).filter(file => file.endsWith('.webp'));
  await writeSheets('pictures', await Promise.all(files.sort().map(pictureCell)), 180, 196);
}

void main();
