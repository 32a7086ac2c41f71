import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaPicker} from '@/design-system/ZolvaPicker';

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
  wheels: readonly Wheel[];
  isInSheet?: boolean;
  /** Told true while any wheel moves, and false once all rest or have gone. Save nothing in between. */
  onMovingChange: (isMoving: boolean) => void;
};

/** A card with wheels side by side. */
export function LimitWheels({wheels, isInSheet, onMovingChange}: LimitWheelsProps) {
  const [moving, setMoving] = useState<Record<string, boolean>>({});
  const isMoving = wheels.some(({unit}) => moving[unit]);
  const report = useEffectEvent(onMovingChange);

  useEffect(() => {
    if (!isMoving) return undefined;
    report(true);
    return () => report(false);
  }, [isMoving]);

  return (
    <ZolvaCard pressable={false} maxWidth={false} cardStyle3 bottomsheetContext={isInSheet}>
      <View style={styles.row}>
        {wheels.map(({unit, last, step = 1, value, onChange}) => (
          <View key={unit} style={styles.wheel}>
            <ZolvaPicker
              items={Array.from({length: Math.floor(last / step) + 1}, (_, index) => String(index * step))}
              itemsDesc={unit}
              viewHeight={220}
              activeIndex={Math.round(value / step)}
              onChange={index => onChange(index * step)}
              onMovingChange={isOn => setMoving(before => ({...before, [unit]: isOn}))}
            />
          </View>
        ))}
      </View>
    </ZolvaCard>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 16, width: '100%', maxWidth: 400, alignSelf: 'center'},
  wheel: {flex: 1},
});
