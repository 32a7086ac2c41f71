import {getMessaging, getToken, onMessage} from '@react-native-firebase/messaging';
import {findFirebaseApp} from '../firebaseApp';
import type {Push} from './types';

const isAvailable = () => findFirebaseApp() !== undefined;

export const push: Push = {
  isAvailable,
  readToken: async () => (isAvailable() ? getToken(getMessaging()) : null),
  onMessage: listener => (isAvailable() ? onMessage(getMessaging(), listener) : () => {}),
};
