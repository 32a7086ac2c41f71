export {leaveDataShare} from './changes';
export {LimitWheels, type Wheel} from './components/LimitWheels';
export {groupQueriesOf} from './queries';
export {findBeneficiary, type DataShareBeneficiary} from './records';
export {beneficiaryLimit, formatDecimalNumberDataShare, getFirstDayNextMonth} from './rules/format';
