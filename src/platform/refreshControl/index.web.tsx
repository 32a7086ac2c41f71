import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ActivityIndicator, StyleSheet, View, type RefreshControlProps} from 'react-native';

/** How far down a finger or the mouse must travel. */
const PULL_TO_REFRESH = 90;
const SPINNER_SIZE = 40;
const SPINNER_REST = 16;

const pointOf = (event: TouchEvent | MouseEvent) => ('touches' in event ? event.touches[0] : event);

function isScrolledDown(target: EventTarget | null, wrapper: HTMLElement) {
  for (let element = target as Element | null; element && element !== wrapper; element = element.parentElement) {
    if (element.scrollTop > 0) return true;
  }
  return false;
}

/** Reports how far the content is pulled down from its top, and a release beyond the mark. Gives back its end. */
function watchPulls(wrapper: HTMLElement, onPull: (distance: number) => void, onRelease: () => void) {
  const watching = new AbortController();
  const options = {signal: watching.signal, capture: true};
  let start: {x: number; y: number} | undefined;
  let distance = 0;
  let endedInPull = false;

  function begin(event: TouchEvent | MouseEvent) {
    const point = pointOf(event);
    start = point && !isScrolledDown(event.target, wrapper) ? {x: point.clientX, y: point.clientY} : undefined;
    endedInPull = false;
  }
  function move(event: TouchEvent | MouseEvent) {
    const point = pointOf(event);
    if (!start || !point) return;
    const [across, down] = [Math.abs(point.clientX - start.x), point.clientY - start.y];
    if (distance === 0 && Math.max(across, Math.abs(down)) < 10) return;
    if (distance === 0 && across > down) start = undefined;
    else onPull((distance = Math.max(down, 1)));
  }
  function end() {
    if (distance >= PULL_TO_REFRESH) onRelease();
    endedInPull = distance > 0;
    start = undefined;
    onPull((distance = 0));
  }

  for (const name of ['touchstart', 'mousedown'] as const)
    wrapper.addEventListener(name, begin, {...options, passive: true});
  for (const name of ['touchmove', 'mousemove'] as const) window.addEventListener(name, move, options);
  for (const name of ['touchend', 'touchcancel', 'mouseup', 'dragend']) window.addEventListener(name, end, options);
  // A mouse that pulls on a card must not press it too.
  wrapper.addEventListener('click', event => endedInPull && event.stopPropagation(), options);
  wrapper.addEventListener('selectstart', event => distance > 0 && event.preventDefault(), options);
  return () => watching.abort();
}

/** The browser's scroll view wraps itself in this control, which there would otherwise do nothing. */
export function RefreshControl({refreshing, enabled = true, onRefresh, colors, style, children}: RefreshControlProps) {
  const wrapper = useRef<View>(null);
  const [pull, setPull] = useState(0);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(
    () => (enabled ? watchPulls(wrapper.current as unknown as HTMLElement, setPull, () => refresh()) : undefined),
    [enabled],
  );

  const shown = refreshing ? 1 : Math.min(pull / PULL_TO_REFRESH, 1);
  return (
    <View ref={wrapper} style={[styles.wrapper, style]}>
      {children}
      {shown > 0 && (
        <View style={[styles.spinner, {opacity: shown, top: shown * (SPINNER_REST + SPINNER_SIZE) - SPINNER_SIZE}]}>
          <ActivityIndicator aria-label="Refreshing" color={colors?.[0] ?? '#000'} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: {flexGrow: 1, flexShrink: 1, overflow: 'hidden'},
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    justifyContent: 'center',
    width: SPINNER_SIZE,
    height: SPINNER_SIZE,
    borderRadius: SPINNER_SIZE / 2,
    backgroundColor: '#FFF',
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
