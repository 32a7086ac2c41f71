type DateValue = Date | string | number | null | undefined;

/** The value's day in the local calendar, as midnight UTC of that day. Nothing for an empty value. */
export function formatDate(value: DateValue): Date | undefined {
  if (!value) return undefined;
  const date = new Date(value);
  return new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()));
}

export const formatDateString = (value: DateValue) => formatDate(value)?.toString();
