import {StyleSheet, View} from 'react-native';
import {digitsOf} from '@/core/format/values';
import {useEarlyFocus} from '@/core/interaction/useEarlyFocus';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {InfoAlert} from '../components/InfoAlert';
import {formatVoucherBar} from './changes';
import type {useVoucher} from './useVoucher';

type VoucherFormProps = ReturnType<typeof useVoucher> & {hasLoader?: boolean};

const PIN_DIGITS = 16;

export function VoucherForm({pin, setPin, pinError, barEnd, isBusy, hasLoader, redeem}: VoucherFormProps) {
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
        largeInputTextSize={24}
        value={pin}
        characterCountMax={PIN_DIGITS}
        isValid={!pinError}
        customErrorMessage={pinError}
        resetText
        onChangeText={setPin}
        onRightIconPress={() => setPin('')}
      />
      <ZolvaButton
        testID="submit-button"
        text="Redeem voucher"
        align="center"
        disabled={digitsOf(pin).length !== PIN_DIGITS || !!pinError || isBusy}
        showLoader={isBusy && hasLoader}
        onPress={redeem}
      />
    </View>
  );
}

const styles = StyleSheet.create({form: {gap: 32, padding: 24}});
