export type DrawerSize = 'small' | 'large';
export type SnapState = 'open' | 'max' | 'min' | 'closed';

/** A place where the sheet may rest. The offset is how far it is pushed down from fully open. */
export type Snap = {state: SnapState; offset: number};

type Window = {width: number; height: number; statusBar?: number};

const TOP_ALLOWANCE = 12;
const FLING_SPEED = 0.8;

export const clamp = (value: number, max: number) => Math.min(Math.max(value, 0), max);

function askedHeight(height: number | string | undefined, size: DrawerSize, window: Window) {
  if (typeof height === 'number') return Math.min(height, window.height);
  const share = height?.endsWith('%') ? parseFloat(height) : NaN;
  if (!Number.isNaN(share)) return (clamp(share, 100) / 100) * window.height;
  if (size === 'large') return window.height;
  if (window.width < 480) return 0.8 * window.height;
  return (window.width < 1024 ? 0.7 : 0.65) * window.height;
}

export function sheetHeight(height: number | string | undefined, size: DrawerSize, window: Window) {
  const allowance = size === 'large' ? window.statusBar || 24 : TOP_ALLOWANCE;
  return Math.max(0, askedHeight(height, size, window) - allowance);
}

/** From the most open to the lowest. A sheet with a `minHeight` cannot be dragged shut. */
export function snapsOf(height: number, minHeight = 0, maxHeight = 0): Snap[] {
  const showing = (state: SnapState, visible: number): Snap => ({state, offset: Math.max(0, height - visible)});
  const byRank = [
    ...(maxHeight > 0 ? [showing('max', maxHeight)] : []),
    minHeight > 0 ? showing('min', minHeight) : showing('closed', 0),
    showing('open', height),
  ];
  return byRank
    .filter((snap, index) => byRank.findIndex(other => other.offset === snap.offset) === index)
    .sort((a, b) => a.offset - b.offset);
}

/** Where a sheet let go at `offset` comes to rest; `speed` is in points per millisecond, positive downwards. */
export function restingSnap(snaps: Snap[], offset: number, speed: number): Snap {
  const nearest = (candidates: Snap[]) =>
    candidates.reduce((best, snap) => (Math.abs(snap.offset - offset) < Math.abs(best.offset - offset) ? snap : best));
  if (Math.abs(speed) <= FLING_SPEED) return nearest(snaps);
  const ahead = snaps.filter(snap => (speed > 0 ? snap.offset >= offset : snap.offset <= offset));
  return nearest(ahead.length > 0 ? ahead : snaps);
}
