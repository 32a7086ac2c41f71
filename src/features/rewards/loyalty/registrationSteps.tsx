import {useState} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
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
  field: {
    inputType?: 'idNumber' | 'passport';
    placeholder?: string;
    textContentType?: 'name' | 'emailAddress';
    autoCapitalize?: 'words';
    maxLength?: number;
  };
  check: (text: string) => FieldVerdict;
  /** Stands in the field until the text passes. */
  waitingIcon?: string;
  isLoading?: boolean;
  text: string;
  onChange: (text: string) => void;
};

function Question({heading, field, check, waitingIcon = 'Info', isLoading, text, onChange, onContinue}: QuestionProps) {
  const {passes, message} = check(text);
  // The press arrives late: by then the text may have changed, or the step may have been left.
  const goOn = useGuardedAction(() => passes && !isLoading && onContinue(text));

  return (
    <FormStep button={{text: 'Continue', disabled: !passes, showLoader: isLoading, onPress: goOn}}>
      <ZolvaHeading size="medium">{heading}</ZolvaHeading>
      <ZolvaInput
        {...field}
        aria-label={heading}
        showLabel={false}
        showRequired={false}
        resetText={false}
        value={text}
        customErrorMessage={text ? message : undefined}
        rightIcon={passes ? 'Tick' : waitingIcon}
        rightIconLabel="Clear"
        onRightIconPress={() => onChange('')}
        onChangeText={onChange}
        onSubmitEditing={() => void goOn()}
      />
    </FormStep>
  );
}
