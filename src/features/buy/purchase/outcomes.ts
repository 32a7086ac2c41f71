import type {PurchaseResponse} from '@/core/api/records/purchase';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {sentenceCaseStyle} from '@/core/format/text';
import {textOf, type LooseValue} from '@/core/format/values';
import {isRefusal, refusalOf, replyOfFailure} from '@/core/gateway/replies';
import {NotSentError} from '@/core/gateway/request';
import type {ErrorData} from '@/core/stores/useErrors';

/** How an order ended. An unconfirmed one may have been charged: it is never offered or sent again. */
export type Outcome =
  | {kind: 'page'; url: string}
  | {kind: 'bought'; reply: PurchaseResponse}
  | {kind: 'failed' | 'unconfirmed'; error: ErrorData};

type Call = Promise<PurchaseResponse | null>;
type Refusal = {title: string; message: string; description: string; dsResponse: {statusMessage?: string}};

const failureOf = (title?: LooseValue, description?: LooseValue): ErrorData => ({
  title: textOf(title) || 'There was a technical glitch.',
  description: textOf(description) || 'Please try and recharge again later.',
  subDescription: '',
  icon: 'Fault',
  defaultButton: false,
  errorTriggerEvent: 'Done',
});

export const UNCONFIRMED_PURCHASE = failureOf(
  "We couldn't confirm your purchase.",
  'Check your balance before you try again.',
);

const PAGE_NOT_OPENED: ErrorData = {
  ...failureOf("Your purchase wasn't completed.", "You left before the payment page opened, so you weren't charged."),
  icon: 'Info',
};

const UNCONFIRMED: Outcome = {kind: 'unconfirmed', error: UNCONFIRMED_PURCHASE};
const FAILED: Outcome = {kind: 'failed', error: failureOf()};

/** Whether a failed call may have been carried out: it was sent, and no readable verdict came back. */
export function isUnconfirmed(error: unknown) {
  if (error instanceof NotSentError) return false;
  const {status, data} = replyOfFailure(error) ?? {};
  return status === undefined || status === 504 || (status < 300 && !isRefusal(data));
}

function refused(error: unknown): Outcome {
  const {message, description} = refusalOf<Refusal>(error);
  return {kind: 'failed', error: failureOf(message, description)};
}

function refusedAtOnce(error: unknown): Outcome {
  const {title, dsResponse} = refusalOf<Refusal>(error);
  return {kind: 'failed', error: failureOf(title, dsResponse?.statusMessage)};
}

const isSuccess = ({statusMessage}: PurchaseResponse) => textOf(statusMessage).toLowerCase() === 'success';

const pageOf = ({orderRedirectUrl: url}: PurchaseResponse): Outcome =>
  typeof url === 'string' && url !== '' ? {kind: 'page', url} : FAILED;

function judgePayment(reply: PurchaseResponse | null): Outcome {
  if (!reply || Object.keys(reply).length === 0) return UNCONFIRMED;
  if (reply.redirect) return reply.redirect === true && isSuccess(reply) ? pageOf(reply) : FAILED;
  return reply.statusMessage == null || isSuccess(reply) ? {kind: 'bought', reply} : FAILED;
}

function judgeLoan(reply: PurchaseResponse | null): Outcome {
  if (!reply || Object.keys(reply).length === 0) return UNCONFIRMED;
  if (reply.statusMessage != null && !isSuccess(reply)) return FAILED;
  return reply.message === '' ? UNCONFIRMED : {kind: 'bought', reply};
}

const charging = (judge: typeof judgePayment, onRefusal: typeof refused) => (call: Call) =>
  call.then(judge, error => (isUnconfirmed(error) ? UNCONFIRMED : onRefusal(error)));

export const outcomeOfPayment = charging(judgePayment, refused);
export const outcomeOfImmediatePayment = charging(judgePayment, refusedAtOnce);
export const outcomeOfLoan = charging(judgeLoan, refused);

/** Airtime is only ever paid on the checkout page, so a lost answer has cost nothing. */
export const outcomeOfAirtime = (call: Call) =>
  call.then(reply => (reply?.statusMessage === 'Success' ? pageOf(reply) : FAILED), refused);

/** What was bought, for how long, for whom and for how much. */
export const summaryRowsOf = ({productInfo, validityInfo, beneficiaryInfo, paymentInfo}: PurchaseResponse) =>
  [
    productInfo,
    {label: validityInfo?.label, value: sentenceCaseStyle(textOf(validityInfo?.value))},
    {label: beneficiaryInfo?.label, value: formatPhoneNumberWithSpacing(textOf(beneficiaryInfo?.value))},
    paymentInfo,
  ].map(row => ({label: textOf(row?.label), value: textOf(row?.value)}));

/** An outcome as the result sheet tells it. It has a page to tell of only when that was not opened. */
export function resultOf(outcome: Outcome): ErrorData {
  if (outcome.kind === 'page') return PAGE_NOT_OPENED;
  if (outcome.kind !== 'bought') return outcome.error;
  const {title, message} = outcome.reply;
  const lines = summaryRowsOf(outcome.reply).map(({label, value}) => [label, value].filter(Boolean).join(': '));
  return {
    title,
    description: message,
    subDescription: lines.filter(Boolean).join('\n'),
    icon: 'TickLarge',
    defaultButton: false,
    errorTriggerEvent: 'Done',
  };
}
