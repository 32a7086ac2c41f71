/** The picker is open for as long as it is drawn. It starts on today. */
export type DatePickerProps = {
  testID?: string;
  mode: 'date' | 'time';
  minimumDate?: Date;
  maximumDate?: Date;
  isDarkMode: boolean;
  /** Gets no date when the picker was dismissed. */
  onClose: (picked?: Date) => void;
};
