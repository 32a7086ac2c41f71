import {Platform, type TextStyle} from 'react-native';

/** Android draws inner shadows from version 10 on; before that a sunk surface needs a border to be seen. */
export const hasInsetShadows = Platform.OS !== 'android' || Platform.Version >= 29;

export function textShadow(color: string, down: number, blur: number): TextStyle {
  return {textShadowColor: color, textShadowOffset: {width: 0, height: down}, textShadowRadius: blur};
}
