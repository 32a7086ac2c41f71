// The few pieces of the Lottie format that our animations use, under readable names.

type Point = readonly [number, number];
type Value = number | readonly number[];
type Property = {a: 0 | 1; k: unknown};
type Item = {ty: string | number; [field: string]: unknown};

type Layer = Item & {nm: string};
type Canvas = {v: string; fr: number; op: number; w: number; h: number};
export type AnimationDocument = Canvas & {ip: number; nm: string; ddd: number; assets: object[]; layers: Layer[]};

/** The two control points of a cubic curve. */
type Ease = readonly [number, number, number, number];
export const LINEAR: Ease = [0, 0, 1, 1];
const SMOOTH: Ease = [0.333, 0, 0.667, 1];
export const SETTLE: Ease = [0.33, 1, 0.68, 1];

/** A value that moves: its value at each frame given. */
export const keyframes = (values: Record<number, Value>, [x1, y1, x2, y2]: Ease = SMOOTH): Property => ({
  a: 1,
  k: Object.entries(values).map(([frame, value]) => ({
    t: Number(frame),
    s: [value].flat(),
    o: {x: x1, y: y1},
    i: {x: x2, y: y2},
  })),
});

type Animatable = Value | Property;
const property = (value: Animatable): Property =>
  typeof value === 'object' && 'k' in value ? value : {a: 0, k: value};

export const channels = (hex: string) => [1, 3, 5].map(at => parseInt(hex.slice(at, at + 2), 16) / 255);

export const circle = (diameter: number): Item => ({
  ty: 'el',
  d: 1,
  p: property([0, 0]),
  s: property([diameter, diameter]),
});

export const box = (center: Point, size: Point, radius: number): Item => ({
  ty: 'rc',
  d: 1,
  p: property(center),
  s: property(size),
  r: property(radius),
});

/** A closed outline. The tangents into and out of each point are relative to that point. */
export const outline = (points: Point[], into: Point[], outOf: Point[]): Item => ({
  ty: 'sh',
  ks: {a: 0, k: {c: true, v: points.map(point => [...point]), i: into, o: outOf}},
});

export const fill = (hex: string, opacity = 100): Item => ({
  ty: 'fl',
  r: 1,
  c: property([...channels(hex), 1]),
  o: property(opacity),
});

const roundLine = (width: number) => ({w: property(width), o: property(100), lc: 2, lj: 2});

export const stroke = (hex: string, width: number): Item => ({
  ty: 'st',
  c: property([...channels(hex), 1]),
  ...roundLine(width),
});

export type GradientStops = {colors: [at: number, hex: string][]; opacities?: [at: number, opacity: number][]};

export const gradientStroke = (from: Point, to: Point, {colors, opacities = []}: GradientStops): Item => ({
  ty: 'gs',
  t: 1,
  s: property(from),
  e: property(to),
  g: {p: colors.length, k: property([...colors.flatMap(([at, hex]) => [at, ...channels(hex)]), ...opacities.flat()])},
  ...roundLine(1),
});

/** Shows a stretch of an outline, in percent clockwise from its top, turned by `offset` degrees. */
export const trim = (start: Animatable, end: Animatable, offset: Animatable = 0): Item => ({
  ty: 'tm',
  m: 1,
  s: property(start),
  e: property(end),
  o: property(offset),
});

type Placement = {
  position?: Animatable;
  anchor?: Point;
  scale?: Animatable;
  rotation?: Animatable;
  opacity?: Animatable;
};

const transform = ({
  position = [0, 0],
  anchor = [0, 0],
  scale = [100, 100],
  rotation = 0,
  opacity = 100,
}: Placement) => ({
  p: property(position),
  a: property(anchor),
  s: property(scale),
  r: property(rotation),
  o: property(opacity),
});

export const group = (items: Item[], placement: Placement = {}): Item => ({
  ty: 'gr',
  it: [...items, {ty: 'tr', ...transform(placement)}],
});

export const shapeLayer = (name: string, placement: Placement, items: Item[]): Layer => ({
  ty: 4,
  nm: name,
  ks: transform(placement),
  shapes: [group(items)],
});

/** A layer that shows the layers of the asset with the same name. */
export const nestedLayer = (name: string, [w, h]: Point, placement: Placement): Layer => ({
  ty: 0,
  nm: name,
  refId: name,
  w,
  h,
  ks: transform(placement),
});

/** Layers are listed from the top one down, and all of them last the whole animation. */
export function animation(canvas: Canvas, layers: Layer[], nested: Record<string, Layer[]> = {}): AnimationDocument {
  const timed = (list: Layer[]) =>
    list.map((layer, index) => ({...layer, ind: index + 1, ip: 0, op: canvas.op + 1, st: 0, sr: 1}));
  const assets = Object.entries(nested).map(([id, list]) => ({id, layers: timed(list)}));
  return {...canvas, ip: 0, nm: '', ddd: 0, assets, layers: timed(layers)};
}
