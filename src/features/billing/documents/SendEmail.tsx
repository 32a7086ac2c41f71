import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ItemisedBillingScreen} from '@/core/analytics/testIds';
import {getFirstNameFromEmail, looksLikeEmail} from '@/core/format/identity';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import {SPACING} from '../components/layout';
import type {BillingDocument} from './billingDocument';
import {useSendEmail} from './queries';

export function SendEmail({transaction}: {transaction: BillingDocument}) {
  const displayName = textOf(useDataContext().userData.data?.displayName);
  const {sendEmail} = useSendEmail();
  // Unset until the field was touched, so that the form does not open with an error.
  const [email, setEmail] = useState<string>();
  const [isSending, setIsSending] = useState(false);
  const [result, setResult] = useState<{icon: string; heading: string}>();
  const red = useIsDarkMode() ? hexCrimsonDark : hexCrimson;
  const isValid = looksLikeEmail(email ?? '');

  const submit = useGuardedAction(async (address: string) => {
    setIsSending(true);
    try {
      const message = await sendEmail({
        name: displayName || getFirstNameFromEmail(address),
        email: address,
        customerBillId: textOf(transaction.reference),
        billMonth: textOf(transaction.title),
        documentType: textOf(transaction.billType),
      });
      setResult({icon: 'TickLarge', heading: message || 'Your document has been sent.'});
    } catch {
      setResult({icon: 'Fault', heading: 'Something went wrong.'});
    }
  });

  if (result) {
    return (
      <View role="alert" style={styles.result}>
        <ZolvaIcon icon={result.icon} customSize={64} customColor={result.icon === 'Fault' ? red : undefined} />
        <ZolvaHeading customSize={24}>{result.heading}</ZolvaHeading>
      </View>
    );
  }
  return (
    <View style={styles.form}>
      <ZolvaHeading customSize={24} paddingBottom={false}>
        {`Which eMail address should the ${textOf(transaction.billType)} be sent to?`}
      </ZolvaHeading>
      <ZolvaInput
        name="email"
        label="eMail address"
        inputType="email"
        required
        autoFocus
        minLength={3}
        maxLength={60}
        resetText
        value={email ?? ''}
        customErrorMessage={email === undefined || isValid ? undefined : 'Enter a valid eMail address'}
        onChangeText={text => setEmail(text.trim())}
        onBlur={() => setEmail(typed => typed ?? '')}
        onRightIconPress={() => setEmail('')}
      />
      <ZolvaButton
        testID={ItemisedBillingScreen.SEND}
        text="Submit"
        align="center"
        disabled={!isValid || isSending}
        showLoader={isSending}
        onPress={() => void submit(email ?? '')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {gap: SPACING},
  result: {alignItems: 'flex-start', gap: SPACING},
});
