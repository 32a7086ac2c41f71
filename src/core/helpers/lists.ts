import {textOf, type LooseValue} from '@/core/format/values';

export type SortField<Row> =
  | keyof Row
  | {[Name in keyof Row]-?: {name: Name; primer?: (value: Row[Name]) => unknown; reverse?: boolean}}[keyof Row];

/** Numbers (also written ones) come before other texts, and what has no order (absent, NaN) comes last. */
function rankOf(value: unknown): [kind: number, key: number | string] {
  if (value === undefined || value === null || Number.isNaN(value)) return [2, 0];
  const number = value === '' ? NaN : Number(value);
  return Number.isNaN(number) ? [1, String(value)] : [0, number];
}

function compareValues(first: unknown, second: unknown): number {
  const [firstKind, firstKey] = rankOf(first);
  const [secondKind, secondKey] = rankOf(second);
  return firstKind - secondKind || Number(firstKey > secondKey) - Number(firstKey < secondKey);
}

/** A comparison for `sort` in which each field breaks the ties of the one before. */
export function sortBy<Row>(...fields: SortField<Row>[]): (first: Row, second: Row) => number {
  const keys = fields.map(field => (typeof field === 'object' ? field : {name: field})) as {
    name: keyof Row;
    primer?: (value: unknown) => unknown;
    reverse?: boolean;
  }[];
  return (first, second) => {
    for (const {name, primer = (value: unknown) => value, reverse} of keys) {
      const order = compareValues(primer(first[name]), primer(second[name]));
      if (order !== 0) return reverse ? -order : order;
    }
    return 0;
  };
}

type FillerCell = {id: string; empty: true};

/** Fills the last row of a grid with empty cells. */
export function padToDivisibleBySize<Item>(items: Item[], size: number): (Item | FillerCell)[] {
  const missing = (size - (items.length % size)) % size;
  if (!missing) return items;
  const fillers = Array.from({length: missing}, (_, index): FillerCell => ({id: `placeholder-${index}`, empty: true}));
  return [...items, ...fillers];
}

/** The place of a number among the linked ones, or the first place when it is not among them. */
export function getLinkedNumberIndex(
  numbers: readonly ({msisdn?: LooseValue} | null | undefined)[] | null | undefined,
  msisdn: LooseValue,
): number {
  if (!numbers || !msisdn) return 0;
  return Math.max(
    numbers.findIndex(entry => textOf(entry?.msisdn) === textOf(msisdn)),
    0,
  );
}
