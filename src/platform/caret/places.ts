const TYPED_CHARACTER = /[\d.,]/g;

const typedIn = (text: string) => text.match(TYPED_CHARACTER)?.join('') ?? '';

/** Where the caret belongs once a mask has made `masked` of the `typed` text, in which it stood at `caret`. */
export function caretAfterMask(masked: string, typed: string, caret: number, isDeleteKey = false) {
  const places = [...masked.matchAll(TYPED_CHARACTER)].map(match => match.index);
  const before = typedIn(typed.slice(0, caret)).slice(0, places.length);
  // A mask drops digits at the end, for want of room, but also in front: a zero, or a country code.
  const count = typedIn(masked).startsWith(before)
    ? before.length
    : Math.max(0, places.length - typedIn(typed.slice(caret)).length);
  const last = places[count - 1];
  // The Delete key has to get past a blank that the mask puts back; typing stays right behind its digit.
  return isDeleteKey || last === undefined ? (places[count] ?? masked.length) : last + 1;
}
