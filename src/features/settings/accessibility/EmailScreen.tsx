import {looksLikeEmail} from '@/core/format/identity';
import {QuestionStep} from '@/design-system/QuestionStep';

type EmailScreenProps = {email: string; setEmail: (text: string) => void; onContinue: () => void};

/** Up to here an address may just be unfinished. */
const QUIET_LENGTH = 7;

/** How to reach a subscriber with a disability; HelvoBucks has a step of the same name. */
export function EmailScreen({email, setEmail, onContinue}: EmailScreenProps) {
  const isValid = looksLikeEmail(email);

  return (
    <QuestionStep
      heading="What’s your eMail address??"
      field={{
        name: 'emailinput',
        'aria-label': 'eMail address',
        autoCapitalize: 'none',
        autoComplete: 'email',
        placeholder: ' ',
        maxLength: 50,
        required: true,
      }}
      answer={email}
      canContinue={isValid}
      error={!isValid && email.length > QUIET_LENGTH ? 'Please enter a valid email address' : undefined}
      onChange={setEmail}
      onContinue={onContinue}
    />
  );
}
