import type {KeyboardEvent} from 'react';
import {Pressable as BrowserPressable, StyleSheet, View, type PressableProps, type ViewStyle} from 'react-native';
import {isNotTouchDevice} from '../pointer';

// The library presses with Space only what is a button, and leaves Enter on a link to an address that ours lack.
const missingKeys: Record<string, string> = {switch: ' ', checkbox: ' ', radio: ' ', tab: ' ', link: 'Enter'};

export function Pressable({hitSlop, style, children, ...props}: PressableProps) {
  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.target !== event.currentTarget || event.key !== missingKeys[props.role ?? '']) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  }

  // A browser says "selected" of tabs alone.
  const isCurrent = props.role !== 'tab' && props['aria-selected'];
  const isControl = props.role !== undefined || props['aria-hidden'];

  return (
    <BrowserPressable
      aria-current={isCurrent || undefined}
      {...props}
      {...{onKeyDown}}
      style={state => [isControl && styles.control, typeof style === 'function' ? style(state) : style]}>
      {state => (
        <>
          {!!hitSlop && !isNotTouchDevice() && <Reach slop={hitSlop} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </BrowserPressable>
  );
}

/** A browser knows no `hitSlop`, so an unseen layer takes the fingers that land beside the control. */
function Reach({slop}: {slop: NonNullable<PressableProps['hitSlop']>}) {
  const beyond = (side: 'top' | 'right' | 'bottom' | 'left') => -(typeof slop === 'number' ? slop : (slop[side] ?? 0));
  const edges = {top: beyond('top'), right: beyond('right'), bottom: beyond('bottom'), left: beyond('left')};
  return <View style={{position: 'absolute', zIndex: -1, ...edges}} />;
}

// A mouse that slips on words would select a letter, which ends the press. Those of a browser's own button are safe.
const styles = StyleSheet.create({control: {userSelect: 'none'} as ViewStyle});
