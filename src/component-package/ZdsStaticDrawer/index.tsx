import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Rule, softRule} from '../foundation/Rule';
import {useMode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';

type ZdsStaticDrawerProps = Themed & {
  header?: ReactNode;
  content?: ReactNode;
  /** `position: 'relative'` lets the panel flow in place instead of being pinned to the bottom. */
  style?: StyleProp<ViewStyle>;
  onHeightChange?: (height: number) => void;
};

export function ZdsStaticDrawer({header, content, style, onHeightChange, themeOverride}: ZdsStaticDrawerProps) {
  const mode = useMode(themeOverride);
  return (
    <View style={[styles.panel, style]} onLayout={event => onHeightChange?.(event.nativeEvent.layout.height)}>
      <ThemeScope darkMode={mode === 'dark'}>
        <View style={styles.header}>{header}</View>
        <Rule colours={softRule[mode]} />
        <View style={styles.content}>{content}</View>
      </ThemeScope>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {position: 'absolute', left: 0, right: 0, bottom: 0, paddingBottom: 24},
  header: {alignItems: 'center', paddingBottom: 24},
  content: {paddingHorizontal: 32},
});
