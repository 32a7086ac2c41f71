import {BackdropBlur} from '@/platform/blur';
import type {Mode} from './useMode';

/** Frosts and tints what lies behind its parent, by an amount of up to 100. Takes no touches. */
export function Blur({mode, amount}: {mode: Mode; amount: number}) {
  return <BackdropBlur tint={mode} intensity={amount} />;
}
