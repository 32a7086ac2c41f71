import type {GestureResponderEvent, PressableProps} from 'react-native';
import {Pressable} from '@/platform/pressable';
import {useZdsContext} from '../ZdsProvider';

export type PressHandler = (event: GestureResponderEvent) => void;
export type PressHandlers = Partial<Record<'onPress' | 'onPressIn' | 'onPressOut' | 'onLongPress', PressHandler>>;
export type Labelled = {testId?: string; accessibilityLabel?: string};

/** What a screen reader says of several texts, leaving out the empty ones. */
export const spoken = (...texts: (string | undefined)[]) => texts.filter(Boolean).join(', ') || undefined;

/** Tells the provider's listener of an interaction, if there is a listener and a test id. */
export function useReport() {
  const listener = useZdsContext()?.onTestIdInteraction;
  return (testId: string | undefined) => {
    if (testId) listener?.(testId);
  };
}

type TouchableProps = Omit<PressableProps, 'testID'> & {testId?: string};

/** The package's pressable: reports its test id, then calls the handler at once. */
export function Touchable({testId, onPress, ...props}: TouchableProps) {
  const report = useReport();
  return (
    <Pressable
      {...props}
      testID={testId}
      onPress={event => {
        report(testId);
        onPress?.(event);
      }}
    />
  );
}

/** A card is a button only when pressing it does something. */
export const cardRole = (onPress: unknown) =>
  onPress ? ({role: 'button'} as const) : ({accessibilityRole: 'text', tabIndex: -1} as const);
