import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Applet} from '@/core/defaults/applets';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {inert} from '@/platform/inert';
import {itemWidthOf} from './grid/geometry';

type PreviewProps = {applet: Applet; gridWidth: number; scale?: number; children: ReactNode};

/**
 * An applet as a grid of that width would draw it, scaled and out of use. Its name stands above it, since a widget that
 * has nothing to show draws nothing.
 */
export function Preview({applet, gridWidth, scale = 1, children}: PreviewProps) {
  const width = itemWidthOf(applet.fullWidth, gridWidth);
  const height = applet.customHeight ?? ZolvaConst.appletDefaultHeight;

  return (
    <View {...inert} style={styles.preview}>
      <ZolvaText customSize={12} mutedOpacity={0.64} numberOfLines={1}>
        {applet.title}
      </ZolvaText>
      <View style={[styles.frame, {width: width * scale, height: height * scale}]}>
        <View style={{width, height, transform: [{scale}]}}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  preview: {gap: 4, pointerEvents: 'none'},
  // A view is scaled about its middle.
  frame: {alignItems: 'center', justifyContent: 'center'},
});
