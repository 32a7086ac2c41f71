export {LimitWheels, type Wheel} from './components/LimitWheels';
export {carriedOut, useDatashareApi} from './older/useDatashareApi';
export {beneficiaryLimit, formatDecimalNumberDataShare, getFirstDayNextMonth} from './records/format';
export {groupQueriesOf} from './records/queries';
export {findBeneficiary, type DataShareBeneficiary} from './records/records';
