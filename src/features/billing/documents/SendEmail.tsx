/*
 * Asks for an email address and sends the document there. The change hook reports whether it is
 * busy and how it ended, and both are drawn here: the button shows the loader, and the ending's
 * words replace the form. If the ending was already told elsewhere, the parent is called instead
 * and can take this view away. The address has three stages, untouched, empty or typed, and these
 * decide whether an error shows.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ItemisedBillingScreen} from '@/core/analytics/testIds';
import {useChange} from '@/core/changes/useChange';
import {getFirstNameFromEmail, looksLikeEmail} from '@/core/format/identity';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import {mailDocument} from '../changes';
import {SPACING} from '../components/layout';
import type {BillingDocument} from './billingDocument';

type SendEmailProps = {
  transaction: BillingDocument;
  /** The outcome has been told elsewhere, since another screen covered this one. */
  onTold: () => void;
};

export function SendEmail({transaction, onTold}: SendEmailProps) {
  const displayName = textOf(useDataContext().userData.data?.displayName);
  const msisdn = useDefaultMsisdn();
  // The two options go with what is drawn below, the button's loader and the result view.
  const {run: send, isBusy, ending} = useChange(mailDocument, {ownLoader: true, ownEnding: true});
  // Unset until the field was touched, so that the form does not open with an error.
  const [email, setEmail] = useState<string>();
  const red = useIsDarkMode() ? hexCrimsonDark : hexCrimson;
  // An untouched field is checked as an empty address, so the button follows the same test from
  // the start. The error message additionally needs the field to have been touched: leaving it
  // turns undefined into an empty text, which lets the message appear.
  const isValid = looksLikeEmail(email ?? '');

  // The display name is used when there is one; since an empty name is falsy, it too falls back to
  // a first name derived from the address. Number, reference, month and type come from the
  // transaction and the default number, not from the form.
  async function submit(address: string) {
    const request = {
      name: displayName || getFirstNameFromEmail(address),
      email: address,
      customerBillId: textOf(transaction.reference),
      billMonth: textOf(transaction.title),
      documentType: textOf(transaction.billType),
    };
    // The result may be missing, and then nothing is reported to the parent.
    if ((await send({msisdn, request}))?.isTold) onTold();
  }

  // Only an ending with words replaces the form; without them the form stays, with the typed
  // address still in it.
  if (ending?.words) {
    const {icon, title, description} = ending.words;
    return (
      <View role="alert" style={styles.result}>
        <ZolvaIcon icon={icon} customSize={64} customColor={icon === 'Fault' ? red : undefined} />
        <ZolvaHeading customSize={24}>{title}</ZolvaHeading>
        {!!description && <ZolvaText customSize={16}>{description}</ZolvaText>}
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
        disabled={!isValid || isBusy}
        showLoader={isBusy}
        onPress={() => submit(email ?? '')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {gap: SPACING},
  result: {alignItems: 'flex-start', gap: SPACING},
});
