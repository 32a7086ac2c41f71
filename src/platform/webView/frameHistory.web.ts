const STEP_MS = 100;

/**
 * Each page that a frame visits adds an entry to the window's own history. Those entries outlive the frame and swallow
 * the navigator's step back, which leaves the address of a closed screen in the bar. Call this when the frame has its
 * first page; call what it gives back when the frame is gone.
 */
export function markFrameHistory() {
  const entryOfScreen = JSON.stringify(history.state);
  const lengthAtStart = history.length;

  function stepOver(entries: number) {
    if (entries <= 0) return;
    setTimeout(() => {
      if (JSON.stringify(history.state) !== entryOfScreen) return;
      history.back();
      stepOver(entries - 1);
    }, STEP_MS);
  }

  return () => stepOver(history.length - lengthAtStart);
}
