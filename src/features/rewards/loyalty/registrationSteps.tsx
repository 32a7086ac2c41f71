import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {checkEmail, checkIdNumber, checkName, checkPassport, type IdType, type Verdict} from './registration';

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

export function IdTypeScreen({onSelectIdType}: {onSelectIdType: (idType: IdType) => void}) {
  const select = useGuardedAction(onSelectIdType);
  return (
    <View style={styles.step}>
      <ZolvaHeading size="large">Which ID type do you have?</ZolvaHeading>
      <ZolvaListView
        items={ID_TYPES}
        parentStyleCard
        actionIcons
        onPress={({selectedItem}) => void select(selectedItem.value)}
      />
    </View>
  );
}

export function IdScreen({onContinue}: OnContinue) {
  const [text, setText] = useState('');
  return (
    <Question
      heading="What’s your South African ID number?"
      field={{inputType: 'idNumber'}}
      check={checkIdNumber}
      text={text}
      onChange={setText}
      onContinue={onContinue}
    />
  );
}

export function PassportScreen({onContinue}: OnContinue) {
  const [text, setText] = useState('');
  return (
    <Question
      heading="What’s your passport number?"
      field={{inputType: 'passport', maxLength: 15}}
      check={checkPassport}
      text={text}
      onChange={setText}
      onContinue={onContinue}
    />
  );
}

type EmailProps = OnContinue & {email: string; setEmail: (email: string) => void; isLoading: boolean};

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
  check: (text: string) => Verdict;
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
    <View style={styles.step}>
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
      <View style={styles.foot}>
        <ZolvaButton text="Continue" align="center" disabled={!passes} showLoader={isLoading} onPress={goOn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: {flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingTop: 24},
  foot: {flexGrow: 1, justifyContent: 'flex-end'},
});
