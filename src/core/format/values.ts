/** What a server or a field may hand to a formatter. */
export type LooseValue = string | number | null | undefined;

/** A record where a text was promised reads as nothing, not as "[object Object]". */
export const textOf = (value: LooseValue) => (typeof value === 'object' ? '' : String(value ?? ''));
export const digitsOf = (value: LooseValue) => textOf(value).replace(/\D/g, '');
