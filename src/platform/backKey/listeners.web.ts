const newestFirst: (() => boolean)[] = [];

const isAlertOpen = () => document.querySelector('dialog[open]') !== null;
/** A `Modal` is drawn outside the app's root. */
const isModalOpen = () => document.querySelector('body > :not(#root) [aria-modal="true"]') !== null;

function handleKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.repeat) return;
  // Alerts and modals close on Escape by themselves, as they do on the phone's back key.
  const isSpent = isAlertOpen() || (!isModalOpen() && newestFirst.slice().some(listener => listener()));
  // A modal closes when the key comes up: not the one under the alert, nor one that this press has just opened.
  if (isSpent) window.addEventListener('keyup', release => release.stopPropagation(), {capture: true, once: true});
}

export function addBackKeyListener(listener: () => boolean): () => void {
  newestFirst.unshift(listener);
  // Text fields keep their keys from bubbling, hence the capture phase. Adding the same handler again does nothing.
  document.addEventListener('keydown', handleKey, true);
  return () => void newestFirst.splice(newestFirst.indexOf(listener), 1);
}
