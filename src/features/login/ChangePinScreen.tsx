import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {useGoBack} from '@/core/navigation/useGoBack';
import {authNativeValidateToken} from '@/core/session/refresh';
import {showResult} from '@/core/stores/overlay';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaPinInput} from '@/design-system/ZolvaPinInput';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {changePin} from './changes';
import {isAcceptablePin, pinProblemOf} from './credentials';

const CLEAR_SIGNAL_DURATION = 500;

export function ChangePinScreen() {
  const [pin, setPin] = useState('');
  const [clearInput, setClearInput] = useState(false);
  const {run, isBusy: isSending, ending, close} = useChange(changePin, {ownLoader: true, ownEnding: true});
  const isDone = ending?.kind === 'done';
  const refusal = ending?.kind === 'refused' ? ending.words.description : undefined;
  const goBack = useGoBack();

  // Whoever has to log in again learns it before he chooses a PIN.
  useEffect(() => void authNativeValidateToken(), []);

  function changeText(typed: string) {
    const problem = pinProblemOf(typed);
    setPin(typed);
    close();
    setClearInput(!!problem);
    if (problem) setTimeout(() => setClearInput(false), CLEAR_SIGNAL_DURATION);
  }

  async function update() {
    if (isDone || !isAcceptablePin(pin)) return;
    const how = await run({pin});
    if (how?.kind === 'unconfirmed' && !how.isTold) showResult(how.words);
  }

  // A link may have opened another page meanwhile: then only the sheet goes.
  function leave() {
    setPin('');
    close();
    goBack();
  }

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
            errorMessage={pinProblemOf(pin) ?? refusal}
            onChangeText={changeText}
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

const styles = StyleSheet.create({
  form: {width: '100%', maxWidth: 520, alignSelf: 'center', gap: 16, padding: 16},
  // The digits on the screen stay the ones that are being sent.
  locked: {pointerEvents: 'none'},
});
