import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {redeemGift} from '@/core/api/products';
import {deRegisterHelvoBucks, registerHelvoBucks} from '@/core/api/profile';
import type {GiftRedeemResult, LoyaltyRegistration} from '@/core/api/records/rewards';
import {purchaseLoyaltyOffers} from '@/core/api/subscription';
import {change, UNCONFIRMED_PURCHASE} from '@/core/changes/change';
import {SPENDING} from '@/core/changes/locks';
import {checkOffer, leavesOpen, reasonsOf, verdictIn} from '@/core/changes/verdicts';
import {formatPhoneNumberWithSpacing, parseRecipient} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {isRefusal, refusalOf, replyOfFailure} from '@/core/gateway/replies';
import {keys} from '@/core/query/keys';
import type {ShownGift} from './gifts/gift';
import {
  appReferralsKey,
  doInstantAppReferral,
  doInstantReferral,
  tribeoReferralsKey,
  type AppReferralResult,
  type ReferralResult,
} from './referrals/api';
import type {Offer} from './store/offers';

/** An answer without the service's word for success. Where it says no "no" either, it is open what became of the change. */
const judgeOther = (answer: object, isNo = false) =>
  isNo || verdictIn(answer) === 'refused' ? 'refused' : 'unconfirmed';

/** For services that say "Success". Any other word is a no, but for one such as "Pending". */
const judgeWord = (answer: object, word?: string) =>
  word === 'Success' ? 'done' : judgeOther(answer, textOf(word) !== '' && !leavesOpen(textOf(word)));

/** Whether a service answered as usual, only not with "Success". */
export function isDeclined(error: unknown) {
  const reply = replyOfFailure(error);
  return reply?.status === 200 && !isRefusal(reply.data);
}

export type Claim = {msisdn: string; gift: ShownGift};

/** It spends, since a gift may have a price. */
export const claimGift = change({
  lock: SPENDING,
  about: ({gift}: Claim) => gift.name || gift.description,
  send({msisdn, gift}) {
    checkOffer(gift.redeemId !== '', gift.price);
    return redeemGift(msisdn, {msisdn, redeemId: gift.redeemId});
  },
  judge: answer => judgeWord(answer, answer.status),
  alters: ({msisdn}) => [keys.gifts(msisdn), keys.summerCampaign(msisdn)],
  words: {
    done: answer => ({
      title: textOf(answer?.message) || 'Your gift has been claimed.',
      description: textOf(answer?.description),
      icon: 'VoucherSuccess',
    }),
    refused(error) {
      const {message, description} = isDeclined(error) ? {} : refusalOf<GiftRedeemResult>(error);
      return {
        title: textOf(message) || "You can't claim this gift at this time.",
        description: textOf(description) || 'Please try again later',
      };
    },
    unconfirmed: ({gift}) =>
      gift.isFree
        ? {title: "We couldn't confirm your gift.", description: 'Check your gifts before you try again.'}
        : UNCONFIRMED_PURCHASE,
  },
});

export const GLITCH = 'There was a technical glitch.';

export type Order = {msisdn: string; offer: Offer; bearerName: string};

export const buyWithPoints = change({
  lock: SPENDING,
  about: ({offer, msisdn}: Order) => `${offer.displayName} for ${formatPhoneNumberWithSpacing(msisdn)}`,
  send({msisdn, offer}) {
    checkOffer(offer.productId !== '', offer.displayName1);
    return purchaseLoyaltyOffers(msisdn, {productId: offer.productId, bundleType: offer.catalogueType});
  },
  judge: answer => judgeWord(answer, answer.title),
  words: {
    done: () => ({title: 'You’ve spent some HelvoBucks.'}),
    refused: error => ({title: GLITCH, description: reasonsOf(error)[0] ?? 'Please try again later'}),
  },
});

type Member = {msisdn: string};

