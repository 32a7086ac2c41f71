/*
 * Holds the questions of the home internet lead and turns their answers into the record to be
 * sent. Each question brings its own check and reads a first answer from the plan details, in the
 * form a user would see. leadOf works the other way: it picks the ID that counts and puts the
 * numbers into the form the record needs. The same step names serve as keys for questions and
 * answers.
 */
import type {HomeInternetLead, PlanDetails} from '@/core/api/records/plans';
import type {Words} from '@/core/changes/change';
import {looksLikeEmail, validateSouthAfricanId} from '@/core/format/identity';
import {formatSANWithPrefixZero, formatSouthAfricanPhoneNumber, parseRecipient} from '@/core/format/phone';
import {textOf, withoutBlanks} from '@/core/format/values';
import {applyMask} from '@/design-system/inputModel';
import {nameRule, type Question} from '../questions';

export type LeadStep =
  'customerName' | 'customerSurname' | 'idNumber' | 'PassportNumber' | 'customerContactNumber' | 'customerEmailAddress';

/**
 * A missing step has not been answered yet, and the form then falls back on the known value. An
 * empty string is an answer and blocks that fallback.
 */
export type HomeInternetLeadAnswers = Partial<Record<LeadStep, string>>;

export type IdType = 'RSAID' | 'PASSPORT';

/** `known` is what the number's record already tells. */
export const leadQuestions: Record<LeadStep, Question & {known: (details: PlanDetails) => string | undefined}> = {
  customerName: {
    ...nameRule,
    title: "What's your name?",
    maxLength: 20,
    error: 'Enter your first name',
    known: ({contactDetails}) => contactDetails?.firstName,
  },
  customerSurname: {
    ...nameRule,
    title: "What's your surname?",
    maxLength: 20,
    error: 'Enter a valid surname',
    known: ({contactDetails}) => contactDetails?.lastName,
  },
  idNumber: {
    title: "What's your South African ID number?",
    inputType: 'idNumber',
    maxLength: 15,
    // A South African ID number has 13 digits, so a maximum of 15 leaves two places for blanks.
    // leadOf takes them out again.
    passes: answer => !validateSouthAfricanId(answer).isError,
    error: 'Enter a valid South African ID number',
    // The record has one field for both kinds of ID, so its number is offered here only when it is
    // marked RSAID. It gets the mask of the input, to look as if it had been typed.
    known: ({kyc}) => (kyc?.idType === 'RSAID' ? applyMask('idNumber', textOf(kyc.idNumber)) : ''),
  },
  PassportNumber: {
    title: "What's your passport number?",
    inputType: 'passport',
    maxLength: 10,
    // There is no pattern to match: passes accepts every text, which leaves the maximum length as
    // the limit set here.
    passes: () => true,
    error: 'Enter a valid passport number',
    // The counterpart of the ID number: any type other than RSAID, a missing one included, counts
    // as a passport.
    known: ({kyc}) => (kyc?.idType === 'RSAID' ? '' : kyc?.idNumber),
  },
  customerContactNumber: {
    title: "What's your contact number?",
    inputType: 'cellphone',
    maxLength: 12,
    // The check relies on parseRecipient giving undefined for a number it can't read.
    passes: answer => parseRecipient(answer) !== undefined,
    error: 'Enter a valid contact number',
    known: ({contactDetails}) => formatSANWithPrefixZero(contactDetails?.cellularPhone),
  },
  customerEmailAddress: {
    title: "What's your eMail address?",
    inputType: 'email',
    maxLength: 40,
    passes: looksLikeEmail,
    error: 'Enter a valid eMail address',
    known: ({contactDetails}) => contactDetails?.emailAddress,
  },
};

/**
 * Both ID answers can be present when the user went back and changed branch, so idType alone
 * decides which is sent. An ID typed as '123456 7890 123' goes out as '1234567890123', while a
 * passport number keeps its blanks.
 */
export const leadOf = (answers: HomeInternetLeadAnswers, idType: IdType, transactionId: string): HomeInternetLead => ({
  additionalParams: {},
  contractType: 'Upgrade',
  customerName: textOf(answers.customerName),
  customerSurname: textOf(answers.customerSurname),
  customerEmailAddress: textOf(answers.customerEmailAddress),
  customerContactNumber: formatSouthAfricanPhoneNumber(answers.customerContactNumber),
  idNumber: idType === 'RSAID' ? withoutBlanks(textOf(answers.idNumber)) : textOf(answers.PassportNumber),
  deliveryAddress: '',
  idType,
  leadType: 'Home_Internet_Migration_Fallout',
  permissionToVet: 'No',
  siteId: 'NVOrvaneApp',
  sourceSystem: 'CBU_Orvane Online',
  transactionId,
});

export const THANKS: Words = {
  title: 'Thank you.',
  description: 'An agent will be in touch to assist you with your application.',
  icon: 'VoucherSuccess',
  sheetStyles: {height: 70, bottomButtonTextMarginBottom: 46, iconCustomLeftMargin: 0},
};
