/** The first and the last day of a month written YYYY-MM; nothing for any other text. */
export function daysOf(monthYear: string): [fromDate: string, toDate: string] | undefined {
  const [, year, month] = /^(\d{4})-(0[1-9]|1[0-2])$/.exec(monthYear) ?? [];
  if (!year) return undefined;
  // Day 0 of the following month.
  const lastDay = new Date(Number(year), Number(month), 0).getDate();
  return [`${monthYear}-01`, `${monthYear}-${lastDay}`];
}
