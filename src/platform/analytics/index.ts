import {getAnalytics, logEvent} from '@react-native-firebase/analytics';
import {findFirebaseApp} from '../firebaseApp';
import type {Analytics, EventFields} from './types';

export type {EventFields};

export const analytics: Analytics = {
  // The service starts with the process.
  start: () => {},
  async logEvent(name, fields) {
    if (findFirebaseApp()) logEvent(getAnalytics(), name, fields);
  },
};
