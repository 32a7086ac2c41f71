import {circle, type Drawing, line, moved, plain, type Shape} from './drawing';

/** The operator's mark on the 256 grid: an open ring, and a vane that points out of it. */
export const LOGO_RING = {x: 120, y: 136, radius: 86, width: 38};
export const LOGO_VANE = {foot: [106, 150], tip: [240, 16]} as const;

export const logoMark = plain(
  line('M106 51.1A86 86 0 1 0 204.9 150', LOGO_RING.width),
  'M106 150A134 134 0 0 1 240 16A134 134 0 0 1 106 150Z',
);

// The letters of our own names, 100 high without their stems: [width, line].
const letters = {
  a: [100, `${circle(50, 50, 50)}M100 0V100`],
  e: [98, 'M2 50H100A50 50 0 1 0 86 85'],
  l: [0, 'M0-44V100'],
  n: [86, 'M0 0V100M0 43a43 43 0 0 1 86 0V100'],
  o: [100, circle(50, 50, 50)],
  p: [100, `${circle(50, 50, 50)}M0 0V144`],
  r: [44, 'M0 0V100M0 50A50 50 0 0 1 50 0'],
  s: [70, 'M66 12C52-6 4-6 4 24C4 56 70 42 70 74C70 106 16 106 0 86'],
  t: [56, 'M16-30V68A32 32 0 0 0 54 100M-4 0H54'],
  v: [78, 'M0 0L42 100L84 0'],
} as const;

export function lettering(...word: (keyof typeof letters)[]): Shape[] {
  let left = 0;
  return word.flatMap(letter => {
    const [width, d] = letters[letter];
    const shapes = moved(line(d, 28), left, 0);
    left += width + 42;
    return shapes;
  });
}

/** The mark with the operator's name beside it. */
export const logoWithName: Drawing = {
  shapes: [...logoMark.shapes, ...moved(lettering('o', 'r', 'v', 'a', 'n', 'e'), 284, 92, 0.88)],
  viewBox: '8 0 930 256',
};
