export type Push = {
  /** False in a build without the messaging service; the other two then do nothing. */
  isAvailable(): boolean;
  readToken(): Promise<string | null>;
  /** Hears the messages that arrive while the app is in front. Gives back how to stop. */
  onMessage(listener: (message: unknown) => void): () => void;
};
