export type IncomingLinks = {
  /** The link that launched the app, unless it has been acted on before a restart. */
  takeLaunchLink(): Promise<string | null>;
  /** To be awaited before the app restarts itself. */
  skipLaunchLinkOnce(): Promise<void>;
  /** Tells of every link that arrives while the app runs. Gives back its own end. */
  subscribe(onLink: (address: string) => void): () => void;
};
