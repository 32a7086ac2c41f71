import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexPearl} from '@/design-tokens/palette';
import {LimitWheels, type Wheel} from '@/features/data-sharing';
import {WHEELS, type LimitChoice, type LimitType} from './rules';

export function Bold({children}: {children: ReactNode}) {
  return <FormatText styles={['bold']}>{children}</FormatText>;
}

export function StatusPill({label, color, align}: {label: string; color?: string; align?: 'center'}) {
  if (!label) return null;
  const text = color ? hexPearl : undefined;
  return <ZolvaBadge mode="pill" value={label} fixedColor={color} fixedColorText={text} align={align} />;
}

export function NameInput({name, onChange}: {name: string; onChange: (name: string) => void}) {
  return (
    <ZolvaInput
      label="Member name"
      name="memberName"
      inputType="text"
      placeholder=""
      showRequired={false}
      value={name}
      onChangeText={onChange}
      onRightIconPress={() => onChange('')}
    />
  );
}

type LimitChooserProps = {
  type: LimitType;
  choice: LimitChoice;
  /** What the data wheels come to; none reads as "not sharing". */
  dataAmount?: string;
  hasHint?: boolean;
  isInSheet?: boolean;
  onChange: (change: Partial<LimitChoice>) => void;
  onMovingChange: (isMoving: boolean) => void;
};

/** The switch "Set a limit", with the wheels while it is on. */
export function LimitChooser({type, choice, dataAmount, hasHint = true, onChange, ...props}: LimitChooserProps) {
  const wheel = (unit: string, key: 'gigabytes' | 'megabytes' | 'minutes', step?: number): Wheel => ({
    unit,
    step,
    last: WHEELS[key],
    value: choice[key],
    onChange: value => onChange({[key]: value}),
  });
  const isData = type === 'DATA';
  const wheels = isData
    ? [wheel('GB', 'gigabytes'), wheel('MB', 'megabytes', WHEELS.step)]
    : [wheel('MIN', 'minutes', WHEELS.step)];
  const amount = isData ? dataAmount : `${choice.minutes} MIN`;

  return (
    <View style={styles.chooser}>
      <LimitWheels {...props} isOn={choice.isOn} onChange={isOn => onChange({isOn})} wheels={wheels} />
      {choice.isOn && (
        <ZolvaText align="center">
          {amount ? 'You’re sharing ' : 'You’re not sharing any data.'}
          <Bold>{amount}</Bold>
        </ZolvaText>
      )}
      {!choice.isOn && hasHint && (
        <ZolvaText mutedOpacity={0.64}>
          {`If no limits are set, the member can access all your shareable ${type.toLowerCase()}.`}
        </ZolvaText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({chooser: {gap: 16}});
