export type ItemId = string | number;

/** The chosen ids after a press on `id`. */
export function toggled(ids: readonly ItemId[], id: ItemId, multiple: boolean): ItemId[] {
  if (!multiple) return ids.includes(id) ? [] : [id];
  return ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id];
}
