/*
 * Fills the space its parent gives it and places one inner view with the children; `style` comes
 * last and so overrides the placement and `bgColor`.
 */
import type {ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';

type ZolvaFullScreenContainerProps = {
  testID?: string;
  /** Places the content along both axes. */
  alignContent?: 'flex-start' | 'center' | 'flex-end';
  bgColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function ZolvaFullScreenContainer(props: ZolvaFullScreenContainerProps) {
  const {testID, alignContent, bgColor, style, children} = props;
  return (
    <View style={[{flex: 1, alignItems: alignContent, justifyContent: alignContent, backgroundColor: bgColor}, style]}>
      <View testID={testID}>{children}</View>
    </View>
  );
}
