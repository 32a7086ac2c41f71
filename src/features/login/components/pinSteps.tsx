import {StyleSheet, View} from 'react-native';
import type {StoredUserSummary} from '@/core/session/userData';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaPinInput} from '@/design-system/ZolvaPinInput';
import {ZolvaText} from '@/design-system/ZolvaText';
import {getFriendlyUsername, isAcceptablePin} from '../credentials';
import type {AuthFormState} from '../formFlow';
import {Step} from './FormFrame';
import {TextLink} from './TextLink';

type PinStepProps = {state: AuthFormState; onChangePin: (pin: string) => void};

type LoginPinStepProps = PinStepProps & {
  user?: StoredUserSummary;
  onForgotPin: () => void;
  onDifferentUser: () => void;
};

export function LoginPinStep({user, onForgotPin, onDifferentUser, ...pin}: LoginPinStepProps) {
  const friendlyUsername = getFriendlyUsername(pin.state.username);

  return (
    <Step>
      {pin.state.signInWithDifferentUser ? (
        <ZolvaHeading size="small">{`What's your PIN for \n${friendlyUsername}`}</ZolvaHeading>
      ) : (
        <>
          <ZolvaAvatar source={user?.avatar || 'defaultAvatar'} size={64} align="left" />
          <ZolvaHeading numberOfLines={1} paddingBottom={false}>
            {user?.displayName ? `Helvo ${user.displayName}.` : 'Helvo.'}
          </ZolvaHeading>
          <ZolvaText size="large">{`What's your PIN for\n${friendlyUsername}.`}</ZolvaText>
        </>
      )}
      <View>
        <PinField {...pin} />
        <View style={styles.forgot}>
          <TextLink bold onPress={onForgotPin}>
            Forgot PIN
          </TextLink>
        </View>
      </View>
      <View style={styles.otherUser}>
        <TextLink underline onPress={onDifferentUser}>
          Sign in with different details
        </TextLink>
      </View>
    </Step>
  );
}

export function CreatePinStep({onContinue, ...pin}: PinStepProps & {onContinue: () => void}) {
  const canContinueRegisterPin = isAcceptablePin(pin.state.password);

  return (
    <Step
      footer={<ZolvaButton text="Continue" align="center" disabled={!canContinueRegisterPin} onPress={onContinue} />}>
      <ZolvaHeading paddingBottom={false}>Create your login PIN.</ZolvaHeading>
      <View style={styles.hints}>
        <ZolvaText>Avoid basic sequences eg. 12345 or 54321.</ZolvaText>
        <ZolvaText>Don't use the same number 3 times in a row.</ZolvaText>
      </View>
      <PinField {...pin} />
    </Step>
  );
}

function PinField({state, onChangePin}: PinStepProps) {
  return (
    <ZolvaPinInput
      testID="loginRegisterPIN"
      autoFocus={state.isRegister}
      dismissKeyboard={state.busyLoading}
      clearInput={state.clearPinInput}
      errorMessage={state.passwordErrorMessage}
      onChangeText={onChangePin}
    />
  );
}

const styles = StyleSheet.create({
  forgot: {alignSelf: 'flex-start'},
  // Not a footer: pinned above the keyboard, it would push "Forgot PIN" out of sight.
  otherUser: {marginTop: 'auto', alignSelf: 'center'},
  hints: {gap: 4},
});
