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

/** Nothing, an empty text, or a list or record without members. */
export const isEmpty = (value: unknown) =>
  value == null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);

/** The members of what stands in a row's place when there is none: a message with its code, or a marker such as `@nil`. */
const NO_ROW = /^(@.*|(status|error)?(message|code))$/i;

const isRow = (value: unknown) => isRecord(value) && Object.keys(value).some(name => !NO_ROW.test(name));

/**
 * A list inside a server's answer. Some gateways send a list of one as that single record. It is empty when something
 * else stands in its place, since screens read it while they draw.
 */
export function arrayOf<Item>(list: readonly Item[] | null | undefined): Item[] {
  if (Array.isArray(list)) return list;
  return isRow(list) ? [list as Item] : [];
}

/** The records of a list inside a server's answer; none when something else stands in its place. */
export const recordsOf = <Row>(list: readonly Row[] | null | undefined): Row[] => arrayOf(list).filter(isRow);
