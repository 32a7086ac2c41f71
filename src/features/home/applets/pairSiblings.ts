/**
 * Works on sorted copies, so the given items keep their orders. A visible half-width item directly
 * before a full-width one is matched with the next visible half-width item, and takes that one's
 * rank among all items, hidden ones included. Exactly two matches are cut to the first.
 */
type Pairable = {id: string; order: number; show: boolean; selected: boolean; fullWidth: boolean; index?: number};

const byOrder = (one: Pairable, other: Pairable) => one.order - other.order;

/** Moves a half-width applet that would sit alone before a full-width one to the next half-width applet. */
export function pairSiblings<Item extends Pairable>(given: readonly Item[]) {
  const items = given.map(item => ({...item})).sort(byOrder);
  const visible = items.filter(item => item.show && item.selected);
  const moves = visible.flatMap((lone, position) => {
    const isAlone = !lone.fullWidth && visible[position + 1]?.fullWidth;
    const partner = isAlone && visible.slice(position + 1).find(item => !item.fullWidth);
    return partner ? [{lone, partner, newOrder: items.indexOf(partner)}] : [];
  });
  const applied = moves.length === 2 ? moves.slice(0, 1) : moves;
  const lastOrder = applied.at(-1)?.newOrder;

  if (lastOrder !== undefined) {
    for (const {lone, partner} of applied) {
      lone.order = lastOrder;
      if (applied.length === 1) partner.order = lastOrder + 1;
    }
    // Sorts a copy: the returned array keeps its earlier sequence, and `index` holds the new rank.
    [...items].sort(byOrder).forEach((item, rank) => (item.index = rank));
  }
  return {items, pairSiblingsData: applied.map(({lone, partner}) => ({from: lone.id, to: partner.id}))};
}
