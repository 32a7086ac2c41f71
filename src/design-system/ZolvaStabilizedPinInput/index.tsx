import {useState} from 'react';
import {PinEntry, type PinProps} from '../ZolvaPinInput/PinEntry';

type ZolvaStabilizedPinInputProps = PinProps & {value?: string};

/** A PIN entry whose code the caller holds. */
export function ZolvaStabilizedPinInput({
  value = '',
  clearInput,
  onChangeText,
  ...props
}: ZolvaStabilizedPinInputProps) {
  // Clearing tells the caller nothing, so the value that it still holds must not show.
  const [clearedValue, setClearedValue] = useState(clearInput ? value : undefined);
  const [seenClear, setSeenClear] = useState(clearInput);
  if (seenClear !== clearInput) {
    setSeenClear(clearInput);
    if (clearInput) setClearedValue(value);
  }

  function change(typed: string) {
    setClearedValue(undefined);
    onChangeText?.(typed);
  }

  return <PinEntry {...props} code={value === clearedValue ? '' : value} cover="*" onChangeText={change} />;
}
