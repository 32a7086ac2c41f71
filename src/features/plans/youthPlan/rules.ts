import type {TribeoReply} from '@/core/api/records/plans';
import type {Words} from '@/core/changes/change';
import {textOf} from '@/core/format/values';
import {withName} from '../change/rules';
import {nameRule, type Question} from '../questions';

type YouthField = 'firstName' | 'lastName' | 'idNumber' | 'emailId';

export const youthQuestions: (Question & {field: YouthField})[] = [
  {
    ...nameRule,
    field: 'firstName',
    title: "What's your name as it appears on your ID?",
    maxLength: 500,
    error: 'Enter your first name',
  },
  {
    ...nameRule,
    field: 'lastName',
    title: "What's your surname as it appears on your ID?",
    maxLength: 500,
    error: 'Enter a valid surname',
  },
  {
    field: 'idNumber',
    title: "What's your South African ID number?",
    inputType: 'idNumber',
    maxLength: 500,
    passes: answer => /^\d{6} \d{4} \d{3}$/.test(answer),
    error: 'Enter a valid South African ID number',
  },
  {
    field: 'emailId',
    title: "What's your eMail address?",
    inputType: 'email',
    maxLength: 500,
    passes: answer => /^(?!\.)[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(?:\.[a-z\d-]+)*$/i.test(answer),
    error: 'Enter a valid eMail address',
  },
];

const ICONS = new Map<unknown, string>([
  ['success', 'TickLarge'],
  ['error', 'Fault'],
]);

export const ADULT_AGE = 18;
export const OLDEST_AGE = 25;

/** The whole years since the birth date that an ID number begins with. */
export function getAgeForIdNumber(idNumber: string, today = new Date()) {
  const [year = NaN, month = NaN, day = NaN] = [0, 2, 4].map(start => Number(idNumber.slice(start, start + 2)));
  const isBirthdayAhead = month * 100 + day > (today.getMonth() + 1) * 100 + today.getDate();
  // Two digits do not tell the century: the birth is the latest one that is not in the future.
  const age = (today.getFullYear() - year - Number(isBirthdayAhead)) % 100;

  let errorMessage = /^\d{13}$/.test(idNumber) ? '' : 'Invalid South African ID number';
  if (month < 1 || month > 12 || day < 1 || day > 31) errorMessage = 'Invalid date in South African ID number';
  return {age, errorMessage, isError: errorMessage !== ''};
}

/** As the app names it where it invites to it. */
const TRIBEO = {name: 'Tribeo'};

/** What the service says of a registration; nothing when it says nothing. */
export function wordsOf({title, description, icon, dsResponse}: TribeoReply): Words | undefined {
  const text = withName(textOf(dsResponse?.supportMessage) || description, TRIBEO);
  if (!title && !text) return undefined;
  return {title: withName(title, TRIBEO), description: text, icon: ICONS.get(icon) ?? 'Info'};
}
