import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsText} from '@/component-package/ZdsText';
import {ZolvaConst} from '@/design-tokens/enumerations';

/** Half see-through, so that it suits the light ground and the dark one. */
export const PLACEHOLDER_GREY = 'rgba(128, 136, 140, 0.28)';

/** With a card's own margin, this puts the first card of a carousel under the title's first letter. */
export const CAROUSEL_EDGE = ZolvaConst.baseContainerSpacing - 4;

type SectionHeaderProps = {title: string; isLoading: boolean; children?: ReactNode};

/** The title row of a block of cards, with room for a control on the right. */
export function SectionHeader({title, isLoading, children}: SectionHeaderProps) {
  return (
    <View style={styles.row}>
      {isLoading ? (
        <View style={styles.placeholder} />
      ) : (
        <View role="heading">
          <ZdsText size="BodyBold">{title}</ZdsText>
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    // The carousel below brings a top margin of its own.
    marginBottom: -12,
    paddingHorizontal: ZolvaConst.baseContainerSpacing,
    zIndex: 1,
  },
  placeholder: {width: 96, height: 16, borderRadius: 8, backgroundColor: PLACEHOLDER_GREY},
});
