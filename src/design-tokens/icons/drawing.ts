/** Stands for the second colour that a caller gives. Without one, the shape is left out. */
export const ACCENT = 'accent';

export type Shape = {
  d: string;
  /** The shape's own colour, or `ACCENT`. Without one it takes the caller's colour. */
  color?: string;
  /** Drawn as a round-ended line of this width instead of being filled. */
  line?: number;
  opacity?: number;
  transform?: string;
};

/** An icon as plain data, on a grid of 256 by 256 unless it names its own box. */
export type Drawing = {
  shapes: Shape[];
  /** A small sign in the lower right corner, where the other shapes are cut away. */
  badge?: Shape[];
  viewBox?: string;
};

export type IconColors = {color: string; accentColor?: string};

export const GRID = '0 0 256 256';
/** What stays of a drawing that carries a badge. */
export const AROUND_BADGE = 'M0 0H256V166A68 68 0 1 0 166 256H0Z';

/** The SVG attributes of the shapes that show in these colours. */
export function pathsOf(shapes: Shape[], {color, accentColor}: IconColors) {
  return shapes.flatMap(({line, color: own = color, ...path}) => {
    const paint = own === ACCENT ? accentColor : own;
    if (!paint) return [];
    const look = line
      ? ({fill: 'none', stroke: paint, strokeWidth: line, strokeLinecap: 'round', strokeLinejoin: 'round'} as const)
      : {fill: paint};
    return [{...path, ...look}];
  });
}

type Art = string | Shape[];
const shapesOf = (art: Art): Shape[] => (typeof art === 'string' ? [{d: art}] : art);

export const plain = (...arts: Art[]): Drawing => ({shapes: arts.flatMap(shapesOf)});

/** A line as wide as those of the icon family, unless another width is given. */
export const line = (d: string, width = 16): Shape[] => [{d, line: width}];

export const painted = (art: Art, color: string) => shapesOf(art).map(shape => ({color, ...shape}));

/** Scales about the grid's corner, then moves. */
export const moved = (art: Art, x: number, y: number, scale = 1): Shape[] =>
  shapesOf(art).map(shape => ({
    ...shape,
    transform: `translate(${x} ${y}) scale(${scale}) ${shape.transform ?? ''}`.trim(),
  }));

/** Scales about the grid's centre and puts that centre at the given point. */
export const scaled = (art: Art, scale: number, x = 128, y = 128) =>
  moved(art, x - 128 * scale, y - 128 * scale, scale);

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

export function roundedSquare(inset: number, radius: number) {
  const side = 256 - 2 * (inset + radius);
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x * radius} ${y * radius}`;
  return `M${inset + radius} ${inset}h${side}${corner(1, 1)}v${side}${corner(-1, 1)}h${-side}${corner(-1, -1)}v${-side}${corner(1, -1)}Z`;
}

/** A drawing with a small sign at its corner. Bold and filled signs keep their weight best. */
export const badged = (art: Art, sign: Art): Drawing => ({
  shapes: moved(art, -12, -8),
  badge: scaled(sign, 0.5, 194, 194),
});

export const inSquare = (art: Art) => plain(line(roundedSquare(28, 32)), scaled(art, 0.56));

/** A drawing on a rounded tile of a fixed colour. */
export const tile = (ground: string, art: Art, scale = 0.68) =>
  plain(painted(roundedSquare(0, 60), ground), scaled(art, scale));
