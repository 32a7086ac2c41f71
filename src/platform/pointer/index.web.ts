import type {ViewStyle} from 'react-native';

export const isNotTouchDevice = (): boolean => navigator.maxTouchPoints === 0;

const leftToBrowser = {x: 'pan-y', y: 'pan-x', both: 'none'};

export const ownsDrags = (axis: keyof typeof leftToBrowser) =>
  ({touchAction: leftToBrowser[axis], userSelect: 'none'}) as ViewStyle;

export const keepsTouch: object = {};
