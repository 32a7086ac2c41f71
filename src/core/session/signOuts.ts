let signOuts = 0;
const listeners = new Set<() => void>();

/** For work in several steps: gives a way to ask later whether the user has signed out since this call. */
export function watchForSignOut() {
  const before = signOuts;
  return () => signOuts !== before;
}

/** For whatever a module keeps about the user outside the query cache: `forget` runs at every sign-out. */
export function onSignOut(forget: () => void) {
  listeners.add(forget);
  return () => void listeners.delete(forget);
}

/** Settles as `work` does, or never once the user has signed out: then no outcome is shown and nothing navigates. */
export function untilSignOut<Result>(work: Promise<Result>) {
  const hasSignedOut = watchForSignOut();
  return new Promise<Result>((resolve, reject) => {
    work.then(
      result => hasSignedOut() || resolve(result),
      error => hasSignedOut() || reject(error),
    );
  });
}

export function announceSignOut() {
  signOuts += 1;
  for (const forget of listeners) forget();
}
