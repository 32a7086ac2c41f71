/*
 * Draws an empty view, with no text or way back.
 */
import {View} from 'react-native';

export function NotFoundScreen() {
  return <View />;
}
