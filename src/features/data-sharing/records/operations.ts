import {settings} from '@/core/settings';

export type Operation = {
  endpoint: string;
  /** Names the call in telemetry. */
  activity: string;
  /** What the call does, to follow "Failed to". */
  words: string;
};

export type RequestFields = Record<string, unknown>;

/** How a client sends. Both resolve to the answer's body. */
type Transport = {
  get: (operation: Operation, msisdn: string) => Promise<unknown>;
  post: (operation: Operation, fields: RequestFields) => Promise<unknown>;
};

export const createRequestBody = (fields: RequestFields) => ({
  transactionId: String(Date.now()),
  sourceIdentifier: settings.DATASHARE_SOURCE_IDENTIFIER || undefined,
  ...fields,
});

const operation = (endpoint: string, activity: string, words: string): Operation => ({endpoint, activity, words});

/** The seven requests of the data-share service, sent in a client's own way. */
export function dataShareOperations({get, post}: Transport) {
  const saveBeneficiary =
    (action: 'Add' | 'Update', activity: string, words: string) =>
    (ownerMsisdn: string, beneficiaryMsisdn: string, limitValue: string, limitValueUom: string) =>
      post(operation('v2/beneficiary', activity, words), {
        ownerMsisdn,
        action,
        beneficiaryMsisdn,
        beneficiaryLimitValues: [{limitValue, limitValueUom}],
      });

  return {
    getSubscriberDetails: (msisdn: string) =>
      get(operation('v1/subscriber-details', 'dataShareSubscriberDetails', 'fetch subscriber details'), msisdn),
    getBeneficiaryList: (msisdn: string) =>
      get(operation('v3/beneficiary-list', 'dataShareBeneficiaryList', 'fetch beneficiary list'), msisdn),
    optInDataShare: (msisdn: string) => post(operation('v1/opt-in', 'dataShareOptIn', 'opt-in to DataShare'), {msisdn}),
    optOutDataShare: (msisdn: string) =>
      post(operation('v1/opt-out', 'dataShareOptOut', 'opt-out of DataShare'), {msisdn}),
    addBeneficiary: saveBeneficiary('Add', 'dataShareAddBeneficiary', 'add beneficiary'),
    updateBeneficiaryLimit: saveBeneficiary('Update', 'dataShareUpdateBeneficiaryLimit', 'update beneficiary limit'),
    removeBeneficiary: (owner: string | number, beneficiary: string | number) =>
      post(operation('v1/delink-beneficiary', 'dataShareRemoveBeneficiary', 'remove beneficiary'), {
        ownerMsisdn: String(owner),
        beneficiaryMsisdn: String(beneficiary),
      }),
  };
}

export type DataShareApi = ReturnType<typeof dataShareOperations>;
