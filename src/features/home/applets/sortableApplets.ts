/*
 * Joins each applet with the stored arrangement into an item that the grid can lay out and draw. A
 * widget's `onPress` action goes to `addRemoveApplet` under the applet's id, which changes the
 * session flags and not the item built here.
 */
import type {ReactNode} from 'react';
import type {AppletFlags} from '@/core/applets/useSessionRemovedApplets';
import type {Applet} from '@/core/defaults/applets';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {drawWidget} from './AppletWidgets';
import {storedPositionOf, type Arrangement} from './arrangement';
import {addRemoveApplet} from './sessionFlags';

export type SortableAppletItem = AppletFlags & {
  id: string;
  title: string;
  order: number;
  /** While it is on, the item takes no touches. */
  loading: boolean;
  fullWidth: boolean;
  height: number;
  view: ReactNode;
};

/** The grid's items, in the user's order. */
export function getSortableApplets(applets: readonly Applet[], arrangement: Arrangement): SortableAppletItem[] {
  // An applet without a stored position falls back on its place in the given list.
  const items = applets.map(({id, title, show, showOnInit = true, fullWidth, customHeight, appletData}, position) => ({
    id,
    title,
    order: storedPositionOf(id, arrangement) ?? position,
    show,
    selected: !(id in arrangement.appletsRemoved),
    showOnInit,
    loading: false,
    fullWidth,
    height: customHeight ?? ZolvaConst.appletDefaultHeight,
    view: drawWidget(appletData, {iconAddRemove: '', onPress: action => addRemoveApplet(id, action)}),
  }));
  // The sort is stable, so items with equal orders keep the sequence of the given list.
  return items.sort((one, other) => one.order - other.order);
}
