import {StyleSheet, View} from 'react-native';
import {digitsOf} from '@/core/format/values';
import {useEarlyFocus} from '@/core/interaction/useEarlyFocus';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {formatVoucherBar} from '@/features/buy';
import {InfoAlert} from '../components/InfoAlert';

type VoucherFormProps = {
  pin: string;
  /** Why the gateway has refused this PIN, if it has. */
  error?: string;
  isBusy: boolean;
  hasLoader?: boolean;
  /** When the number may try again, if it has been barred. */
  barEnd?: Date;
  onChange: (pin: string) => void;
  onRedeem: (pin: string) => void;
};

const PIN_DIGITS = 16;

export function VoucherForm({pin, error, isBusy, hasLoader, barEnd, onChange, onRedeem}: VoucherFormProps) {
  const field = useEarlyFocus();

  if (barEnd) {
    return (
      <View style={styles.form}>
        <InfoAlert title={"You've entered an invalid \n voucher PIN three times."} body={formatVoucherBar(barEnd)} />
      </View>
    );
  }

  return (
    <View style={styles.form}>
      <ZolvaInput
        ref={field}
        testID="voucher-pin-input"
        inputType="voucherNumber"
        label="Voucher PIN"
        value={pin}
        characterCountMax={PIN_DIGITS}
        isValid={!error}
        customErrorMessage={error}
        resetText
        onChangeText={onChange}
        onRightIconPress={() => onChange('')}
      />
      <ZolvaButton
        testID="submit-button"
        text="Redeem voucher"
        align="center"
        disabled={digitsOf(pin).length !== PIN_DIGITS || !!error || isBusy}
        showLoader={isBusy && hasLoader}
        onPress={() => onRedeem(pin)}
      />
    </View>
  );
}

const styles = StyleSheet.create({form: {gap: 32, padding: 24}});
