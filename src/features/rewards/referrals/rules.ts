/*
 * Turns the referrals of an answer into rows ready to be drawn, and tells from such rows whether
 * the limit of pending referrals is reached. Both kinds of referral use the same rows.
 */
import {formatDay} from '@/core/format/dates';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {lookUp} from '@/design-tokens/lookUp';
import type {Referral} from './api';

const GREEN = ['#5BC708', '#40A04B'];
/**
 * Stands in for a status that has no colour of its own.
 */
const BROWN = ['#402e25ff', '#806359ff'];
const statusColors = {
  PENDING: ['#138FBC', '#138FBC'],
  REWARDED: GREEN,
  SUCCESSFUL: GREEN,
  EXPIRED: ['#F05000', '#E96131'],
};

export type ReferralRow = ReturnType<typeof formatReferralList>[number];

/**
 * Capitals serve only to find the colour: "pending" gets that of PENDING, while the row keeps the
 * word as it came.
 */
export const formatReferralList = (list?: Referral[]) =>
  recordsOf(list).map(({referredMsisdn, transactionDate, status}) => ({
    referredMsisdn: formatSouthAfricanPhoneNumber(referredMsisdn),
    transactionDate: formatDay(transactionDate, 'MMMM'),
    status: textOf(status),
    statusColor: lookUp(statusColors, textOf(status).toUpperCase()) ?? BROWN,
  }));

const PENDING_LIMIT = 5;

/**
 * Five such rows reach the limit, and so do more.
 */
export const isAtLimit = (rows: ReferralRow[]) =>
  rows.filter(({status}) => status === 'PENDING').length >= PENDING_LIMIT;
