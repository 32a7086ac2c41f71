import type {TextStyle} from 'react-native';

export const hasInsetShadows = true;

export function textShadow(color: string, down: number, blur: number) {
  return {textShadow: `0 ${down}px ${blur}px ${color}`} as TextStyle;
}
