import {StyleSheet, View} from 'react-native';
import type {Mode} from '../foundation/useMode';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

export type ZdsRechargeCardLabel = {id: string; title: string; type?: 'raven' | 'sunshine' | 'red'};
export type ZdsRechargeCardOption = {id: string; amount?: string; item: string};

export type BundleDetailsProps = {
  labels?: readonly ZdsRechargeCardLabel[];
  /** Stands beside the labels, so it shows only when there is one. */
  saveAmount?: string;
  platformIcons?: readonly string[];
  options?: readonly ZdsRechargeCardOption[];
};

const looks = {
  light: {saving: {color: '#DB0316'}, option: {color: '#000000A3'}},
  dark: {saving: {color: '#FD4B5B'}, option: {color: '#FFFFFFA3'}},
};

export function BundleDetails({
  labels = [],
  saveAmount = '',
  platformIcons = [],
  options = [],
  mode,
}: BundleDetailsProps & {mode: Mode}) {
  const look = looks[mode];
  return (
    <>
      {labels.length > 0 && (
        <View style={styles.tray}>
          <View style={styles.labels}>
            {labels.map(({id, title, type}) => (
              <ZdsText key={id} size="MicroBold" style={[styles.chip, type && chips[type]]}>
                {title.toUpperCase()}
              </ZdsText>
            ))}
          </View>
          <ZdsText size="MicroBold" style={[styles.saving, look.saving]}>
            {saveAmount.toUpperCase()}
          </ZdsText>
        </View>
      )}
      {platformIcons.length > 0 && (
        <View style={styles.platforms}>
          {platformIcons.map((name, index) => (
            <ZdsIcon key={index} name={name} size={24} themeOverride={mode} />
          ))}
        </View>
      )}
      <View>
        {options.map(({id, amount, item}) => (
          <View key={id} style={styles.option}>
            {amount ? (
              <ZdsText size="BodyBold" style={look.option}>
                {amount}
              </ZdsText>
            ) : null}
            <ZdsText style={[styles.item, look.option]}>{item}</ZdsText>
          </View>
        ))}
      </View>
    </>
  );
}

const chips = StyleSheet.create({
  raven: {backgroundColor: '#000000', color: '#FFFFFF'},
  sunshine: {backgroundColor: '#FFCB05', color: '#000000'},
  red: {backgroundColor: '#DB0316', color: '#FFFFFF'},
});

const styles = StyleSheet.create({
  tray: {flexDirection: 'row', justifyContent: 'space-between', gap: 8},
  labels: {flexShrink: 1, alignItems: 'flex-start', gap: 8},
  chip: {paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4, overflow: 'hidden'},
  saving: {paddingVertical: 4},
  platforms: {width: '80%', flexDirection: 'row', flexWrap: 'wrap', gap: 16},
  option: {maxWidth: 250, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4},
  item: {flexShrink: 1},
});
