import type {ReactNode} from 'react';
import {
  ScrollView,
  StatusBar,
  StyleSheet,
  View,
  type StatusBarStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

type ZdsPageProps = {
  backgroundColor?: string;
  statusBarStyle?: StatusBarStyle;
  appBar?: ReactNode;
  scrollable?: boolean;
  /** Lays the content out like a growing `ZdsFlexBox` column. */
  useFlexWrapper?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function ZdsPage({
  backgroundColor = 'transparent',
  statusBarStyle = 'dark-content',
  appBar,
  scrollable,
  useFlexWrapper,
  contentStyle,
  children,
}: ZdsPageProps) {
  const content = <View style={[styles.content, useFlexWrapper && styles.column, contentStyle]}>{children}</View>;
  return (
    <SafeAreaView style={[styles.fill, {backgroundColor}]}>
      <StatusBar barStyle={statusBarStyle} />
      {appBar}
      {scrollable ? (
        <ScrollView contentContainerStyle={styles.grow}>{content}</ScrollView>
      ) : (
        <View style={styles.fill}>{content}</View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  grow: {flexGrow: 1},
  content: {padding: 16},
  column: {flexGrow: 1, alignItems: 'flex-start'},
});
