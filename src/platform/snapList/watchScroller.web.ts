import {flungOffset, nearestSlot, restingOffset} from './slots';
import type {SnapOptions} from './types';

const AT_REST_MS = 150;
const DRAG_SLOP = 5;
/** A mouse that stood still for this long before it let go throws nothing. */
const STANDSTILL_MS = 100;

type Drag = {from: number; startOffset: number; at: number; time: number; speed: number; isMoving: boolean};

/**
 * Does for a browser's scroller what the phone does by itself: glides to a slot once the scroll events have stopped,
 * tells when it is there, and lets the mouse drag and fling it. Gives back how to stop.
 */
export function watchScroller(node: HTMLElement, readOptions: () => SnapOptions): () => void {
  const listening = new AbortController();
  const {signal} = listening;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isTouched = false;
  let hasMoved = false;
  let drag: Drag | undefined;

  // A browser's own fling would fall back from a page that is not half turned, or run past several.
  const isPaged = Boolean(readOptions().horizontal && readOptions().isOnePerFling);
  if (isPaged) node.style.touchAction = 'pan-y pinch-zoom';

  const isHorizontal = () => Boolean(readOptions().horizontal);
  const offset = () => (isHorizontal() ? node.scrollLeft : node.scrollTop);
  const end = () => (isHorizontal() ? node.scrollWidth - node.clientWidth : node.scrollHeight - node.clientHeight);
  const along = (event: MouseEvent) => (isHorizontal() ? event.clientX : event.clientY);
  // Not `scrollTo`, which the scroll view has replaced with its own.
  const moveTo = (to: number, behavior: ScrollBehavior) =>
    node.scroll({[isHorizontal() ? 'left' : 'top']: to, behavior});

  function settle() {
    // A screen that is covered has no size, and must not report that it went back to its first slot.
    if (isTouched || drag?.isMoving || !hasMoved || node.clientWidth === 0) return;
    const options = readOptions();
    const target = restingOffset(offset(), end(), options);
    if (Math.abs(target - offset()) > 1) return moveTo(target, 'smooth');
    hasMoved = false;
    options.onRest?.(target, nearestSlot(target, options));
  }

  function settleSoon() {
    clearTimeout(timer);
    timer = setTimeout(settle, AT_REST_MS);
  }

  function handleScroll() {
    hasMoved = true;
    settleSoon();
  }

  function handleTouch(event: TouchEvent) {
    isTouched = event.touches.length > 0;
    settleSoon();
  }

  function grab(event: PointerEvent) {
    const {overflowX, overflowY} = getComputedStyle(node);
    const isLocked = (isHorizontal() ? overflowX : overflowY) === 'hidden';
    const isField = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    const isOurs = event.pointerType === 'mouse' || isPaged;
    if (!isOurs || event.button !== 0 || isLocked || isField) return;
    drag = {
      from: along(event),
      startOffset: offset(),
      at: along(event),
      time: event.timeStamp,
      speed: 0,
      isMoving: false,
    };
  }

  function pull(event: PointerEvent) {
    if (!drag) return;
    const at = along(event);
    const speed = (drag.at - at) / Math.max(event.timeStamp - drag.time, 8);
    drag = {...drag, at, speed, time: event.timeStamp, isMoving: drag.isMoving || Math.abs(at - drag.from) > DRAG_SLOP};
    if (drag.isMoving) moveTo(drag.startOffset + drag.from - at, 'instant');
  }

  function release(event: PointerEvent) {
    const released = drag;
    drag = undefined;
    if (!released?.isMoving) return;
    swallowClick();
    const speed = event.timeStamp - released.time > STANDSTILL_MS ? 0 : released.speed;
    moveTo(flungOffset(offset(), speed, end(), readOptions()), 'smooth');
    settleSoon();
  }

  const preventWhileDragging = (event: Event) => drag && event.preventDefault();

  // A list that was covered while it glided settles when it is shown again, which no scroll event tells.
  const sizes = new ResizeObserver(settleSoon);
  sizes.observe(node);

  node.addEventListener('scroll', handleScroll, {signal, passive: true});
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) {
    node.addEventListener(type, handleTouch, {signal, passive: true});
  }
  for (const type of ['pointerdown', 'wheel'] as const) {
    node.addEventListener(type, () => readOptions().onGrab?.(), {signal, passive: true});
  }
  node.addEventListener('pointerdown', grab, {signal});
  node.addEventListener('selectstart', preventWhileDragging, {signal});
  node.addEventListener('dragstart', preventWhileDragging, {signal});
  window.addEventListener('pointermove', pull, {signal});
  window.addEventListener('pointerup', release, {signal});
  window.addEventListener('pointercancel', release, {signal});

  return () => {
    listening.abort();
    sizes.disconnect();
    clearTimeout(timer);
  };
}

/** The end of a drag is no press of the card under the mouse. */
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}
