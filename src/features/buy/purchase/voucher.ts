import {addMinutes} from 'date-fns/addMinutes';
import {format} from 'date-fns/format';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import type {VoucherReply} from '@/core/api/records/purchase';
import {makeVoucherPinRechargeQuery} from '@/core/api/subscription';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf, withoutBlanks} from '@/core/format/values';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {useAppStore} from '@/core/stores/useAppStore';
import type {ErrorData} from '@/core/stores/useErrors';
import {setHappyJourney} from '@/shell/rating/appRating';

const BAR_MINUTES = 1440;

/** The reply is empty when none came. `barEnd` is there when the number has been barred. */
export type Redemption = {reply: VoucherReply; barEnd?: Date};

/** `created_time` is when the bar ends. */
type VoucherPinBarredRecord = {voucherPinBarred: true; created_time: string; msisdn: string};

export const formatVoucherBar = (barEnd: Date) =>
  `Please ensure you have a valid voucher and try again at ${format(barEnd, "HH:mm 'on' dd MMMM yyyy")}.`;

/** Redeems a PIN for a number and records a bar. It never fails and shows nothing; call it inside an order. */
export async function redeemVoucherPin(msisdn: string, pin: string): Promise<Redemption> {
  const barEnd = addMinutes(Date.now(), BAR_MINUTES);
  const voucher = {voucherPin: withoutBlanks(pin)};
  const reply =
    (await makeVoucherPinRechargeQuery(formatSouthAfricanPhoneNumber(msisdn), voucher).catch(() => null)) ?? {};

  if (reply.status === 'voucherPinSuccess') setHappyJourney(true);
  if (reply.status !== 'voucherPinBarred') return {reply};

  const bar: VoucherPinBarredRecord = {voucherPinBarred: true, created_time: barEnd.toISOString(), msisdn};
  await appStorage({key: STORAGE_KEY.VOUCHER_PIN_BARRED, type: 'setItem', value: JSON.stringify(bar)});
  await useAppStore.getState().updateAppStore();
  return {reply, barEnd};
}

function textsOf({reply, barEnd}: Redemption): ErrorData {
  const title = textOf(reply.message);
  const description = textOf(reply.description);
  if (barEnd) return {title, description: formatVoucherBar(barEnd), icon: 'Fault'};
  if (reply.status === 'voucherPinSuccess') return {title, description: '', icon: 'TickLarge'};
  if (reply.status === 'voucherPinInvalid' || reply.status === 'voucherPinRedeemed') {
    return {title: title || 'Error', description, icon: 'Fault'};
  }
  return {
    title: title || TECHNICAL_ISSUE.title,
    description: description || TECHNICAL_ISSUE.description,
    icon: textOf(reply.icon) || 'Fault',
  };
}

export const voucherResultOf = (redemption: Redemption): ErrorData => ({
  ...textsOf(redemption),
  subDescription: '',
  defaultButton: false,
  errorTriggerEvent: 'dashboard',
});
