import {StyleSheet, View} from 'react-native';
import type {PricePlanRate} from '@/core/api/records/plans';
import {textOf, type LooseValue} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {FormatText} from '@/design-system/FormatText';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexSunshine} from '@/design-tokens/palette';

type DetailCardProps = {title: string; entries?: Record<string, LooseValue> | PricePlanRate[]};

const WITH_LONG_VALUES = ['SIM details.', 'Plan details.'];

/** Labels with their values, or a plan's rates. An entry without a value has no row; the title goes with the first. */
export function DetailCard({title, entries}: DetailCardProps) {
  const all: [string, unknown][] = typeof entries === 'object' ? Object.entries(entries ?? {}) : [];
  const labelShare = WITH_LONG_VALUES.includes(title) ? 4 : 8;
  if (!all.some(([, value]) => value)) return null;

  return (
    <View style={styles.card}>
      {Boolean(all[0]?.[1]) && <DetailTitle>{title}</DetailTitle>}
      {all.map(([key, entry]) => {
        // The key of a rate is only its place in the list.
        const rate: PricePlanRate = isRecord(entry) ? entry : {key, value: textOf(entry as LooseValue)};
        const value = textOf(rate.value);
        if (!value) return null;
        return (
          <DetailRow
            key={key}
            label={textOf(rate.bearerType || rate.title || rate.key)}
            value={value}
            unit={textOf(rate.uom)}
            labelShare={labelShare}
          />
        );
      })}
    </View>
  );
}

export function DetailTitle({children}: {children: string}) {
  return (
    <ZolvaHeading size="extraSmall" numberOfLines={1} paddingBottom={false}>
      {children}
    </ZolvaHeading>
  );
}

/** `labelShare` is in twelfths of the row. The label takes more rather than being cut. */
type DetailRowProps = {label: string; value: string; unit?: string; labelShare?: number};

export function DetailRow({label, value, unit, labelShare = 4}: DetailRowProps) {
  // The brand's yellow is lost on a light ground.
  const accent = useIsDarkMode() ? hexSunshine : '#B87F00';
  return (
    <View style={styles.row}>
      <View style={[styles.label, {minWidth: `${(100 * labelShare) / 12 - 4}%`}]}>
        <ZolvaText numberOfLines={1}>{label}</ZolvaText>
      </View>
      <View style={styles.value}>
        <ZolvaText bold align="right" upperCase={Boolean(unit)}>
          {value}
          {!!unit && (
            <FormatText styles={['extraBold']} colorFixed={accent}>
              {' '}
              /{' '}
            </FormatText>
          )}
          {unit}
        </ZolvaText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: 12},
  row: {flexDirection: 'row', gap: 8},
  label: {maxWidth: '66%'},
  value: {flex: 1},
});
