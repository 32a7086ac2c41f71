import type {KeyboardEvent} from 'react';
import {Pressable as BrowserPressable, View, type PressableProps} from 'react-native';
import {isNotTouchDevice} from '../pointer';

// The library presses with Space only what is a button, and leaves Enter on a link to an address that ours lack.
const missingKeys: Record<string, string> = {switch: ' ', checkbox: ' ', radio: ' ', tab: ' ', link: 'Enter'};

export function Pressable({hitSlop, children, ...props}: PressableProps) {
  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.target !== event.currentTarget || event.key !== missingKeys[props.role ?? '']) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  }

  // A browser says "selected" of tabs alone.
  const isCurrent = props.role !== 'tab' && props['aria-selected'];

  return (
    <BrowserPressable aria-current={isCurrent || undefined} {...props} {...{onKeyDown}}>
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
