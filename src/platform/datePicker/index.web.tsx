import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import {useEffect, useRef, type CSSProperties} from 'react';
import type {DatePickerProps} from './types';

const isoDay = (date?: Date) => date && format(date, 'yyyy-MM-dd');

const cover: CSSProperties = {
  position: 'absolute',
  left: 0,
  bottom: 4,
  width: '100%',
  height: 32,
  boxSizing: 'border-box',
  padding: '0 4px',
  border: 0,
  outline: 0,
  font: '16px OrvaneSans-Regular',
};

/** The browser's own date field, laid over its parent with the calendar open. */
export function DatePicker({testID, mode, minimumDate, maximumDate, isDarkMode, onClose}: DatePickerProps) {
  const input = useRef<HTMLInputElement>(null);

  useEffect(() => {
    input.current?.focus();
    try {
      input.current?.showPicker();
    } catch {
      // Where the browser refuses to open its calendar, the field can still be typed into.
    }
  }, []);

  function change({value, validity}: HTMLInputElement) {
    // A year that is still being typed arrives as 0002, 0020, 0202.
    if (!value || !validity.valid || (mode === 'date' && value.startsWith('0'))) return;
    onClose(parseISO(mode === 'date' ? value : `${isoDay(new Date())}T${value}`));
  }

  return (
    <input
      ref={input}
      data-testid={testID}
      aria-label={mode === 'date' ? 'Date' : 'Time'}
      type={mode}
      min={isoDay(minimumDate)}
      max={isoDay(maximumDate)}
      onChange={event => change(event.currentTarget)}
      onBlur={() => onClose()}
      onKeyDown={event => event.key === 'Escape' && onClose()}
      style={{...cover, colorScheme: isDarkMode ? 'dark' : 'light'}}
    />
  );
}
