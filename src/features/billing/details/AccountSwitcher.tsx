import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useState} from 'react';
import {Ends} from '../components/layout';
import {NumbersCard} from './NumbersCard';
import type {AccountFilterItem} from './useBillingAccount';

type AccountSwitcherProps = {filterList: AccountFilterItem[]; msisdnList: string[]; overflowGrowth: number};

const FRAME_HEIGHT = 129;

export function AccountSwitcher({filterList, msisdnList, overflowGrowth}: AccountSwitcherProps) {
  return (
    <>
      <Ends
        left={<ZolvaText customSize={16}>Account</ZolvaText>}
        right={<AccountChoice key={filterList.map(({title}) => title).join()} accounts={filterList} />}
      />
      <NumbersCard numbers={msisdnList} frameHeight={FRAME_HEIGHT + overflowGrowth} />
    </>
  );
}

/** The service does not say which documents belong to which account, so the choice changes nothing but itself. */
function AccountChoice({accounts}: {accounts: AccountFilterItem[]}) {
  const [chosen, setChosen] = useState(0);

  return (
    <ZolvaDropdown
      variant="button"
      btnCompact
      fullWidth={false}
      align="right"
      icon="Refresh"
      title="Filter Accounts."
      closeButtonText="Close"
      text={accounts[chosen]?.title}
      disabled={accounts.length === 0}
      items={accounts.map(({title}) => ({title, itemStyle: 'radio' as const}))}
      selectedIndex={chosen}
      onPress={({selectedItemIndex}) => setChosen(selectedItemIndex)}
    />
  );
}
