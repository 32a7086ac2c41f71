const newestFirst: (() => boolean)[] = [];

/** A `Modal` (drawn outside the app's root) and an alert close on Escape by themselves, as they do on the phone. */
const isKeyTaken = () => document.querySelector('dialog[open], body > :not(#root) [aria-modal="true"]') !== null;

function handleKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.repeat || isKeyTaken()) return;
  if (newestFirst.slice().some(listener => listener())) event.preventDefault();
}

export function addBackKeyListener(listener: () => boolean): () => void {
  newestFirst.unshift(listener);
  // Text fields keep their keys from bubbling, hence the capture phase. Adding the same handler again does nothing.
  document.addEventListener('keydown', handleKey, true);
  return () => void newestFirst.splice(newestFirst.indexOf(listener), 1);
}