const membership = {
  lock: 'HelvoBucks membership',
  about: ({msisdn}: Member) => `HelvoBucks for ${formatPhoneNumberWithSpacing(msisdn)}`,
  judge: (answer: {status?: string}) => judgeWord(answer, answer.status),
  alters: ({msisdn}: Member) => [keys.points(msisdn), keys.dashboard(msisdn)],
};

const CHECK_POINTS = 'Check your HelvoBucks before you try again.';

export const joinHelvoBucks = change({
  ...membership,
  send: ({msisdn, registration}: Member & {registration: LoyaltyRegistration}) =>
    registerHelvoBucks(msisdn, registration),
  words: {
    done: () => ({
      title: 'You’ve registered for HelvoBucks.',
      description: 'Welcome to HelvoBucks! Use your rewards to buy bundles and claim amazing discounts.',
    }),
    refused: () => ({title: 'You can’t register for HelvoBucks at this time.'}),
    unconfirmed: () => ({title: "We couldn't confirm your registration.", description: CHECK_POINTS}),
  },
});

export const leaveHelvoBucks = change({
  ...membership,
  send: ({msisdn}: Member) => deRegisterHelvoBucks(msisdn),
  words: {
    done: () => ({title: 'You have deregistered your HelvoBucks.'}),
    refused: () => ({title: 'There was a technical glitch. You could not be deregistered from HelvoBucks.'}),
    unconfirmed: () => ({title: "We couldn't confirm your deregistration.", description: CHECK_POINTS}),
  },
});

/** A number as the phone book has it. That also holds foreign ones and land lines, which are never sent. */
type Friend = {phoneNumber?: string};

const NOT_MOBILE = 'This is not a South African cellphone number.';

const aboutFriend = ({phoneNumber}: Friend) =>
  `Referral of ${formatPhoneNumberWithSpacing(parseRecipient(phoneNumber)) ?? phoneNumber}`;

const unconfirmedReferral = () => ({
  title: "We couldn't confirm your referral.",
  description: 'Check your referrals before you try again.',
});

export const referToTribeo = change({
  lock: 'Tribeo referral',
  about: aboutFriend,
  async send({msisdn, phoneNumber}: Friend & {msisdn: string}): Promise<ReferralResult> {
    const refer = parseRecipient(phoneNumber);
    return refer ? doInstantReferral({msisdn, refer}) : {status: 'error', message: NOT_MOBILE};
  },
  judge: answer => (answer.status === 'success' ? 'done' : judgeOther(answer)),
  alters: ({msisdn}) => [tribeoReferralsKey(msisdn)],
  words: {
    done: ({message, data}) => ({
      title: textOf(message) || 'Done.',
      description: textOf(data?.message),
      icon: 'MultipleUsers',
    }),
    refused: error => ({title: reasonsOf(error)[0] ?? TECHNICAL_ISSUE.title, description: ''}),
    unconfirmed: unconfirmedReferral,
  },
});

export const referToApp = change({
  lock: 'app referral',
  about: aboutFriend,
  async send({phoneNumber}: Friend): Promise<AppReferralResult> {
    const friend = parseRecipient(phoneNumber);
    return friend ? doInstantAppReferral(friend) : {status: 'No', errorReasonIfAny: NOT_MOBILE};
  },
  judge: answer => (answer.status === 'Yes' ? 'done' : judgeOther(answer, answer.status === 'No')),
  alters: () => [appReferralsKey],
  words: {
    done: ({icon, errorReasonIfAny}) => ({
      title: textOf(errorReasonIfAny) || 'Done.',
      icon: textOf(icon) || 'MultipleUsers',
    }),
    refused(error) {
      const {icon, errorReasonIfAny} = refusalOf<AppReferralResult>(error);
      return {
        title: textOf(errorReasonIfAny) || reasonsOf(error)[0] || TECHNICAL_ISSUE.title,
        description: '',
        icon: textOf(icon) || 'Fault',
      };
    },
    unconfirmed: unconfirmedReferral,
  },
});
