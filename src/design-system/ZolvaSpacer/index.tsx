/*
 * Renders an empty view that spaces its neighbours, by two margins of 8 unless told otherwise.
 */
import {View} from 'react-native';

type ZolvaSpacerProps = {
  marginTop?: number;
  marginBottom?: number;
  /** Replaces both margins, unless it is 0. */
  height?: number;
};

export function ZolvaSpacer({marginTop = 8, marginBottom = 8, height}: ZolvaSpacerProps) {
  return <View style={height ? {height} : {marginTop, marginBottom}} />;
}
