/*
 * Lets the user cap shared minutes by a switch, with a number field under it while it is on and a
 * hint while it is off. The component keeps no state: a change goes up through onChange, and
 * limitValueOf turns the resulting draft into the value to send.
 */
import {StyleSheet, View} from 'react-native';
import {ZdsBigInput} from '@/component-package/ZdsBigInput';
import {ZdsSwitch} from '@/component-package/ZdsSwitch';
import {ZdsText} from '@/component-package/ZdsText';
import {NO_MINUTE_LIMIT} from './api';
import {readMinutes} from './format';

type LimitDraft = {isLimitEnabled: boolean; text: string};

/** What the service is sent; nothing while the typed minutes lie outside 1 to `bound`. */
export function limitValueOf({isLimitEnabled, text}: LimitDraft, bound = Infinity) {
  if (!isLimitEnabled) return NO_MINUTE_LIMIT;
  const minutes = readMinutes(text);
  // With a bound of 100, "100" is sent as it is and "150" gives undefined. NaN fails both
  // comparisons, so it gives undefined too.
  return minutes >= 1 && minutes <= bound ? String(minutes) : undefined;
}

type MinuteLimitProps = {
  draft: LimitDraft;
  /** "" when it is unknown. */
  boundText: string;
  /** Stands in place of the input while the switch is off. */
  hint: string;
  /**
   * Receives the whole draft, so typed minutes survive switching the limit off and on again.
   */
  onChange: (draft: LimitDraft) => void;
};

export function MinuteLimit({draft, boundText, hint, onChange}: MinuteLimitProps) {
  return (
    <>
      <View style={styles.row}>
        <ZdsText size="Body">Set a limit</ZdsText>
        <ZdsSwitch
          accessibilityLabel="Set a limit"
          value={draft.isLimitEnabled}
          onValueChange={isLimitEnabled => onChange({...draft, isLimitEnabled})}
        />
      </View>
      {draft.isLimitEnabled ? (
        <ZdsBigInput
          autoFocus
          placeholder="0"
          helperText={boundText ? `From 1 to ${boundText} MIN` : 'From 1 MIN'}
          value={draft.text}
          onChangeText={text => onChange({...draft, text})}
        />
      ) : (
        <ZdsText size="MicroLargeLight" style={styles.hint}>
          {hint}
        </ZdsText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  hint: {opacity: 0.64, lineHeight: 20},
});
