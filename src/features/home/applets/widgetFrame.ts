import {useEffect, useEffectEvent} from 'react';
import type {CardPressEvent} from '@/design-system/ZolvaCard';

/** Whether a widget has something to show. It may say so many times. */
type HostAction = 'addApplet' | 'removeApplet';

/** What every applet widget can be given by its host. */
export type AppletWidgetProps = {
  /** Puts the widget in edit mode, and names the badge on its card. */
  iconAddRemove?: string;
  /** Some widgets also pass on the press reports of their card, which hosts ignore. */
  onPress?: (action: HostAction | CardPressEvent) => void;
};

/** Tells the host whether there is something to show, once that is known, and again for each new `answer`. */
export function useHostAction(onPress: AppletWidgetProps['onPress'], hasContent?: boolean, answer?: unknown) {
  const tell = useEffectEvent((action: HostAction) => onPress?.(action));
  useEffect(() => {
    if (hasContent !== undefined) tell(hasContent ? 'addApplet' : 'removeApplet');
  }, [hasContent, answer]);
}
