import {vibrate} from '@/platform/vibration';

/** Milliseconds of waiting and vibrating in turn. */
const patterns = {
  impactLight: [0, 3],
  impactHeavy: [0, 15],
  soft: [0, 4],
  notificationSuccess: [0, 10, 150, 5],
  notificationError: [0, 4, 100, 4, 100, 4, 100, 10],
};

export const triggerHapticFeedback = (name: keyof typeof patterns) => vibrate(patterns[name]);

export const hapticFeedback = {
  impactLight: () => triggerHapticFeedback('impactLight'),
  impactHeavy: () => triggerHapticFeedback('impactHeavy'),
  soft: () => triggerHapticFeedback('soft'),
  notificationSuccess: () => triggerHapticFeedback('notificationSuccess'),
  notificationError: () => triggerHapticFeedback('notificationError'),
};
