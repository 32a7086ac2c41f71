import type {Applet} from '@/core/defaults/applets';
import {storedPositionOf, type Arrangement} from '../arrangement';

/** One applet, or two of half the width. */
export type Row = [tileApplet: Applet, sibling?: Applet];

/** The applets that can be reordered, in the user's order. Half-width ones pair up, also across full-width ones. */
export function rowsOf(applets: readonly Applet[], arrangement: Arrangement): Row[] {
  const orderOf = ({id, order}: Applet) => storedPositionOf(id, arrangement) ?? order;
  const selected = applets
    .filter(applet => applet.selected && !(applet.id in arrangement.appletsRemoved))
    .sort((one, other) => orderOf(one) - orderOf(other));
  const halves = selected.filter(applet => !applet.fullWidth);
  const listed = selected.filter(applet => applet.show && applet.appletType !== 'dynamic');

  const rows = listed.map((applet): Row => {
    const place = halves.indexOf(applet);
    return [applet, place % 2 === 0 ? listed.find(other => other === halves[place + 1]) : undefined];
  });
  const tilesSiblings = rows.map(([, sibling]) => sibling);
  return rows.filter(([tileApplet]) => !tilesSiblings.includes(tileApplet));
}

/** All the applets, with those of the rows first and at their rows' positions. */
export function appletsInOrder(applets: readonly Applet[], rows: readonly Row[], positions: Record<string, number>) {
  const listed = [...rows]
    .sort(([one], [other]) => (positions[one.id] ?? 0) - (positions[other.id] ?? 0))
    .flatMap(([applet, sibling]) => (sibling ? [applet, sibling] : [applet]));
  return [...listed, ...applets.filter(applet => !listed.some(({id}) => id === applet.id))];
}
