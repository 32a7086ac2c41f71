export type EventFields = Record<string, string | number>;

/** The keys of the service's web app. A phone has its own, in the settings file of its build. */
export type WebKeys = Record<
  'apiKey' | 'authDomain' | 'projectId' | 'storageBucket' | 'messagingSenderId' | 'appId' | 'measurementId',
  string
>;

export type Analytics = {
  start(keys: WebKeys): void;
  /** Drops the event in a build without keys. */
  logEvent(name: string, fields: EventFields): Promise<void>;
};
