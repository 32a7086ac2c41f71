import {looksLikeEmail} from '@/core/format/identity';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';

type EmailScreenProps = {email: string; setEmail: (text: string) => void; onContinue: () => void};

/** Up to here an address may just be unfinished. */
const QUIET_LENGTH = 7;

/** How to reach a subscriber with a disability; HelvoBucks has a step of the same name. */
export function EmailScreen({email, setEmail, onContinue}: EmailScreenProps) {
  const isValid = looksLikeEmail(email);

  return (
    <FormStep button={{text: 'Continue', disabled: !isValid, onPress: () => isValid && onContinue()}}>
      <ZolvaHeading>What’s your eMail address??</ZolvaHeading>
      <ZolvaInput
        name="emailinput"
        aria-label="eMail address"
        autoCapitalize="none"
        autoComplete="email"
        placeholder=" "
        value={email}
        maxLength={50}
        required
        showRequired={false}
        showLabel={false}
        autoFocus
        customErrorMessage={!isValid && email.length > QUIET_LENGTH ? 'Please enter a valid email address' : undefined}
        onChangeText={setEmail}
        onRightIconPress={() => setEmail('')}
      />
    </FormStep>
  );
}
