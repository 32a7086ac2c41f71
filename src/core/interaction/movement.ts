/** How long something must have stood under the finger before a press on it may do what has to be read first. */
const READING_MS = 500;
/** How long a finger that taps slowly rests. */
const AIMING_MS = 1000;
/** How far apart, in points, the touches of a finger fall that goes on tapping. */
const SPOT = 32;

/** Since when the finger has stayed on its spot, if `tappedSince` half a second or `aimedAt` a whole one ends the stay. */
type Stay = {tappedSince: number; aimedAt: number};
/** `madeAt` tells when the finger came down, `at` when its press arrived. */
type Press = Stay & {madeAt: number; at: number; movedAt: number; isIgnored?: boolean};

let movedAt = -Infinity;
let touch = {
  at: -Infinity,
  madeAt: -Infinity,
  leftAt: -Infinity,
  x: NaN,
  y: NaN,
  tappedSince: -Infinity,
  aimedAt: -Infinity,
};
let ignoredAt = -Infinity;
/** The last movement after which a press failed only for want of a pause. */
let hurriedAfter = NaN;
let warnHurried = () => {};
let pressOfHandler: Press | undefined;

/** Tells that what lies under the finger may be new: a window or a page came or went, or something to buy arrived. */
export const noteMovement = () => void (movedAt = performance.now());

/**
 * Tells of each touch, before the press that it may become. One without a place may have been anywhere. A page that is
 * opening delivers a touch late, so the finger's pauses are told by when it was made.
 */
export function noteTouch(x = NaN, y = NaN, madeAt = performance.now()) {
  const isElsewhere = Math.hypot(x - touch.x, y - touch.y) > SPOT;
  const since = (pause: number, before: number) => (isElsewhere || madeAt - touch.leftAt >= pause ? madeAt : before);
  const [tappedSince, aimedAt] = [since(READING_MS, touch.tappedSince), since(AIMING_MS, touch.aimedAt)];
  // Until the finger leaves, whatever is pressed is pressed by it.
  touch = {at: Infinity, madeAt, leftAt: madeAt, x, y, tappedSince, aimedAt};
}

/** Tells that the finger has left: its pause begins. A phone tells so only after the press. */
export const noteRelease = (leftAt = performance.now()) => void (touch = {...touch, at: performance.now(), leftAt});

/** Tells that a key or a screen reader is about to press. The last touch may have ended unheard. */
export const noteKey = () => void (touch = {...touch, at: -Infinity});

/** Sets what runs when a second press in a row does nothing only for want of a pause. */
export const setHurryHandler = (handler: () => void) => void (warnHurried = handler);

function currentPress(): Press {
  if (pressOfHandler) return pressOfHandler;
  const at = performance.now();
  if (at - touch.at < AIMING_MS) return {...touch, at, movedAt};
  // Keys and screen readers press without a touch. After a press that did nothing, the next must wait.
  const since = at - ignoredAt < READING_MS ? -Infinity : at;
  return {madeAt: at, at, movedAt, tappedSince: since, aimedAt: since};
}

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

/** Notes that a press did nothing. */
export function ignorePress() {
  const press = currentPress();
  press.isIgnored = true;
  ignoredAt = press.at;
}

/** When the press was made whose handler runs. */
export const pressedAt = () => currentPress().at;

/** When its finger came down. A busy phone delivers the press later. */
export const touchedAt = () => currentPress().madeAt;

/** For what else a late handler does: whether its press has been ignored. */
export const isPressIgnored = () => pressOfHandler?.isIgnored === true;

/**
 * What moved just before the finger came cannot have been read, and a finger that goes on tapping where it tapped before the
 * movement has not aimed at what came up there. People who tap slowly let a second pass, so a whole one must before such a
 * finger may spend. Other buttons that must be read often follow each other on one spot, where honest presses lie closer:
 * half is enough.
 */
function judge(since: keyof Stay) {
  const press = currentPress();
  const isReadable = press.madeAt - press.movedAt >= READING_MS;
  if (isReadable && press[since] > press.movedAt) return true;
  ignorePress();
  if (isReadable) {
    if (hurriedAfter === press.movedAt) warnHurried();
    hurriedAfter = press.movedAt;
  }
  return false;
}

/**
 * Whether a press was meant for what has just gone from under the finger, as the second tap of a double tap is. Whoever
 * taps on for longer means what has come.
 */
export function isMeantForFormer() {
  const {tappedSince, movedAt, madeAt} = currentPress();
  // A slow phone tells of the movement only after the finger has come down again.
  return tappedSince < madeAt && tappedSince <= movedAt && madeAt - movedAt < READING_MS;
}

/** Whether the user can have read what he presses. */
export const isPressMeant = () => judge('tappedSince');

/** Whether he can also have aimed at it. For whatever spends. */
export const maySpend = () => judge('aimedAt');
