import type {Analytics, EventFields} from './types';

let sender: Promise<((name: string, fields: EventFields) => void) | undefined> | undefined;

export const analytics: Analytics = {
  start(keys) {
    if (!keys.apiKey || !keys.appId) return;
    // Loaded only by builds that have keys; where the browser blocks it, events are dropped.
    sender ??= import('./openAnalytics.web').then(({openAnalytics}) => openAnalytics(keys)).catch(() => undefined);
  },
  logEvent: async (name, fields) => (await sender)?.(name, fields),
};
