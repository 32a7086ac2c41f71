export {LimitWheels, type Wheel} from './components/LimitWheels';
export {carriedOut, useDatashareApi} from './older/useDatashareApi';
export {beneficiaryLimit, formatDecimalNumberDataShare, getFirstDayNextMonth} from './records/format';
export {beneficiaryListOf, findBeneficiary, subscriberDetailsOf, type DataShareBeneficiary} from './records/records';
