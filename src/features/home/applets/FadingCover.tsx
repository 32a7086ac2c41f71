/*
 * Draws placeholders over their parent and takes them away once loading ends. The same `fadeTime`
 * goes to the opacity and to the lingering, so that the cover stays mounted for as long as it
 * fades.
 */
import type {ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {useLingering} from './useLingering';

type FadingCoverProps = {isShown: boolean; fadeTime: number; label: string; children: ReactNode};

/** Placeholders that lie over their parent while it loads, and then fade away. */
export function FadingCover({isShown, fadeTime, label, children}: FadingCoverProps) {
  const opacity = useGlide(isShown ? 1 : 0, fadeTime, {isNative: true});
  if (!useLingering(isShown, fadeTime)) return null;
  return (
    <Animated.View accessible role="progressbar" aria-label={label} style={[styles.cover, {opacity}]}>
      {children}
    </Animated.View>
  );
}

/**
 * The cover takes up no room and lets touches through to what lies beneath.
 */
const styles = StyleSheet.create({cover: {...StyleSheet.absoluteFill, zIndex: 10, pointerEvents: 'none'}});
