export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The value of a JSON text; nothing when the text is absent or damaged. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** A list inside a server's answer; empty when something else stands in its place. */
export const arrayOf = <Item>(list: readonly Item[] | null | undefined): Item[] => (Array.isArray(list) ? list : []);

/** The records of a list inside a server's answer; none when something else stands in its place. */
export const recordsOf = <Row>(list: readonly Row[] | null | undefined): Row[] => arrayOf(list).filter(isRecord);
