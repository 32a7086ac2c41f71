import {addMinutes} from 'date-fns/addMinutes';
import {format} from 'date-fns/format';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import type {VoucherReply} from '@/core/api/records/purchase';
import {makeVoucherPinRechargeQuery} from '@/core/api/subscription';
import {change, type Words} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {formatPhoneNumberWithSpacing, formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf, withoutBlanks} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {useAppStore} from '@/core/stores/useAppStore';
import {setHappyJourney} from '@/shell/rating/appRating';

const BAR_MINUTES = 1440;

type Voucher = {msisdn: string; pin: string};

/** `barEnd` is there when the number has been barred. */
export type VoucherAnswer = VoucherReply & {barEnd?: Date};

/** `created_time` is when the bar ends. */
type VoucherPinBarredRecord = {voucherPinBarred: true; created_time: string; msisdn: string};

export const formatVoucherBar = (barEnd: Date) =>
  `Please ensure you have a valid voucher and try again at ${format(barEnd, "HH:mm 'on' dd MMMM yyyy")}.`;

async function redeem({msisdn, pin}: Voucher): Promise<VoucherAnswer | null> {
  const barEnd = addMinutes(Date.now(), BAR_MINUTES);
  const reply = await makeVoucherPinRechargeQuery(formatSouthAfricanPhoneNumber(msisdn), {
    voucherPin: withoutBlanks(pin),
  });
  if (reply?.status === 'voucherPinSuccess') setHappyJourney(true);
  if (reply?.status !== 'voucherPinBarred') return reply;

  const bar: VoucherPinBarredRecord = {voucherPinBarred: true, created_time: barEnd.toISOString(), msisdn};
  await appStorage({key: STORAGE_KEY.VOUCHER_PIN_BARRED, type: 'setItem', value: JSON.stringify(bar)});
  await useAppStore.getState().updateAppStore();
  return {...reply, barEnd};
}

const REDEEMED = 'Your voucher has been redeemed.';

const redemption = (done: (answer: VoucherAnswer) => Words, refused: (answer: VoucherAnswer) => Words) =>
  change({
    lock: SPENDING,
    about: ({msisdn}) => `Voucher for ${formatPhoneNumberWithSpacing(msisdn)}`,
    send: redeem,
    judge: ({status}) => (status === 'voucherPinSuccess' ? 'done' : 'refused'),
    words: {
      done: answer => done(answer ?? {}),
      refused: error => refused(refusalOf<VoucherAnswer>(error)),
      unconfirmed: () => ({
        title: "We couldn't confirm that your voucher was redeemed.",
        description: 'Check your balance before you try again.',
      }),
    },
  });

function textsOf({status, title, message, description, icon, barEnd}: VoucherAnswer): Words {
  if (barEnd) return {title: textOf(message) || textOf(title), description: formatVoucherBar(barEnd)};
  if (status === 'voucherPinInvalid' || status === 'voucherPinRedeemed') {
    return {title: textOf(message) || 'Error', description: textOf(description)};
  }
  return {
    title: textOf(message) || TECHNICAL_ISSUE.title,
    description: textOf(description) || TECHNICAL_ISSUE.description,
    icon: textOf(icon) || 'Fault',
  };
}

/** For the tab of the recharge screen. */
export const redeemVoucher = redemption(
  ({message}) => ({title: textOf(message) || REDEEMED, errorTriggerEvent: 'dashboard'}),
  answer => ({...textsOf(answer), errorTriggerEvent: 'dashboard'}),
);

/** For the screen of its own, which marks a wrong PIN and closes after a good one. */
export const redeemVoucherOnScreen = redemption(
  ({title}) => ({title: textOf(title) || REDEEMED, icon: 'VoucherSuccess', errorTriggerEvent: 'voucherSuccess'}),
  answer => {
    const title = textOf(answer.title);
    if (answer.barEnd)
      return {...textsOf(answer), title: title || 'Voucher Pin Barred', errorTriggerEvent: 'dashboard'};
    const texts = answer.status === 'voucherPinInvalid' ? {title, description: ''} : textsOf(answer);
    return {...texts, errorTriggerEvent: 'voucherError'};
  },
);
