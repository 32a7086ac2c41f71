/** How long something must have stood under the finger before a press on it may spend anything. */
const READING_MS = 500;

type Press = {at: number; movedAt: number};

let movedAt = -Infinity;
/** The last presses that did nothing: a late handler may ask about one that others have followed. */
let ignored: Press[] = [];
let pressOfHandler: Press | undefined;

const currentPress = (): Press => pressOfHandler ?? {at: performance.now(), movedAt};

/** Tells that what lies under the finger may be new: a window or a page came or went, or something to buy arrived. */
export const noteMovement = () => void (movedAt = performance.now());

/** For the handler of a press that runs later: whatever it spends is judged as of now. */
export function asOfThisPress<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const press = currentPress();
  return (...args: Args) => {
    pressOfHandler = press;
    try {
      return handler(...args);
    } finally {
      pressOfHandler = undefined;
    }
  };
}

/** After a press that did nothing, the next must wait as if something had moved, or one of ten quick taps would buy. */
export function ignorePress() {
  const press = currentPress();
  ignored = [...ignored.filter(({at}) => press.at - at < 2 * READING_MS), press];
}

/** When the press was made whose handler runs. */
export const pressedAt = () => currentPress().at;

/** For what else a late handler does: whether its press has been ignored. */
export const isPressIgnored = () => pressOfHandler !== undefined && ignored.includes(pressOfHandler);

/** Whether the user can have read what he presses. */
export function isPressMeant() {
  const press = currentPress();
  const marks = [press.movedAt, ...ignored.map(({at}) => at).filter(at => at < press.at)];
  const isMeant = marks.every(mark => press.at - mark >= READING_MS);
  if (!isMeant) ignorePress();
  return isMeant;
}
