import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {storeProfile} from '@/core/account/storeProfile';
import {DisplayNameScreen} from '@/core/analytics/testIds';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {useEarlyFocus} from '@/core/interaction/useEarlyFocus';
import {useFollowed} from '@/core/interaction/useFollowed';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {useCloseWhenShown, useWhileShown} from '@/core/navigation/useGoBack';
import {FormatText} from '@/design-system/FormatText';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {hexSunshine} from '@/design-tokens/palette';
import {setHappyJourney} from '@/shell/rating/appRating';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {changeDisplayName} from '../changes';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {useIdentity} from '../useIdentity';

const MIN_LENGTH = 3;
const NAME = /^[A-Za-z0-9\s]*$/;

export function ChangeDisplayNameScreen() {
  const [text, setText] = useFollowed(useIdentity().displayName);
  // The field may hold another name by then: the user can go on typing, and it follows the profile.
  const [sent, setSent] = useState('');
  const [verdict, setVerdict] = useState<'unfinished' | 'valid' | 'invalid'>('unfinished');
  const [isFocused, setIsFocused] = useState(false);
  const {run, isBusy, ending, close} = useChange(changeDisplayName, {ownLoader: true, ownEnding: 'done'});
  const closeWhenShown = useCloseWhenShown();
  const field = useEarlyFocus();
  const isDone = ending !== undefined;

  useEffect(() => {
    trackScreenView(isDone ? ScreenName.DISPLAY_NAME_CONFIRMATION_SCREEN : ScreenName.CHANGE_DISPLAY_NAME_SCREEN);
  }, [isDone]);

  function changeText(typed: string) {
    setText(typed);
    if (typed.length < MIN_LENGTH) setVerdict('unfinished');
    else setVerdict(NAME.test(typed) ? 'valid' : 'invalid');
  }

  async function handleDisplayName() {
    const displayName = text.trim();
    if (displayName.length < MIN_LENGTH || verdict !== 'valid' || isDone) return;
    if (!isBusy) setSent(displayName);
    const how = await run({displayName});
    if (how?.isTold && how.kind !== 'refused') closeWhenShown();
    if (how?.kind !== 'done' || !how.answer) return;
    const {displayName: stored, profileCompletion} = how.answer;
    await storeProfile({displayName: textOf(stored) || displayName, profileCompletion});
  }

  const leave = useWhileShown(() => {
    goBackOrHome();
    setHappyJourney(true);
  });

  function finish() {
    // Also over another page, which a link may have opened meanwhile.
    close();
    leave();
  }

  return (
    <ZolvaSafeAreaView {...CLOSE_AT_RIGHT} bottomSpacer={false}>
      <FormStep
        // In a browser the press itself takes the focus away, so a button that can be pressed must stay where it is.
        isButtonInline={isFocused || verdict === 'valid'}
        button={{
          testID: DisplayNameScreen.UPDATE,
          text: 'Update',
          disabled: verdict !== 'valid',
          showLoader: isBusy,
          onPress: handleDisplayName,
        }}>
        <ZolvaHeading size="large">What would you like to be called?</ZolvaHeading>
        <ZolvaInput
          ref={field}
          name="name"
          aria-label="Display name"
          textContentType="name"
          placeholder=" "
          value={text}
          minLength={MIN_LENGTH}
          maxLength={20}
          required
          showRequired={false}
          autoFocus
          customErrorMessage={text && verdict === 'invalid' ? 'Invalid display name' : undefined}
          onChangeText={changeText}
          onRightIconPress={() => setText('')}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
      </FormStep>
      <ZolvaBottomSheet
        testID={DisplayNameScreen.DONE}
        open={isDone}
        showCloseButton={false}
        customTopContent={<ZolvaIcon icon="TickLarge" customSize={64} customColor={hexSunshine} style={styles.tick} />}
        title="Display name changed."
        subTitle={
          <>
            Your display name was changed to <FormatText styles={['extraBold']}>{sent}</FormatText>.
          </>
        }
        bottomButtonText="Done"
        onDismiss={finish}
      />
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({tick: {alignSelf: 'flex-start', marginLeft: 8}});
