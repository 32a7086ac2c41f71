import {AccountRow} from './AccountRow';
import {NumbersCard} from './NumbersCard';
import type {AccountFilterItem} from './useBillingAccount';

type AccountSwitcherProps = {filterList: AccountFilterItem[]; msisdnList: string[]; overflowGrowth: number};

const FRAME_HEIGHT = 129;

export function AccountSwitcher({filterList, msisdnList, overflowGrowth}: AccountSwitcherProps) {
  return (
    <>
      <AccountRow accounts={filterList} sheetTitle="Filter Accounts." />
      <NumbersCard numbers={msisdnList} frameHeight={FRAME_HEIGHT + overflowGrowth} />
    </>
  );
}
