import type {LinkedNumberSummary} from '@/core/api/records/user';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';

/** The number that all tabs of the billing page show, and the way to choose another. */
export type NumberChoice = {msisdn: string; select: (msisdn: string) => void};

export const useDefaultRecord = () => useDataContext().linkedNumbersData.data?.find(({isDefault}) => isDefault);

export const useSegment = () => useCustomerProfileType(state => state.customerProfileType);

export const useIsBusiness = () => useSegment().toUpperCase() === 'EBU';

/** The account under which a number's documents are filed; "" when it has none. */
export const documentAccountOf = (record: LinkedNumberSummary | undefined, isBusiness: boolean) =>
  textOf(isBusiness ? record?.account : record?.billingAccount);
