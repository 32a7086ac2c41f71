const newestFirst: (() => boolean)[] = [];

let goBack: (() => void) | undefined;

const isAlertOpen = () => document.querySelector('dialog[open]') !== null;
/** A `Modal` is drawn outside the app's root. */
const isModalOpen = () => document.querySelector('body > :not(#root) [aria-modal="true"]') !== null;

/** As on the phone, where the key first puts the keyboard away. */
function takeUnclaimed({target}: KeyboardEvent) {
  if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) target.blur();
  else goBack?.();
  return true;
}

function handleKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.repeat) return;
  // Alerts and modals close on Escape by themselves, as they do on the phone's back key.
  const isSpent =
    isAlertOpen() || (!isModalOpen() && (newestFirst.slice().some(listener => listener()) || takeUnclaimed(event)));
  // A modal closes when the key comes up: not the one under the alert, nor one that this press has just opened.
  if (isSpent) window.addEventListener('keyup', release => release.stopPropagation(), {capture: true, once: true});
}

// Text fields keep their keys from bubbling, hence the capture phase. Adding the same handler again does nothing.
const listen = () => document.addEventListener('keydown', handleKey, true);

export function onUnclaimedBackKey(listener: () => void): () => void {
  goBack = listener;
  listen();
  return () => (goBack = undefined);
}

export function addBackKeyListener(listener: () => boolean): () => void {
  newestFirst.unshift(listener);
  listen();
  return () => void newestFirst.splice(newestFirst.indexOf(listener), 1);
}
