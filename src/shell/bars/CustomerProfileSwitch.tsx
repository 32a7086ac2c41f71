import {startAppletsAfresh} from '@/core/applets/useAppletsReset';
import {forget} from '@/core/changes/renewal';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {pause} from '@/core/helpers/pause';
import {keys} from '@/core/query/keys';
import {authNativeValidateSession} from '@/core/session/session';
import type {LinkedNumber} from '@/core/session/userData';
import {showLoading} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {useCustomerProfileType, type CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';

const SWITCH_DELAY = 1000;

const titleOf = (customerType: CustomerProfileType) => (customerType === 'EBU' ? 'Business' : 'Personal');

async function switchTo({user_type, msisdn}: LinkedNumber) {
  const release = showLoading();
  try {
    useCustomerProfileType.getState().setCustomerProfileType(user_type);
    await startAppletsAfresh(SWITCH_DELAY);
    await pause(SWITCH_DELAY);
    // What was loaded when this profile was last in use may be minutes old. It is read as the screens take it up again.
    void forget([keys.dashboard(msisdn), keys.upcomingBill(msisdn)]);
    await authNativeValidateSession(user_type);
  } finally {
    release();
  }
}

/** Moves the whole app between the personal and the business profile. Draws nothing for a user with only one. */
export function CustomerProfileSwitch() {
  const customers = useAppStore(state => state.appStoreZust.userData?.linkedCustomers);
  const current = useCustomerProfileType(state => state.customerProfileType);
  if (!customers || customers.length < 2) return null;

  function handleChoice({selectedItemIndex}: {selectedItemIndex: number}) {
    const chosen = customers?.[selectedItemIndex];
    if (chosen) void switchTo(chosen);
  }

  return (
    <ZolvaDropdown
      key={current}
      variant="button"
      align="right"
      fullWidth={false}
      btnCompact
      icon="Refresh"
      title="Switch between your profiles."
      text={titleOf(current)}
      items={customers.map(({user_type, msisdn}) => ({
        title: titleOf(user_type),
        body: `Default number | ${formatPhoneNumberWithSpacing(msisdn)}`,
      }))}
      selectedIndex={customers.findIndex(customer => customer.user_type === current)}
      itemsStyle="card"
      itemsDivider
      lastItemsDivider
      onPress={handleChoice}
    />
  );
}
