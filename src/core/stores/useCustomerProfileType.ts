import {create} from 'zustand';

/** Consumer or enterprise. */
export type CustomerProfileType = 'CBU' | 'EBU';

type CustomerProfileStore = {
  customerProfileType: CustomerProfileType;
  setCustomerProfileType: (customerProfileType: CustomerProfileType) => void;
};

/** The customer segment that the session works in. */
export const useCustomerProfileType = create<CustomerProfileStore>(set => ({
  customerProfileType: 'CBU',
  setCustomerProfileType: customerProfileType => set({customerProfileType}),
}));
