import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaCircularProgress} from '@/design-system/ZolvaCircularProgress';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {
  chartColorDark,
  chartColorLight,
  hexPearl,
  hexRaven,
  hexSunshine,
  hexSunshineNew,
  zolvaBaseOptionsLightModeNeutralRaven24,
  zolvaBaseOptionsLightModeNeutralRaven32,
} from '@/design-tokens/palette';
import type {DataShareBeneficiary} from '../records';
import {beneficiaryLimit, formatDecimalNumberDataShare, hasLimitValue} from '../rules/format';
import {usedPercentageOf} from '../rules/limit';
import {MUTED} from './parts';

type BeneficiaryPickerProps = {
  beneficiary: DataShareBeneficiary;
  isDarkMode: boolean;
  hitState: boolean;
  disabled: boolean;
  onPress: (beneficiary: DataShareBeneficiary) => void;
};

const RING_SCALE = 0.16;

/** The card of a filled slot. Its owner holds the pressed look, so it reports a tap at once. */
export const BeneficiaryPicker = memo(function BeneficiaryPicker(props: BeneficiaryPickerProps) {
  const {beneficiary, isDarkMode, hitState, onPress} = props;
  const {name, beneficiaryUsage, beneficiaryUsageUom} = beneficiary;
  const [ink, ground] = isDarkMode === hitState ? [hexRaven, hexPearl] : [hexPearl, hexRaven];
  const hasLimit = hasLimitValue(beneficiary);
  const number = formatPhoneNumberWithSpacing(beneficiary.beneficiaryMsisdn);
  const usage =
    beneficiaryUsage && beneficiaryUsageUom && formatDecimalNumberDataShare(beneficiaryUsage, beneficiaryUsageUom);
  const limit = beneficiaryLimit({...beneficiary, beneficiaryLimitUom: beneficiary.beneficiaryLimitUom || 'GB'});

  return (
    <ZolvaCard
      pressable={!props.disabled}
      minHeight={136}
      maxWidth={false}
      style={styles.card}
      customBgColor={hitState ? ground : undefined}
      aria-label={[name, number, usage ? `${usage} of ${limit} used` : limit].filter(Boolean).join(', ')}
      onPress={event => event === 'hitState' && onPress(beneficiary)}>
      {!!name && (
        <ZolvaText size="small" numberOfLines={1} colorFixed={ink}>
          {name}
        </ZolvaText>
      )}
      <ZolvaText size="small" mutedOpacity={MUTED} colorFixed={ink}>
        {number}
      </ZolvaText>
      <View style={[styles.row, {marginTop: name ? 24 : 38}]}>
        <View style={styles.figures}>
          {!!usage && (
            <ZolvaText bold customSize={12} colorFixed={ink}>
              {usage}
              <FormatText styles={['regular']} mutedOpacity={MUTED} colorFixed={ink}>
                {' of'}
              </FormatText>
            </ZolvaText>
          )}
          <ZolvaText bold customSize={12} colorFixed={ink}>
            {limit}
          </ZolvaText>
          <ZolvaText customSize={12} mutedOpacity={MUTED} colorFixed={ink}>
            used
          </ZolvaText>
        </View>
        {hasLimit && (
          <ZolvaCircularProgress
            compact
            scale={RING_SCALE}
            data={[usedPercentageOf(beneficiary)]}
            customColors={[isDarkMode ? chartColorDark : chartColorLight, hexSunshineNew]}>
            <ZolvaIcon icon="Wifi" customSize={18 / RING_SCALE} customColor={isDarkMode ? hexSunshine : hexRaven} />
          </ZolvaCircularProgress>
        )}
      </View>
    </ZolvaCard>
  );
});

type ContactPickerProps = {
  hasOptedIn: boolean;
  canAddContacts: boolean;
  beneficiariesError: boolean;
  onPress: () => void;
};

/** The card of an empty slot. */
export const ContactPicker = memo(function ContactPicker(props: ContactPickerProps) {
  const isPressable = props.canAddContacts && props.hasOptedIn && !props.beneficiariesError;
  const color = props.hasOptedIn ? zolvaBaseOptionsLightModeNeutralRaven32 : zolvaBaseOptionsLightModeNeutralRaven24;

  return (
    <ZolvaCard
      pressable={isPressable}
      maxWidth={false}
      style={styles.card}
      onPress={event => event === 'card' && props.onPress()}>
      <View style={styles.empty}>
        <ZolvaIcon icon="Add" customSize={24} customColor={color} disabled={!isPressable} />
        <ZolvaText align="center" disabled={!isPressable}>
          Add a contact
        </ZolvaText>
      </View>
    </ZolvaCard>
  );
});

const styles = StyleSheet.create({
  card: {flexGrow: 1},
  row: {minHeight: 50, flexDirection: 'row', alignItems: 'flex-end', alignSelf: 'stretch'},
  figures: {flex: 1},
  empty: {height: 104, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 8},
});
