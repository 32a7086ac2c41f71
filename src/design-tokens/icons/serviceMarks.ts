import {hexPearl, hexRaven} from '../palette';
import {circle, type Drawing, line, moved, painted, plain, roundedSquare, tile} from './drawing';
import glyphs from './glyphs.json';
import marks from './marks.json';

// Outside services, each on a tile of its own colour so that it reads on any surface.
// A service whose mark is in no open set has a neutral drawing instead.

/** The open set of marks is drawn on a grid of 24. */
export const onGrid = (mark: string) => moved(mark, 0, 0, 256 / 24);

const markTile = (ground: string, mark: string, ink = hexPearl) => tile(ground, painted(onGrid(mark), ink), 0.58);
const glyphTile = (ground: string, glyph: string, ink = hexPearl) => tile(ground, painted(glyph, ink));

/** A faint rim keeps a black tile apart from the dark theme's surfaces. */
const blackTile = (mark: string, ink?: string) =>
  plain(markTile('#141414', mark, ink).shapes, painted(line(roundedSquare(3, 57), 6), '#4D5256'));

export const services = {
  apple: markTile('#292929', marks.apple),
  appleOnDark: markTile('#ECECEC', marks.apple, hexRaven),
  disney: glyphTile('#113CCF', glyphs.castleTurretFill),
  dstv: glyphTile('#1A8DC6', glyphs.televisionSimpleFill),
  dstvNow: glyphTile('#0B5C93', glyphs.monitorPlayFill),
  facebook: markTile('#0866FF', marks.facebook),
  instagram: markTile('#D82670', marks.instagram),
  linkedin: glyphTile('#0A66C2', glyphs.linkedinLogoFill),
  messenger: markTile('#7A3DF5', marks.messenger),
  netflix: blackTile(marks.netflix, '#E50914'),
  pinterest: markTile('#BD081C', marks.pinterest),
  pluto: glyphTile('#24135F', glyphs.planetFill),
  prime: glyphTile('#0F79AF', glyphs.amazonLogoBold),
  showmax: glyphTile('#C4145A', glyphs.filmSlateFill),
  snapchat: markTile('#FFFC00', marks.snapchat, hexRaven),
  teams: glyphTile('#6264A7', glyphs.microsoftTeamsLogoFill),
  telegram: markTile('#26A5E4', marks.telegram),
  tiktok: blackTile(marks.tiktok),
  twitter: glyphTile('#1D9BF0', glyphs.twitterLogoFill),
  viu: glyphTile('#F5A800', glyphs.playCircleFill, hexRaven),
  whatsapp: markTile('#1FAF55', marks.whatsapp),
  x: blackTile(marks.x),
  youtube: markTile('#FF0000', marks.youtube),
};

export const visa = (color: string) => plain(painted(onGrid(marks.visa), color));

export const mastercard: Drawing = plain(
  painted(circle(80, 128, 78), '#EB001B'),
  painted(circle(176, 128, 78), '#F79E1B'),
  painted('M128 66.5a78 78 0 0 1 0 123a78 78 0 0 1 0-123Z', '#FF5F00'),
);
