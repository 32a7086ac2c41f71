import {UNKNOWN} from '@/core/format/money';
import {formatNumberWithSpaces, parseNumber} from '@/core/format/numbers';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {textOf, withoutBlanks, type LooseValue} from '@/core/format/values';
import type {VoiceShareBeneficiary} from './api';

/** Whole minutes as text; "" for what holds none, such as "Unlimited". */
export function formatUsage(value: LooseValue) {
  const minutes = typeof value === 'number' ? value : Number.parseInt(textOf(value), 10);
  return Number.isNaN(minutes) ? '' : String(minutes);
}

/** "12:30" as "12,5" minutes; "0" for anything that is not minutes and seconds. */
export function formatTimeToMinutes(value: LooseValue) {
  const [minutes = NaN, seconds = NaN] = textOf(value).split(':').map(Number);
  return formatNumberWithSpaces(minutes + seconds / 60) || '0';
}

export function formatVoiceShareMin(text: LooseValue) {
  if (textOf(text) === '') return UNKNOWN;
  return `${text === 'Unlimited' ? text : formatTimeToMinutes(text)} MIN`;
}

/** "60 MIN" for a number of minutes. */
export function formatMinutes(minutes: LooseValue) {
  const text = formatNumberWithSpaces(minutes);
  return text ? `${text} MIN` : UNKNOWN;
}

/** The highest limit that a host can set; undefined when its balance is unknown, and the service judges. */
export const highestLimitOf = (balance: LooseValue) =>
  formatNumberWithSpaces(balance) ? Math.floor(parseNumber(balance)) : undefined;

/** "12,5 MIN of 60 MIN", as a beneficiary reads it. */
export function formatMinutesUsed(used: LooseValue, limit: LooseValue) {
  return `${formatVoiceShareMin(used)} of ${formatVoiceShareMin(limit)}`;
}

export const readMinutes = (text: string) => Number.parseInt(withoutBlanks(text), 10) || 0;

export function calculateBeneficiaryUsagePercentage(minutes: {beneficiaryUsage: string; beneficiaryLimit: string}) {
  const limit = readMinutes(minutes.beneficiaryLimit);
  return limit > 0 ? (readMinutes(minutes.beneficiaryUsage) / limit) * 100 : 0;
}

/** A number that a heading must not break over two lines. */
export const keepNumbersWhole = (text: string) => text.replace(/(\d) (?=\d)/g, '$1\u00A0');

export const beneficiaryNameOf = (beneficiary?: VoiceShareBeneficiary) =>
  textOf(beneficiary?.beneficiaryAlias) || formatSANWithPrefixZero(beneficiary?.beneficiaryMsisdn) || 'beneficiary';
