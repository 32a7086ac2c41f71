import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect, useEffectEvent} from 'react';
import type {DatePickerProps} from './types';

export function DatePicker({testID, mode, minimumDate, maximumDate, onClose}: DatePickerProps) {
  const close = useEffectEvent((picked?: Date) => onClose(picked));

  // Opened once: the library's own component opens the dialog anew with every draw.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      testID,
      mode,
      value: new Date(),
      minimumDate,
      maximumDate,
      onValueChange: (_event, picked) => close(picked),
      onDismiss: () => close(),
    }),
  );
  useEffect(() => open(), []);

  return null;
}
