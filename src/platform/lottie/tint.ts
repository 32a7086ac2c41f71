import {useMemo} from 'react';
import {processColor} from 'react-native';

type Tints = Record<string, string>;
type Channels = {rgb: number[]; alpha: number};

function channelsOf(color: string | undefined): Channels | undefined {
  const argb = processColor(color);
  if (typeof argb !== 'number') return undefined;
  const channel = (shift: number) => ((argb >>> shift) & 0xff) / 0xff;
  return {rgb: [channel(16), channel(8), channel(0)], alpha: channel(24)};
}

/** A copy of an animation in which the fills and strokes under each named layer have that layer's colour. */
export function tinted(node: unknown, tints: Tints, inherited?: Channels): unknown {
  if (Array.isArray(node)) return node.map(child => tinted(child, tints, inherited));
  if (typeof node !== 'object' || node === null) return node;

  // The format's own short names: type, name, colour, opacity; a value is `k`, and `a` says whether it is animated.
  const {ty, nm, o} = node as {ty?: unknown; nm?: string; o?: {k?: unknown}};
  const isLayer = typeof ty === 'number';
  const tint = (isLayer && nm ? channelsOf(tints[nm]) : undefined) ?? inherited;
  const copy = Object.fromEntries(Object.entries(node).map(([key, child]) => [key, tinted(child, tints, tint)]));
  if (!tint || (ty !== 'fl' && ty !== 'st')) return copy;
  return {...copy, c: {a: 0, k: [...tint.rgb, 1]}, o: typeof o?.k === 'number' ? {a: 0, k: o.k * tint.alpha} : copy.o};
}

/** The tinted copy, made anew only when the animation or a colour changes. */
export function useTinted(source: object, tints: Tints = {}): object {
  const written = JSON.stringify(tints);
  return useMemo(() => tinted(source, JSON.parse(written)) as object, [source, written]);
}
