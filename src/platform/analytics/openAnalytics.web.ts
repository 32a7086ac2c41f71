import {getAnalytics, logEvent} from 'firebase/analytics';
import {initializeApp} from 'firebase/app';
import type {EventFields, WebKeys} from './types';

export function openAnalytics(keys: WebKeys) {
  const service = getAnalytics(initializeApp(keys));
  return (name: string, fields: EventFields) => logEvent(service, name, fields);
}
