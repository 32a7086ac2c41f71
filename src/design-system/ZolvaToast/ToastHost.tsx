import {useEffect, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {AboveLayers, useIsLayerOpen} from '@/core/layout/Layer';
import {useNativeDriver} from '@/platform/animation';
import {useSafeInsets} from '../theme/useSafeInsets';
import {ZolvaAlert} from '../ZolvaAlert';
import {removeToast, useToasts, type RaisedToast} from './toasts';

const FADE_MS = 200;

const stacks = (
  <>
    <ToastStack placement="top" />
    <ToastStack placement="bottom" />
  </>
);

/** Draws the toasts of `showToast` over its children, or over an open sheet. Mounted once, inside the safe area. */
export function ToastHost({children}: {children?: ReactNode}) {
  const isLayerOpen = useIsLayerOpen();
  return (
    <View style={styles.host}>
      <AboveLayers value={stacks}>{children}</AboveLayers>
      {!isLayerOpen && stacks}
    </View>
  );
}

function ToastStack({placement}: Pick<RaisedToast, 'placement'>) {
  const toasts = useToasts(state => state.toasts).filter(toast => toast.placement === placement);
  const insets = useSafeInsets();

  if (toasts.length === 0) return null;
  return (
    <View style={[styles.stack, {[placement]: insets[placement]}]}>
      {toasts.map(toast => (
        <ToastView key={toast.id} toast={toast} />
      ))}
    </View>
  );
}

function ToastView({toast}: {toast: RaisedToast}) {
  // A toast is drawn anew when a sheet opens or closes under it, and then goes on where it was.
  const [opacity] = useState(() => new Animated.Value(Date.now() - toast.raisedAt < FADE_MS ? 0 : 1));
  const {title, alertProps} = toast.data;

  useEffect(() => {
    const fadeTo = (toValue: number) => Animated.timing(opacity, {toValue, duration: FADE_MS, useNativeDriver}).start();
    fadeTo(1);
    const left = toast.raisedAt + toast.duration - Date.now();
    const timers = [setTimeout(() => fadeTo(0), left - FADE_MS), setTimeout(() => removeToast(toast), left)];
    return () => timers.forEach(clearTimeout);
  }, [toast, opacity]);

  // A toast lies over the top bar for up to ten seconds, so it takes touches only when it has a use for them.
  const takesTouches = alertProps.neumorphic === false || Boolean(alertProps.children);
  return (
    <Animated.View aria-live="polite" style={{opacity, pointerEvents: takesTouches ? 'auto' : 'none'}}>
      <ZolvaAlert title={title} onPress={toast.onPress} {...alertProps} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: {flex: 1},
  stack: {
    position: 'absolute',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    zIndex: 9999,
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 32,
    pointerEvents: 'box-none',
  },
});
