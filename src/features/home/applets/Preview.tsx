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
  // A view is scaled about its middle, so each side moves in by this share.
  const shrinkage = (1 - scale) / 2;

  return (
    <View {...inert} style={styles.preview}>
      <ZolvaText customSize={12} mutedOpacity={0.64} numberOfLines={1}>
        {applet.title}
      </ZolvaText>
      <View style={{width: width * scale, height: height * scale}}>
        <View
          style={[
            styles.scaled,
            {width, height, left: -width * shrinkage, top: -height * shrinkage, transform: [{scale}]},
          ]}>
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  preview: {gap: 2, pointerEvents: 'none'},
  scaled: {position: 'absolute'},
});
