type Recorder = {shutdown(): void; whenReady(): Promise<unknown>};

/** No recorder is built in. A deployment that records puts its service's client here before the app starts. */
const recorder = () => (globalThis as {orvaneSessionReplay?: Recorder}).orvaneSessionReplay;

export const sessionReplay = {
  shutdown() {
    try {
      recorder()?.shutdown();
    } catch {
      // The app starts whatever state the recorder is in.
    }
  },
  /** The details of the recorded session, or undefined when nothing records. */
  async whenReady(): Promise<unknown> {
    try {
      return await recorder()?.whenReady();
    } catch {
      return undefined;
    }
  },
};

/** Spread on a field or view whose content must never be recorded; in the browser it reads `data-replay="mask"`. */
export const replayMask: object = {dataSet: {replay: 'mask'}};
