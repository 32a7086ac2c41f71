import {useEffect, useState} from 'react';
import {PinEntry, type PinProps} from './PinEntry';

const REVEAL_DURATION = 500;

type ZolvaPinInputProps = PinProps & {
  /** Gives up the focus each time it turns on. */
  dismissKeyboard?: boolean;
  revealLastDigit?: boolean;
};

/** Holds its own code, and shows each new digit for a moment before it covers it. */
export function ZolvaPinInput(props: ZolvaPinInputProps) {
  const {autoFocus = true, dismissKeyboard = true, revealLastDigit = true, clearInput, onChangeText} = props;
  const [code, setCode] = useState('');
  const [revealedIndex, setRevealedIndex] = useState<number>();

  const [seenClear, setSeenClear] = useState(clearInput);
  if (seenClear !== clearInput) {
    setSeenClear(clearInput);
    if (clearInput) setCode('');
  }

  useEffect(() => {
    if (revealedIndex === undefined) return;
    const timer = setTimeout(() => setRevealedIndex(undefined), REVEAL_DURATION);
    return () => clearTimeout(timer);
  }, [revealedIndex, code]);

  function change(typed: string) {
    setRevealedIndex(revealLastDigit && typed.length > code.length ? typed.length - 1 : undefined);
    setCode(typed);
    onChangeText?.(typed);
  }

  return (
    <PinEntry
      {...props}
      code={code}
      cover="•"
      isCoverBold={revealLastDigit}
      revealedIndex={revealedIndex}
      autoFocus={autoFocus}
      dismissKeyboard={dismissKeyboard}
      onChangeText={change}
    />
  );
}
