import {Vibration} from 'react-native';

/** Plays a pattern once: milliseconds of waiting and vibrating in turn. */
export const vibrate = (pattern: number[]): void => Vibration.vibrate(pattern);
