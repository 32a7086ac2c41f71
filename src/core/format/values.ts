/** What a server or a field may hand to a formatter. */
export type LooseValue = string | number | null | undefined;

/** A record where a text was promised reads as nothing, not as "[object Object]". */
export const textOf = (value: LooseValue) => (typeof value === 'object' ? '' : String(value ?? ''));
export const digitsOf = (value: LooseValue) => textOf(value).replace(/\D/g, '');
export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** For comparing with the services’ words, whose spelling varies. */
export const lower = (value: LooseValue) => textOf(value).toLowerCase();

/** For a member that counts only when it came as a text. */
export const textOrNone = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Keeps an amount or a number inside a sentence on one line. */
export const unbroken = (text: string) => text.replace(/ /g, '\u00A0');
