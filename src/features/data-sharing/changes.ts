import {change, type Words} from '@/core/changes/change';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {keys} from '@/core/query/keys';
import {
  addBeneficiary,
  optInDataShare,
  optOutDataShare,
  removeBeneficiary,
  updateBeneficiaryLimit,
  type Limit,
  type Pair,
} from './api';
import {isBusinessRefusal} from './records';
import {explainRefusal} from './refusals';

const nameOf = (msisdn: string) => formatPhoneNumberWithSpacing(msisdn) ?? '';

const groupsOf = (...numbers: string[]) =>
  numbers.flatMap(msisdn => [keys.dataShareDetails(msisdn), keys.dataShareGroup(msisdn)]);

/** All of them work on groups, so one runs at a time. */
const inGroup = {
  lock: 'data sharing',
  judge: (answer: unknown) => (isBusinessRefusal(answer) ? ('refused' as const) : ('done' as const)),
};

const commonWords = {
  refused(error: unknown): Words {
    const {title, description} = explainRefusal(error);
    return {title, description};
  },
  unconfirmed: (): Words => ({
    title: "We couldn't confirm your change.",
    description: 'Check your DataShare before you try again.',
  }),
};

/** Lets a number share its data, or ends that for its whole group. */
export const switchDataShare = change({
  ...inGroup,
  isSwitch: true,
  about: ({msisdn}) => nameOf(msisdn),
  send: ({msisdn, isOn}: {msisdn: string; isOn: boolean; members?: string[]}) =>
    isOn ? optInDataShare(msisdn) : optOutDataShare(msisdn),
  alters: ({msisdn, members = []}) => groupsOf(msisdn, ...members),
  words: {
    ...commonWords,
    done: (_answer, {msisdn, isOn}) => ({
      title: isOn ? `${nameOf(msisdn)} can now share its data.` : `${nameOf(msisdn)} no longer shares its data.`,
    }),
  },
});

/** Adds a number to a group, or changes its limit. */
export const saveBeneficiary = change({
  ...inGroup,
  about: ({beneficiaryMsisdn}) => nameOf(beneficiaryMsisdn),
  send: ({isNew, limit, ...pair}: Pair & {limit: Limit; isNew: boolean}) =>
    isNew ? addBeneficiary(pair, limit) : updateBeneficiaryLimit(pair, limit),
  alters: ({ownerMsisdn, beneficiaryMsisdn}) => groupsOf(ownerMsisdn, beneficiaryMsisdn),
  words: {
    ...commonWords,
    done: (_answer, {beneficiaryMsisdn, isNew}) => ({
      title: isNew
        ? `You now share data with ${nameOf(beneficiaryMsisdn)}.`
        : `The data limit of ${nameOf(beneficiaryMsisdn)} has been changed.`,
    }),
  },
});

/** Takes a number out of a group: its owner removes it, or it stops receiving. */
export const leaveDataShare = change({
  ...inGroup,
  about: ({beneficiaryMsisdn}) => nameOf(beneficiaryMsisdn),
  send: (pair: Pair) => removeBeneficiary(pair),
  alters: ({ownerMsisdn, beneficiaryMsisdn}) => groupsOf(ownerMsisdn, beneficiaryMsisdn),
  words: {
    ...commonWords,
    done: (_answer, {ownerMsisdn, beneficiaryMsisdn}) => ({
      title: `${nameOf(ownerMsisdn)} no longer shares data with ${nameOf(beneficiaryMsisdn)}.`,
    }),
  },
});
