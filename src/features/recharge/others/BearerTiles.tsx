import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {Caption} from '@/design-system/Caption';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexCharcoalBlue, hexSteelBlue} from '@/design-tokens/palette';
import type {BearerTile} from './recipient';

const TILE = 64;
const PER_ROW = 4;

export function BearerTiles({tiles, onPress}: {tiles: BearerTile[]; onPress: (name: string) => void}) {
  const color = useIsDarkMode() ? hexSteelBlue : hexCharcoalBlue;
  return (
    <View style={styles.grid}>
      {tiles.map(({name, label, icon}, index) => (
        <View key={index} style={styles.cell}>
          <ZolvaCard
            {...card}
            testID={`recharge-others-${name}`}
            aria-label={label}
            onPress={event => event === 'hitState' && onPress(name)}>
            <Square>
              <ZdsIcon name={icon} size={28} colour={color} />
            </Square>
          </ZolvaCard>
          <Caption onPress={() => onPress(name)}>
            <ZolvaText align="center" numberOfLines={2}>
              {label}
            </ZolvaText>
          </Caption>
        </View>
      ))}
    </View>
  );
}

export function TilePlaceholders() {
  const backgroundColor = useIsDarkMode() ? '#2F393F' : '#D8DEDF';
  return (
    <View role="progressbar" aria-label="Loading" style={styles.grid}>
      {Array.from({length: PER_ROW}, (_, index) => (
        <View key={index} style={styles.cell}>
          <ZolvaCard {...card} pressable={false}>
            <Square />
          </ZolvaCard>
          <View style={[styles.bar, {backgroundColor}]} />
        </View>
      ))}
    </View>
  );
}

const Square = ({children}: {children?: ReactNode}) => <View style={styles.square}>{children}</View>;

const card = {width: TILE, padding: false, customBorderRadius: 16};

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 24},
  cell: {width: `${100 / PER_ROW}%`, alignItems: 'center', gap: 8},
  square: {height: TILE - 2, alignItems: 'center', justifyContent: 'center'},
  bar: {width: 50, height: 15, borderRadius: 8},
});
