import {BlurView} from 'expo-blur';
import {StyleSheet} from 'react-native';
import type {Mode} from './useMode';

/** Frosts and tints what lies behind its parent, by an amount of up to 100. Takes no touches. */
export function Blur({mode, amount}: {mode: Mode; amount: number}) {
  return <BlurView tint={mode} intensity={Math.min(100, amount)} style={styles.fill} />;
}

const styles = StyleSheet.create({fill: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
