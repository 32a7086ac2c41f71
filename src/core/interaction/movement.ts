/** How long something must have stood under the finger before a press on it may spend anything. */
const READING_MS = 500;

type Press = {at: number; movedAt: number};

let movedAt = -Infinity;
/** When there were presses that did nothing: a late handler may ask about one that others have followed. */
let ignored: number[] = [];
let pressOfHandler: Press | undefined;

const currentPress = (): Press => pressOfHandler ?? {at: performance.now(), movedAt};

/** Tells that what lies under the finger may be new: a window or a page came or went, or something to buy arrived. */
export const noteMovement = () => void (movedAt = performance.now());

/** For the handler of a press that runs later: whatever it spends is judged as of now. */
export function asOfThisPress(handler: () => void) {
  const press = currentPress();
  return () => {
    pressOfHandler = press;
    try {
      handler();
    } finally {
      pressOfHandler = undefined;
    }
  };
}

/** After a press that did nothing, the next must wait as if something had moved, or one of ten quick taps would buy. */
export function ignorePress() {
  const {at} = currentPress();
  ignored = [...ignored.filter(earlier => at - earlier < 2 * READING_MS), at];
}

/** Whether the user can have read what he presses. */
export function isPressMeant() {
  const press = currentPress();
  const isMeant = [press.movedAt, ...ignored.filter(time => time < press.at)].every(
    time => press.at - time >= READING_MS,
  );
  if (!isMeant) ignorePress();
  return isMeant;
}
