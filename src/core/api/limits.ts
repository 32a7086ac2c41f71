import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {forNumber, gateway} from '@/core/gateway/clients';
import {carriedOut, filledRecordOf, recordOrNone} from '@/core/gateway/replies';
import type {CreditLimitRecord, LimitReply, LimitRequest, UsageLimitRecord} from './records/billing';

const {creditLimit} = gateway;

const forLine = (msisdn: string) => forNumber(formatSouthAfricanPhoneNumber(msisdn));

export const getCreditLimit = (account: string) =>
  filledRecordOf<CreditLimitRecord>(
    creditLimit.get('creditLimit', {headers: {'X-Account-Number': account}}),
    'creditLimit',
    'allocatedCredit',
    'unallocatedCredit',
    'beneficiaries',
  );

export const getUsageLimit = (msisdn: string) =>
  filledRecordOf<UsageLimitRecord>(
    creditLimit.get('usageLimit', forLine(msisdn)),
    'personalLimit',
    'allocatedLimit',
    'usedValue',
    'remainingValue',
  );

const limitUpdate = (operation: string) => (msisdn: string, request: LimitRequest) =>
  recordOrNone<LimitReply>(carriedOut(creditLimit.post(operation, request, forLine(msisdn))));

export const updateUsageLimit = limitUpdate('manageUsageLimit');

export const updateCreditLimit = limitUpdate('manageCreditLimit');
