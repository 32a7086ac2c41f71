import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {formatDay} from '@/core/format/dates';
import {formatSouthAfricanPhoneNumber, normalizePhoneNumberContactList, parseRecipient} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {recordsOf} from '@/core/helpers/json';
import {lookUp} from '@/design-tokens/lookUp';
import type {AppReferralResult, Referral, ReferralResult} from './api';

const GREEN = ['#5BC708', '#40A04B'];
const BROWN = ['#402e25ff', '#806359ff'];
const statusColors = {
  PENDING: ['#138FBC', '#138FBC'],
  REWARDED: GREEN,
  SUCCESSFUL: GREEN,
  EXPIRED: ['#F05000', '#E96131'],
};

export type ReferralRow = ReturnType<typeof formatReferralList>[number];

export const formatReferralList = (list?: Referral[]) =>
  recordsOf(list).map(({referredMsisdn, transactionDate, status}) => ({
    referredMsisdn: formatSouthAfricanPhoneNumber(referredMsisdn),
    transactionDate: formatDay(transactionDate, 'MMMM'),
    status: textOf(status),
    statusColor: lookUp(statusColors, textOf(status).toUpperCase()) ?? BROWN,
  }));

const PENDING_LIMIT = 5;

export const isAtLimit = (rows: ReferralRow[]) =>
  rows.filter(({status}) => status === 'PENDING').length >= PENDING_LIMIT;

/** How a referral of either kind went. */
export type Outcome = {isReferred: boolean; title: string; detail?: string; icon?: string};

export const outcomeOfReferral = ({status, message, data}: ReferralResult): Outcome => ({
  isReferred: status === 'success',
  title: textOf(message),
  detail: textOf(data?.message),
});

export const outcomeOfAppReferral = ({status, icon, errorReasonIfAny}: AppReferralResult): Outcome => ({
  isReferred: status === 'Yes',
  title: textOf(errorReasonIfAny),
  icon: textOf(icon),
});

/** Refers a number from the phone book, which also holds foreign ones and land lines: those are never sent. */
export async function refer<Answer>(
  phoneNumber: string | undefined,
  send: (msisdn: string) => Promise<Answer>,
  read: (answer: Partial<Answer>) => Outcome,
): Promise<Outcome> {
  const friend = parseRecipient(normalizePhoneNumberContactList(phoneNumber));
  if (!friend) return {isReferred: false, title: 'This is not a South African cellphone number.'};
  const outcome = await send(friend).then(read, error => ({...read(refusalOf<Answer>(error)), isReferred: false}));
  return {...outcome, title: outcome.title || (outcome.isReferred ? 'Done.' : TECHNICAL_ISSUE.title)};
}
