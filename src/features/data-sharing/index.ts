export {LimitWheels, type Wheel} from './components/LimitWheels';
export {carriedOut, useDatashareApi} from './older/useDatashareApi';
export {
  beneficiaryLimit,
  formatDecimalNumberDataShare,
  getFirstDayNextMonth,
  parseSubscriberBalance,
} from './records/format';
export {
  beneficiaryListOf,
  BUSINESS_ERROR_CODES,
  DEFAULT_BENEFICIARY,
  findBeneficiary,
  subscriberDetailsOf,
  type DataShareBeneficiary,
} from './records/records';
