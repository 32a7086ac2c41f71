import {recordsOf} from '@/core/helpers/json';
import {isAdvance} from '../purchase/requests';

type Entry = {bundleOrigin?: string} & Partial<Record<'subbearers' | 'bundlesData' | 'bundles', Entry[]>>;

const INNER = ['subbearers', 'bundlesData', 'bundles'] as const;

/** What held nothing but advances goes with them. */
function othersOf(entries: Entry[]): Entry[] {
  return recordsOf(entries).flatMap(entry => {
    if (isAdvance(entry)) return [];
    const inner = INNER.find(name => recordsOf(entry[name]).length > 0);
    if (!inner) return [entry];
    const others = othersOf(entry[inner]!);
    return others.length > 0 ? [{...entry, [inner]: others}] : [];
  });
}

/**
 * A catalogue, in either form, for another number than the user's own. An advance always goes to who asks for it, so
 * nobody else can be given one.
 */
export const withoutAdvances = <Catalogue extends object>(catalogue: Catalogue) =>
  Object.fromEntries(Object.entries(catalogue).map(([name, list]) => [name, othersOf(list)])) as Catalogue;
