import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaLoadingIndicator} from '@/design-system/ZolvaLoadingIndicator';
import {ZolvaShowMore} from '@/design-system/ZolvaShowMore';
import {ZolvaConst} from '@/design-tokens/enumerations';

const SPACING = ZolvaConst.baseContainerSpacing;

export function Section({children}: {children: ReactNode}) {
  return <View style={styles.section}>{children}</View>;
}

export function SectionTitle({size = 24, children}: {size?: number; children: string}) {
  return (
    <ZolvaHeading customSize={size} paddingBottom={false}>
      {children}
    </ZolvaHeading>
  );
}

export function Panel({children}: {children: ReactNode}) {
  return (
    <ZolvaCard pressable={false} maxWidth={false} minHeight={0} padding={false}>
      <View style={styles.panel}>{children}</View>
    </ZolvaCard>
  );
}

export function Waiting() {
  return (
    <View style={styles.waiting}>
      <ZolvaLoadingIndicator align="center" />
    </View>
  );
}

type MoreRowsProps = {shown: number; total: number; texts?: [more: string, less: string]; onPress: () => void};

export function MoreRows({shown, total, texts: [more, less] = ['Show more', 'Show less'], onPress}: MoreRowsProps) {
  const isAllShown = shown >= total;
  return (
    <ZolvaShowMore
      buttonType="showMore"
      upperCase
      fixedText={isAllShown ? less : more}
      customIcon={isAllShown ? 'Subtract' : 'Add'}
      subText={`Showing ${shown} of ${total}`}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  section: {gap: 12, paddingHorizontal: SPACING},
  waiting: {alignItems: 'center', padding: 2 * SPACING},
  panel: {width: '100%', gap: 12, padding: SPACING},
});
