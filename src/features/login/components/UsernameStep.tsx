import {StyleSheet, View} from 'react-native';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {isEmail, isSameUsername, isValidUsername} from '../credentials';
import {asksForEmail, type AuthFormState} from '../formFlow';
import {Step} from './FormFrame';
import {TextLink} from './TextLink';

type UsernameStepProps = {
  state: AuthFormState;
  onChangeUsername: (text: string) => void;
  onChangeRepeat: (text: string) => void;
  onContinue: () => void;
  /** To registration from the login, and the other way round. */
  onOtherWay: () => void;
};

const questions = {
  login: {heading: 'Log in with your Orvane number or eMail.', label: 'Orvane number or eMail'},
  email: {heading: 'What is your eMail address?', label: 'eMail address'},
  number: {heading: 'What is your Orvane cellphone number?', label: 'Orvane number'},
};

const inputTypes = {default: 'cellphone', email: 'email', router: 'email'} as const;

function questionOf(state: AuthFormState) {
  if (!state.isRegister) return questions.login;
  return asksForEmail(state) ? questions.email : questions.number;
}

export function UsernameStep({state, onChangeUsername, onChangeRepeat, onContinue, onOtherWay}: UsernameStepProps) {
  const {isRegister, registerType, username, emailPhoneConfirm} = state;
  const {heading, label} = questionOf(state);
  const isValid = isValidUsername(username);
  const hasProblem = !!(state.usernameErrorMessage || state.emailPhoneConfirmErrorMessage);
  const isInputValidIcon = isValid && !hasProblem;
  const emailPhoneConfirmShow = isRegister && isValid;
  const canContinue = !!username && !state.usernameErrorMessage;
  const repeatLabel = isEmail(username) ? 'Confirm eMail address' : 'Confirm Orvane number';
  const [lead, otherWay] = isRegister
    ? ['Already have an Orvane ID? ', 'Log in']
    : ['New to Orvane ID? ', 'Create Orvane ID'];

  const field = {
    inputType: isRegister && registerType ? inputTypes[registerType] : 'text',
    required: true,
    showLabel: false,
    maxLength: 50,
    rightIconLabel: 'Valid. Clear',
    onSubmitEditing: () => canContinue && onContinue(),
  } as const;

  return (
    <Step
      footer={
        <>
          <ZolvaButton text="Continue" align="center" disabled={!canContinue} onPress={onContinue} />
          <TextLink aria-label={lead + otherWay} onPress={onOtherWay}>
            {lead}
            <Text style={styles.strong}>{otherWay}</Text>
          </TextLink>
        </>
      }>
      <ZolvaHeading>{heading}</ZolvaHeading>
      <ZolvaInput
        {...field}
        testID="loginRegisterUsername"
        name="username"
        aria-label={label}
        autoComplete="username"
        value={username}
        customErrorMessage={state.usernameErrorMessage}
        rightIcon={isInputValidIcon ? 'Tick' : undefined}
        onRightIconPress={() => onChangeUsername('')}
        onChangeText={onChangeUsername}
      />
      {emailPhoneConfirmShow && (
        <View style={styles.repeat}>
          <ZolvaText bold>{repeatLabel}</ZolvaText>
          <ZolvaInput
            {...field}
            testID="emailPhoneConfirm"
            name="emailPhoneConfirm"
            aria-label={repeatLabel}
            contextMenuHidden
            value={emailPhoneConfirm}
            customErrorMessage={state.emailPhoneConfirmErrorMessage}
            rightIcon={isSameUsername(emailPhoneConfirm, username) ? 'Tick' : undefined}
            onRightIconPress={() => onChangeRepeat('')}
            onChangeText={onChangeRepeat}
          />
        </View>
      )}
    </Step>
  );
}

const styles = StyleSheet.create({
  repeat: {gap: 8},
  strong: {fontFamily: OrvaneSans.extraBold},
});
