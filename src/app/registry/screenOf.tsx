import {createElement, Suspense, useEffect, useLayoutEffect, useState, type ComponentType} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {noteMovement} from '@/core/interaction/movement';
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

  // The navigator has told of the screen's opening, but its code may come later.
  useLayoutEffect(noteMovement, [state]);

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
      </CurrentRouteContext>
    );
  };
}

const styles = StyleSheet.create({centre: {flex: 1, justifyContent: 'center'}});
