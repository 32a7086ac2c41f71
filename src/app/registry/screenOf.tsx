import {createElement, Suspense, useEffect, useState, type ComponentType} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {Delayed} from '@/core/layout/Delayed';
import {log} from '@/core/log';
import type {RouteDefinition} from '@/core/navigation/routeRow';
import {hexSunshine} from '@/design-tokens/palette';
import {CurrentRouteContext} from '@/shell/currentRoute';
import {FailedScreen, ScreenBoundary} from '@/shell/ScreenBoundary';
import {ScreenRegistry, type ScreenKey, type ScreenLoader} from './screenRegistry';

const loaded = new Map<ScreenLoader, ComponentType>();

const loadAndKeep = async (load: ScreenLoader) => void loaded.set(load, (await load()) as ComponentType);

/** Fetches a screen's code ahead of its opening. After a failure the opening tries again, and tells. */
export const preloadScreen = (key: ScreenKey) => void loadAndKeep(ScreenRegistry[key]).catch(() => {});

// Not React's `lazy`: that remembers a failed fetch for good, and holds a screen back for up to 300 ms.
function LoadedScreen({load, screenProps}: {load: ScreenLoader; screenProps: object}) {
  const [state, setState] = useState<'waiting' | 'ready' | 'failed'>(loaded.has(load) ? 'ready' : 'waiting');

  useEffect(() => {
    if (state !== 'waiting') return;
    loadAndKeep(load).then(
      () => setState('ready'),
      error => {
        log.warn('A screen could not be loaded:', error);
        setState('failed');
      },
    );
  }, [load, state]);

  const screen = loaded.get(load);
  if (state === 'failed') return <FailedScreen onRetry={() => setState('waiting')} />;
  return state === 'ready' && screen ? createElement(screen, screenProps) : <Fetching />;
}

/** Nothing for a moment, and a spinner when the screen's code is slow to come. */
function Fetching() {
  return (
    <View style={styles.centre}>
      <Delayed waitBeforeShow={300}>
        <ActivityIndicator size="large" color={hexSunshine} />
      </Delayed>
    </View>
  );
}

const SELLING_STACKS: unknown[] = ['BuyStack', 'RechargeStack'];
const DOUBLE_TAP_MS = 300;

/** A screen comes without a transition, so the second tap of a double tap would land on it, where one tap may pay. */
function SecondTapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} style={styles.shield} />;
}

/** What a navigator mounts for a route row. Make it once: a new component would start the screen afresh. */
export function screenOf(route: RouteDefinition<ScreenKey>) {
  const load = ScreenRegistry[route.component];
  return function Screen(screenProps: object) {
    return (
      <CurrentRouteContext value={route}>
        <ScreenBoundary>
          <Suspense>
            <LoadedScreen load={load} screenProps={screenProps} />
          </Suspense>
        </ScreenBoundary>
        {SELLING_STACKS.includes(route.parentStack) && <SecondTapShield />}
      </CurrentRouteContext>
    );
  };
}

const styles = StyleSheet.create({
  shield: {...StyleSheet.absoluteFill, zIndex: 2000},
  centre: {flex: 1, justifyContent: 'center'},
});
