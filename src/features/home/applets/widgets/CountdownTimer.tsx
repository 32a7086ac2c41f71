/*
 * Shows a countdown as boxed digits and tells the parent whether it has ended. The string from
 * useCountdown drives everything: it is cut at the colons into captioned parts and then into
 * single characters, and the ended state is worked out from the same string instead of being kept
 * in state.
 */
import {Fragment, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexSunshine} from '@/design-tokens/palette';
import {NO_TIME_LEFT, useCountdown} from '../../hotSpot/useCountdown';

type CountdownTimerProps = {expireDate: string; setIsComplete?: (isComplete: boolean) => void};

/**
 * Matched by position to the parts of the time string, so '01:20:05' puts 0 and 1 above 'hours'.
 */
const TAGS = ['hours', 'minutes', 'seconds'];

/** The time that is left of a hot-spot period, one box for each digit. */
export function CountdownTimer({expireDate, setIsComplete}: CountdownTimerProps) {
  // A missing value becomes NO_TIME_LEFT, so it also counts as complete below.
  const timeLeft = useCountdown(expireDate, true) ?? NO_TIME_LEFT;
  const isComplete = timeLeft === NO_TIME_LEFT;

  // Reports false as well as true, also after the first render. A parent that passes a new
  // function on each render makes this run each time.
  useEffect(() => setIsComplete?.(isComplete), [isComplete, setIsComplete]);

  return (
    <View accessible role="timer" aria-label={`${timeLeft} left`} style={styles.row}>
      {timeLeft.split(':').map((digits, part) => (
        <Fragment key={part}>
          {part > 0 && (
            <ZolvaText customSize={24} colorFixed={hexSunshine}>
              :
            </ZolvaText>
          )}
          <View style={styles.block}>
            <View style={styles.digits}>
              {digits.split('').map((digit, place) => (
                <View key={place} style={styles.box}>
                  <ZolvaText bold isOnDarkContext customSize={32}>
                    {digit}
                  </ZolvaText>
                </View>
              ))}
            </View>
            <ZolvaText upperCase isOnDarkContext customSize={11}>
              {TAGS[part]}
            </ZolvaText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: 7},
  block: {alignItems: 'center', gap: 4},
  digits: {flexDirection: 'row', gap: 10},
  box: {
    width: 35,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#282525',
    borderTopColor: 'rgba(189, 181, 181, 0.60)',
  },
});
