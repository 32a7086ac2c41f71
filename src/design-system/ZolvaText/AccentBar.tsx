/*
 * Draws a narrow vertical bar, placed absolutely within the box around it.
 */
import {View} from 'react-native';
import {SUNSHINE} from '../theme/colors';

export function AccentBar({top, height}: {top: number; height: number}) {
  return <View style={{position: 'absolute', top, height, width: 3, backgroundColor: SUNSHINE}} />;
}
