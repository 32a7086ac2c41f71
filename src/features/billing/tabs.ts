import type {ComponentType} from 'react';
import type {NumberChoice} from './account';
import {BillSoFarDetails} from './bills/BillSoFarDetails';
import {OutstandingBill} from './bills/OutstandingBill';
import {reloadOverdueBill} from './bills/queries';
import {BillDetails, BillDetailsFooter} from './details/BillDetails';
import {Invoices, Statements} from './documents/AccountDocuments';
import {ItemisedBilling} from './itemised/ItemisedBilling';
import {CreditLimits} from './limits/CreditLimits';

type Tab = {
  bearerName: string;
  bearerIcon: string;
  Body: ComponentType<NumberChoice>;
  /** Kept at the foot of the page. */
  Footer?: ComponentType;
  /** What pulling the page down does. */
  onPull?: (msisdn: string) => void;
};

const CURRENT: Tab = {bearerName: 'Current', bearerIcon: 'BillSoFar', Body: BillSoFarDetails};
const LIMITS: Tab = {bearerName: 'Limits', bearerIcon: 'Balances', Body: CreditLimits};
const ITEMISED: Tab = {bearerName: 'Itemised \nbilling', bearerIcon: 'ItemisedBilling', Body: ItemisedBilling};

export const HOLDER_TABS: [Tab, ...Tab[]] = [
  {bearerName: 'Bill due', bearerIcon: 'PromiseToPay', Body: OutstandingBill, onPull: reloadOverdueBill},
  CURRENT,
  LIMITS,
  {bearerName: 'Billing details', bearerIcon: 'BillingDetails', Body: BillDetails, Footer: BillDetailsFooter},
  {bearerName: 'Statements', bearerIcon: 'Statement', Body: Statements},
  {bearerName: 'Invoices', bearerIcon: 'Invoice', Body: Invoices},
  ITEMISED,
];

export const OTHER_TABS: [Tab, ...Tab[]] = [CURRENT, LIMITS, ITEMISED];
