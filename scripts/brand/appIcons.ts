// Draws the launcher icons, the splash picture and the browser's tab icon from the logo.
// Run: npx tsx scripts/brand/appIcons.ts
import sharp from 'sharp';
import {roundedSquare} from '../../src/design-tokens/icons/drawing';
import {logoMark} from '../../src/design-tokens/icons/logo';
import {hexRaven, hexSunshine} from '../../src/design-tokens/palette';
import {svgDocument, svgOfDrawing} from './svg';

const ground = (radius: number) => `<path d="${roundedSquare(0, radius)}" fill="${hexSunshine}"/>`;

// `mark` is the logo's side on the 256 grid. Android may cut the adaptive icon down to a circle of 156.
const files = [
  {name: 'icon', pixels: 1024, mark: 156, behind: ground(0)},
  {name: 'adaptive-icon', pixels: 1024, mark: 112, behind: ''},
  {name: 'splash', pixels: 1024, mark: 150, behind: ''},
  {name: 'favicon', pixels: 64, mark: 188, behind: ground(60)},
];

for (const {name, pixels, mark, behind} of files) {
  const inset = (256 - mark) / 2;
  const logo = svgOfDrawing(logoMark, {x: inset, y: inset, width: mark, height: mark}, {color: hexRaven});
  const picture = svgDocument(pixels, pixels, `<g transform="scale(${pixels / 256})">${behind}${logo}</g>`);
  void sharp(picture).png({palette: true}).toFile(`assets/${name}.png`);
}
