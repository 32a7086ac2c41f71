import type {DefaultNumberRequest, LinkedNumberSummary} from '@/core/api/records/user';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {lower} from '@/core/format/values';
import type {ListViewItem} from '@/design-system/ZolvaListView';

export const MAX_LINKED_NUMBERS = 20;

export type LinkedNumberItem = ListViewItem & {number: LinkedNumberSummary};

const isActive = ({networkStatus}: LinkedNumberSummary) => lower(networkStatus) === 'active';

/** The default number cannot be chosen again. */
const canBeChosen = (number: LinkedNumberSummary) => !number.isDefault && isActive(number);

export const itemOf = (number: LinkedNumberSummary): LinkedNumberItem => ({
  number,
  title: number.isDefault ? 'Default number' : '',
  subTitle: formatPhoneNumberWithSpacing(number.msisdn),
  itemImage: 'defaultAvatar',
  actionIcon: number.isDefault ? 'Tick' : '',
  disablePressable: !canBeChosen(number),
  // Only a number that is out of service is dimmed.
  disableFixedColor: isActive(number),
});

export const defaultRequestOf = (number: LinkedNumberSummary): DefaultNumberRequest => ({
  msisdn: number.msisdn,
  status: isActive(number) ? 'Enabled' : 'Disabled',
  isAccountHolder: Boolean(number.isAccountHolder),
});

export const formatCount = (count: number) => `${count} LINKED NUMBER${count > 1 ? 'S' : ''}.`;

const INVITATIONS = {
  first: {
    heading: 'Link your number to get started.',
    body: 'You’ll be able to view your balance details and access special features once you’ve linked and verified your number.',
  },
  replacement: {
    heading: 'Link a new number.',
    body: 'Your default number is disabled. Add a new one to view your balance and access special features.',
  },
  choice: {
    heading: 'Set a new number as your default.',
    body: 'You will then be able to view balances and access special features for that number.',
  },
};

/** What the link card says to a user without a usable default number. */
export function invitationOf(hasDisabledDefault: boolean, numbers: LinkedNumberSummary[] = []) {
  // A list in which nothing can be chosen would be a dead end: it has no button for linking.
  const canSelect = numbers.length > 1 && numbers.some(canBeChosen);
  if (!hasDisabledDefault) return {...INVITATIONS.first, canSelect};
  return {...(canSelect ? INVITATIONS.choice : INVITATIONS.replacement), canSelect};
}
