import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaPicker} from '@/design-system/ZolvaPicker';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaText} from '@/design-system/ZolvaText';

export type Wheel = {
  /** The caption, which also names the wheel: GB, MB or MIN. */
  unit: string;
  /** The wheel offers 0, `step`, twice `step` and so on, up to `last`. */
  last: number;
  step?: number;
  value: number;
  onChange: (value: number) => void;
};

type LimitWheelsProps = {
  /** Whether there is a limit. Without one there are no wheels. */
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  wheels: readonly Wheel[];
  isInSheet?: boolean;
  /** Told true while the switch or any wheel moves, and false once all rest or have gone. Save nothing in between. */
  onMovingChange: (isMoving: boolean) => void;
};

/** The switch "Set a limit", and while it is on a card with wheels side by side. */
export function LimitWheels({isOn, onChange: onSwitch, wheels, isInSheet, onMovingChange}: LimitWheelsProps) {
  const [movingCount, setMovingCount] = useState(0);
  const isMoving = movingCount > 0;
  const note = (begins: boolean) => setMovingCount(count => count + (begins ? 1 : -1));
  const report = useEffectEvent(onMovingChange);

  useEffect(() => {
    if (!isMoving) return undefined;
    report(true);
    return () => report(false);
  }, [isMoving]);

  return (
    <>
      <View style={styles.switch}>
        <ZolvaText bold customSize={14}>
          Set a limit
        </ZolvaText>
        <View>
          <ZolvaSwitch
            aria-label="Set a limit"
            value={isOn}
            onFlip={() => note(true)}
            // Only now, or the wheels would come and go under a double tap.
            onPress={isLimited => {
              onSwitch(isLimited);
              note(false);
            }}
          />
        </View>
      </View>
      {isOn && (
        <ZolvaCard pressable={false} maxWidth={false} cardStyle3 bottomsheetContext={isInSheet}>
          <View style={styles.wheels}>
            {wheels.map(({unit, last, step = 1, value, onChange}) => (
              <View key={unit} style={styles.wheel}>
                <ZolvaPicker
                  items={Array.from({length: Math.floor(last / step) + 1}, (_, index) => String(index * step))}
                  itemsDesc={unit}
                  viewHeight={220}
                  activeIndex={Math.round(value / step)}
                  onChange={index => onChange(index * step)}
                  onMovingChange={note}
                />
              </View>
            ))}
          </View>
        </ZolvaCard>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  switch: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  wheels: {flexDirection: 'row', gap: 16, width: '100%', maxWidth: 400, alignSelf: 'center'},
  wheel: {flex: 1},
});
