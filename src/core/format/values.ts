/** What a server or a field may hand to a formatter. */
export type LooseValue = string | number | null | undefined;

export const textOf = (value: LooseValue) => String(value ?? '');
export const digitsOf = (value: LooseValue) => textOf(value).replace(/\D/g, '');
