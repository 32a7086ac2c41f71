import {BlurView} from 'expo-blur';
import {StyleSheet} from 'react-native';
import type {Mode} from './useMode';

// The blur view takes an intensity of up to 100 where the package speaks of an amount of up to 40.
const INTENSITY_PER_AMOUNT = 2.5;

/** Frosts what lies behind its parent. Takes no touches. */
export function Blur({mode, amount}: {mode: Mode; amount: number}) {
  return <BlurView tint={mode} intensity={Math.min(100, amount * INTENSITY_PER_AMOUNT)} style={styles.fill} />;
}

const styles = StyleSheet.create({fill: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
