import type {Push} from './types';

/** The notification service registers phones only. */
export const push: Push = {isAvailable: () => false, readToken: async () => null, onMessage: () => () => {}};
