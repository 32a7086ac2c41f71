/*
 * Draws the questions of the registration, one component for each step. The text questions share
 * Question, which runs a check on the current text and turns the verdict into icon, message and
 * button state. The ID type is picked from a list instead. Where the text lives differs: the email
 * belongs to the caller, and the others keep theirs until the user continues.
 */
import {useState, type ComponentProps} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {FormStep} from '@/design-system/FormStep';
import {QuestionStep} from '@/design-system/QuestionStep';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {
  checkEmail,
  checkIdNumber,
  checkName,
  checkPassport,
  type FieldVerdict,
  type LoyaltyIdType,
} from './registration';

type OnContinue = {onContinue: (text: string) => void};

export function NameSurnameScreen({nameSurname, onContinue}: OnContinue & {nameSurname: string}) {
  // The earlier answer only seeds this state. Edits reach the caller on continuing, without blanks
  // at the ends, so going away before that drops them.
  const [text, setText] = useState(nameSurname);
  return (
    <Question
      heading="What is your name and surname?"
      field={{placeholder: ' ', textContentType: 'name', autoCapitalize: 'words', maxLength: 160}}
      check={checkName}
      waitingIcon=""
      text={text}
      onChange={setText}
      onContinue={name => onContinue(name.trim())}
    />
  );
}

/**
 * The title is what the user reads; the value is what is stored and sent, and the caller picks the
 * next step by it.
 */
const ID_TYPES = [
  {title: 'South African ID', boldTitle: true, value: 'RSA ID' as const},
  {title: 'Passport', boldTitle: true, value: 'Passport' as const},
];

export function IdTypeScreen({onSelectIdType}: {onSelectIdType: (idType: LoyaltyIdType) => void}) {
  const select = useGuardedAction(onSelectIdType);
  return (
    <FormStep heading="Which ID type do you have?">
      <ZolvaListView
        items={ID_TYPES}
        parentStyleCard
        actionIcons
        onPress={({selectedItem}) => void select(selectedItem.value)}
      />
    </FormStep>
  );
}

export function IdScreen({onContinue}: OnContinue) {
  // Starts empty on each visit to the step, even if a number was given before. The passport step
  // does the same, so a number typed for one document never turns up under the other.
  const [idNumber, setIdNumber] = useState('');
  return (
    <Question
      heading="What’s your South African ID number?"
      field={{inputType: 'idNumber'}}
      check={checkIdNumber}
      text={idNumber}
      onChange={setIdNumber}
      onContinue={onContinue}
    />
  );
}

/**
 * The field's limit of 15 counts blanks, while the check leaves them out: "AB 12 34" has 8
 * characters, of which 6 count, and that is just enough.
 */
export function PassportScreen({onContinue}: OnContinue) {
  const [passportNumber, setPassportNumber] = useState('');
  return (
    <Question
      heading="What’s your passport number?"
      field={{inputType: 'passport', maxLength: 15}}
      check={checkPassport}
      text={passportNumber}
      onChange={setPassportNumber}
      onContinue={onContinue}
    />
  );
}

type EmailProps = OnContinue & {email: string; setEmail: (email: string) => void; isLoading: boolean};

/** HelvoBucks asks for the address that it registers; the disability registration has a step of the same name. */
export function EmailScreen({email, setEmail, isLoading, onContinue}: EmailProps) {
  // The text is held by the caller and reported on each change, so the address is already among
  // the answers when the terms open and is still there on coming back.
  return (
    <Question
      heading="What’s your eMail address?"
      field={{placeholder: ' ', textContentType: 'emailAddress', maxLength: 50}}
      check={checkEmail}
      isLoading={isLoading}
      text={email}
      onChange={setEmail}
      onContinue={onContinue}
    />
  );
}

type QuestionProps = OnContinue & {
  heading: string;
  /**
   * Taken from QuestionStep itself, so the options stay in line with what that component accepts.
   */
  field: ComponentProps<typeof QuestionStep>['field'];
  check: (text: string) => FieldVerdict;
  /** Stands in the field until the text passes. */
  waitingIcon?: string;
  isLoading?: boolean;
  text: string;
  onChange: (text: string) => void;
};

/**
 * The check runs on each render, so verdict and text cannot drift apart. An empty field shows no
 * error even if the check has a message, though it still blocks the button. The step's own field
 * options are spread last and so win over the defaults set here.
 */
function Question({check, field, waitingIcon = 'Info', isLoading, text, onContinue, ...question}: QuestionProps) {
  const {passes, message} = check(text);
  return (
    <QuestionStep
      {...question}
      field={{resetText: false, rightIcon: passes ? 'Tick' : waitingIcon, rightIconLabel: 'Clear', ...field}}
      answer={text}
      canContinue={passes}
      error={text ? message : undefined}
      isBusy={isLoading}
      onContinue={() => onContinue(text)}
    />
  );
}
