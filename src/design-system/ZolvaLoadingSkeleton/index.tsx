/*
 * Draws a placeholder card, an avatar with an optional line beside it, or `numItems` list entries;
 * any other variant draws nothing. The pieces are built from `Shape`, which takes its colour from
 * the theme, and `style` picks a list entry from the `entries` table.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useIsDarkMode} from '../theme';
import {PEARL_64, RAVEN_64} from '../theme/colors';
import {ZolvaGrid} from '../ZolvaGrid';

type ListStyle = 'line' | 'twoColumns' | 'paragraph' | 'subHeading' | 'bullet';

type ZolvaLoadingSkeletonProps = {
  variant?: 'avatar' | 'card' | 'list';
  withText?: boolean;
  numItems?: number;
  style?: ListStyle;
};

/** Still shapes that stand where content is loading. */
export function ZolvaLoadingSkeleton({variant, withText, numItems = 0, style}: ZolvaLoadingSkeletonProps) {
  if (variant === 'card') return <Shape style={styles.card} />;
  if (variant === 'avatar') {
    return (
      <View style={styles.row}>
        <Shape style={styles.avatar} />
        {withText && <Shape style={styles.rest} />}
      </View>
    );
  }
  if (variant !== 'list') return null;
  // The entries are returned as siblings without a wrapper, so the holder's layout arranges them.
  // Without `style` each one is an empty view that still takes its vertical margin.
  return Array.from({length: numItems}, (_, index) => (
    <View key={index} style={styles.entry}>
      {style && entries[style]}
    </View>
  ));
}

function Shape({style}: {style?: StyleProp<ViewStyle>}) {
  // `style` comes last so that a variant can override the height or corners of the base line.
  return <View style={[styles.line, {backgroundColor: useIsDarkMode() ? RAVEN_64 : PEARL_64}, style]} />;
}

function TwoLines({col}: {col: number[]}) {
  return (
    <ZolvaGrid col={col}>
      <Shape />
      <Shape />
    </ZolvaGrid>
  );
}

const styles = StyleSheet.create({
  line: {height: 15, borderRadius: 10},
  rest: {flex: 1},
  card: {width: '100%', height: 80, borderRadius: 16},
  avatar: {width: 60, height: 60, borderRadius: 30, marginRight: 10},
  bullet: {width: 15, marginRight: 15},
  row: {flexDirection: 'row', alignItems: 'center'},
  entry: {marginVertical: 8, gap: 5},
});

/**
 * These elements are created once, when the module loads, and reused by each entry. They still
 * follow a theme change because `Shape` reads the theme as it renders. The table must stand after
 * `styles`, which it reads at load.
 */
const entries: Record<ListStyle, ReactNode> = {
  line: <Shape />,
  twoColumns: <TwoLines col={[8, 4]} />,
  paragraph: (
    <>
      <TwoLines col={[8, 4]} />
      <TwoLines col={[2, 10]} />
    </>
  ),
  subHeading: (
    <>
      <Shape style={{width: '80%'}} />
      <Shape style={{width: '30%'}} />
    </>
  ),
  bullet: (
    <View style={styles.row}>
      <Shape style={styles.bullet} />
      <Shape style={styles.rest} />
    </View>
  ),
};
