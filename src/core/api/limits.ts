import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {forNumber, gateway} from '@/core/gateway/clients';
import {filledRecordOf, recordOrNone} from '@/core/gateway/replies';
import {RequestError} from '@/core/gateway/request';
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

/** Only 200 and 201 say that the limit has changed. */
const limitUpdate = (operation: string) => async (msisdn: string, request: LimitRequest) => {
  const call = creditLimit.post(operation, request, forLine(msisdn));
  const reply = await call;
  if (reply.status !== 200 && reply.status !== 201) throw new RequestError('The limit was not changed', reply);
  return recordOrNone<LimitReply>(call);
};

export const updateUsageLimit = limitUpdate('manageUsageLimit');

export const updateCreditLimit = limitUpdate('manageCreditLimit');
