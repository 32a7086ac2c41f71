import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {manageAlertStatus, manageOOBStatus, sendEmailToUser} from '@/core/api/billing';
import {updateCreditLimit, updateUsageLimit} from '@/core/api/limits';
import type {OverdueBill} from '@/core/api/records/balance';
import type {DocumentEmailRequest, LimitReply, OutOfBundleOption, OutOfBundleRequest} from '@/core/api/records/billing';
import type {PurchaseRequest} from '@/core/api/records/purchase';
import {makePaymentQuery} from '@/core/api/subscription';
import {change, serviceWords} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {judgePage, refusalIn} from '@/core/changes/verdicts';
import {centsOf, formatCents, writtenRand} from '@/core/format/money';
import {formatPhoneNumberWithSpacing, formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {readPayer} from '@/core/homeData/selectedNumber';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {zolvaTokens} from '@/design-tokens/tokens';
import {creditLimitKey, usageLimitKey} from './limits/queries';
import {optionsKey, type SwitchSection} from './outOfBundle/sections';

type Payment = {msisdn: string; bill: OverdueBill};

function paymentOf({msisdn, bill: {label, overdueAmount}}: Payment): PurchaseRequest {
  const amount = {
    uom: overdueAmount?.uom,
    displayName: overdueAmount?.displayName || writtenRand(overdueAmount),
    value: overdueAmount?.value || Number(centsOf(overdueAmount)) / 100,
  };
  return {
    beneficiaryId: formatSouthAfricanPhoneNumber(msisdn),
    bundleId: null,
    bundleType: label,
    bundlePrice: amount,
    validity: {filter: '1 months', displayName: '1 months'},
    bundleSize: amount,
    bundleOrigin: 'BILLING',
    quantity: 1,
  };
}

/** Opens the page on which a bill is paid. No money moves before that, so a lost answer is a plain failure. */
export const payBill = change({
  lock: SPENDING,
  about: ({msisdn}: Payment) => `Bill of ${formatPhoneNumberWithSpacing(msisdn)}`,
  send(payment) {
    const payer = readPayer();
    return makePaymentQuery(paymentOf(payment), payer.msisdn, payer.sub);
  },
  judge: reply =>
    judgePage(reply, reply.statusMessage === 'Success', {
      source: 'outstandingBill',
      custombgcolor: zolvaTokens.zolvaBaseOptionsColourPearl,
      custombuttoncolor: zolvaTokens.zolvaBaseOptionsColourRaven64,
    }),
  words: {refused: () => ({title: TECHNICAL_ISSUE.title}), unconfirmed: () => TECHNICAL_ISSUE},
});

type NewLimit = {msisdn: string; thresholdLimit: number};

/** One limit is changed at a time, since each bounds the others. */
const limitChange = (name: string, update: typeof updateUsageLimit) =>
  change({
    lock: 'limit',
    about: ({msisdn}: NewLimit) => `The ${name} of ${formatPhoneNumberWithSpacing(msisdn)}`,
    send: ({msisdn, thresholdLimit}) => update(msisdn, {thresholdLimit}),
    alters: () => [usageLimitKey(), creditLimitKey()],
    words: {
      done(reply: LimitReply | null, {thresholdLimit}) {
        const {title, description, icon} = reply ?? {};
        const amount = formatCents(Math.round(thresholdLimit * 100));
        return {
          title: textOf(title) || `The ${name} is now ${amount}.`,
          description: textOf(description),
          icon: textOf(icon) || 'TickLarge',
        };
      },
      refused(error) {
        const {title, description} = refusalOf<LimitReply>(error);
        // Beside these two, the service says the same once more for its makers.
        return {
          ...serviceWords(title && description ? refusalIn({title, description}) : error),
          errorTriggerEvent: 'Retry',
        };
      },
      unconfirmed: () => ({
        title: `We couldn't confirm the new ${name}.`,
        description: 'Look at your limits before you try again.',
      }),
    },
  });

export const setSpendLimit = limitChange('spend limit', updateUsageLimit);

export const setBillLimit = limitChange('bill limit', updateCreditLimit);

type Mail = {msisdn: string; request: DocumentEmailRequest};

export const mailDocument = change({
  lock: 'document by mail',
  about: ({request}: Mail) => `${request.billMonth} ${request.documentType} to ${request.email}`,
  send: ({msisdn, request}) => sendEmailToUser(msisdn, request),
  words: {
    done: reply => ({title: textOf(reply?.message) || 'Your document has been sent.'}),
    refused: () => ({title: 'Something went wrong.'}),
    unconfirmed: ({request}) => ({
      title: "We couldn't confirm that your document has been sent.",
      description: `Look in the inbox of ${request.email} before you try again.`,
    }),
  },
});

type Flip = {isOn: boolean; segment: CustomerProfileType};

const sendFlip = (name: SwitchSection['name'], msisdn: string, request: OutOfBundleRequest, {segment}: Flip) =>
  name === 'outofBundle'
    ? manageOOBStatus(msisdn, request, segment)
    : // The service flips the alert, whatever it was.
      manageAlertStatus(msisdn, {serviceOptionId: request.serviceOptionId});

/** Each switch of each number has a lock of its own. */
export function flipOption(section: SwitchSection, msisdn: string, option: OutOfBundleOption) {
  const serviceOptionId = textOf(option.serviceOptionId);
  const bundleType = textOf(option.bundleType);
  const name = `${bundleType} ${section.spokenAs}`;
  return change({
    lock: `${section.name} ${msisdn} ${serviceOptionId}`,
    about: () => `${name} for ${formatPhoneNumberWithSpacing(msisdn)}`,
    isSwitch: true,
    send: (flip: Flip) => sendFlip(section.name, msisdn, {serviceOptionId, bundleType, action: flip.isOn}, flip),
    alters: () => [optionsKey(section, msisdn)],
    words: {
      done: (_answer, {isOn}) => ({
        title: isOn ? section.switchedOn(bundleType.toLowerCase()) : 'Your setting has been switched off.',
      }),
      refused: () => ({title: 'Your setting could not be changed.'}),
      unconfirmed: () => ({
        title: "We couldn't confirm your change.",
        description: `Look at the switch for ${name} before you try again.`,
      }),
    },
  });
}
