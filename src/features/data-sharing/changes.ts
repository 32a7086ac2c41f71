import {change, type Words} from '@/core/changes/change';
import {verdictIn} from '@/core/changes/verdicts';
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

const ofNumber = ({msisdn}: {msisdn: string}) => `DataShare of ${formatPhoneNumberWithSpacing(msisdn)}`;

const ofPair = ({ownerMsisdn, beneficiaryMsisdn}: Pair) =>
  `DataShare from ${formatPhoneNumberWithSpacing(ownerMsisdn)} to ${formatPhoneNumberWithSpacing(beneficiaryMsisdn)}`;

const groupsOf = (...numbers: string[]) =>
  numbers.flatMap(msisdn => [keys.dataShareDetails(msisdn), keys.dataShareGroup(msisdn)]);

/** All of them work on groups, so one runs at a time. */
const inGroup = {
  lock: 'data sharing',
  hasCodeOfRefusal: isBusinessRefusal,
  judge: (answer: unknown) => (isBusinessRefusal(answer) ? 'refused' : verdictIn(answer)),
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
  about: ofNumber,
  send: ({msisdn, isOn}: {msisdn: string; isOn: boolean; members?: string[]}) =>
    isOn ? optInDataShare(msisdn) : optOutDataShare(msisdn),
  alters: ({msisdn, members = []}) => groupsOf(msisdn, ...members),
  words: {
    ...commonWords,
    done: (_answer, input) => ({title: `${ofNumber(input)} is now ${input.isOn ? 'on' : 'off'}.`}),
  },
});

/** Adds a number to a group, or changes its limit. */
export const saveBeneficiary = change({
  ...inGroup,
  about: ofPair,
  send: ({isNew, limit, ...pair}: Pair & {limit: Limit; isNew: boolean}) =>
    isNew ? addBeneficiary(pair, limit) : updateBeneficiaryLimit(pair, limit),
  alters: ({ownerMsisdn, beneficiaryMsisdn}) => groupsOf(ownerMsisdn, beneficiaryMsisdn),
  words: {
    ...commonWords,
    done: (_answer, input) => ({
      title: input.isNew ? `${ofPair(input)} has been added.` : `The limit of ${ofPair(input)} has been changed.`,
    }),
  },
});

/** Takes a number out of a group: its owner removes it, or it stops receiving. */
export const leaveDataShare = change({
  ...inGroup,
  about: ofPair,
  send: (pair: Pair) => removeBeneficiary(pair),
  alters: ({ownerMsisdn, beneficiaryMsisdn}) => groupsOf(ownerMsisdn, beneficiaryMsisdn),
  words: {
    ...commonWords,
    done: (_answer, pair) => ({title: `${ofPair(pair)} has ended.`}),
  },
});
