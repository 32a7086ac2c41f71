import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {RAVEN} from '../theme/colors';
import {GradientFill} from '../theme/GradientFill';
import {ZolvaCard} from '../ZolvaCard';
import {bandColors, bandLayout, cardColors, isRadio, type ListRow} from './look';
import {RowContent} from './RowContent';

type RowBodyProps = ListRow & {index: number; isLast: boolean};

/** A row on its ground. Kept between draws, so that a press in a long list redraws only the rows that it changes. */
export const RowBody = memo(function RowBody({index, isLast, ...row}: RowBodyProps) {
  const content = <RowContent row={row} index={index} />;

  if (row.list.parentStyleCard) {
    const {ground, border} = cardColors(row);
    return (
      <ZolvaCard
        pressable={false}
        hitStateColor={RAVEN}
        alignJustifyContent="center"
        minHeight={64}
        bodyWidth
        customBgColor={ground}
        borderColor={border}
        style={row.list.customListItemStyles}>
        {content}
      </ZolvaCard>
    );
  }

  return (
    <View style={!isRadio(row.item) && [index === 0 && styles.first, isLast && styles.last]}>
      <View style={bandLayout(row)}>
        <GradientFill colors={bandColors(row)} angle={180} style={styles.band} />
        {content}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  band: {borderRadius: 12, overflow: 'hidden'},
  first: {paddingTop: 8},
  last: {paddingBottom: 8},
});
