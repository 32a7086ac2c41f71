import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {forceTokenRefresh} from '@/core/session/refresh';
import {triggerLoginRedirect} from '@/core/session/session';
import {watchForSignOut} from '@/core/session/signOuts';
import {isTokenFresh, readHeldTokens} from '@/core/session/tokens';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaPinInput} from '@/design-system/ZolvaPinInput';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {changePassword, descriptionOf, TRY_AGAIN} from './api';
import {isAcceptablePin, pinProblemOf} from './credentials';

const CLEAR_SIGNAL_DURATION = 500;

export function ChangePinScreen() {
  const [pin, setPin] = useState('');
  const [errorText, setErrorText] = useState<string>();
  const [clearInput, setClearInput] = useState(false);
  const [stage, setStage] = useState<'editing' | 'sending' | 'done'>('editing');
  const hasLeft = useRef(false);

  useEffect(() => void renewExpiredToken(), []);

  function changePin(typed: string) {
    const problem = pinProblemOf(typed);
    setPin(typed);
    setErrorText(problem);
    setClearInput(!!problem);
    if (problem) setTimeout(() => setClearInput(false), CLEAR_SIGNAL_DURATION);
  }

  const update = useGuardedAction(async () => {
    if (stage === 'done' || !isAcceptablePin(pin)) return;
    setErrorText(undefined);
    setStage('sending');
    try {
      if (!(await renewExpiredToken())) return;
      await changePassword(pin);
      setStage('done');
    } catch (failure) {
      setErrorText(descriptionOf(failure) ?? TRY_AGAIN);
      setStage('editing');
    }
  });

  // "Done" also dismisses the sheet, and a second step back would close the screen below.
  function leave() {
    if (!hasLeft.current) goBackOrHome();
    hasLeft.current = true;
  }

  const isDone = stage === 'done';
  const isSending = stage === 'sending';
  return (
    <ZolvaSafeAreaView
      routeTitle="Change PIN"
      scrollEnabled={false}
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      stickyBottomContent={
        <ZolvaButton
          text="Update"
          align="center"
          disabled={!isAcceptablePin(pin)}
          showLoader={isSending}
          onPress={update}
        />
      }>
      {!isDone && (
        <View style={[styles.form, isSending && styles.locked]}>
          <ZolvaHeading size="large">Change your PIN.</ZolvaHeading>
          <ZolvaPinInput
            autoFocus={false}
            dismissKeyboard={isSending}
            clearInput={clearInput}
            errorMessage={errorText}
            onChangeText={changePin}
          />
        </View>
      )}
      <ZolvaBottomSheet
        open={isDone}
        contentIcon="success"
        title="PIN changed."
        bottomButtonText="Done"
        onBottomButtonPress={leave}
        onDismiss={leave}
      />
    </ZolvaSafeAreaView>
  );
}

/** Whether the access token can be sent. Joins a refresh that is under way; without a new token the user logs in again. */
async function renewExpiredToken() {
  const hasSignedOut = watchForSignOut();
  if (hasLiveToken() || (await forceTokenRefresh())) return true;
  if (!hasSignedOut()) await triggerLoginRedirect();
  return false;
}

function hasLiveToken() {
  try {
    return isTokenFresh(readHeldTokens(), 0);
  } catch {
    return false;
  }
}

const styles = StyleSheet.create({
  form: {width: '100%', maxWidth: 520, alignSelf: 'center', gap: 16, padding: 16},
  // The digits on the screen stay the ones that are being sent.
  locked: {pointerEvents: 'none'},
});
