// The service keeps one text for the ways to reach a subscriber. Two parts mean both ways; with "details" between
// them, the first is the preferred one.
import type {DisabilityStatus} from '@/core/api/records/user';
import {textOf} from '@/core/format/values';

export type ContactChoice = 'SMS' | 'eMail' | 'Both';

export type DisabilityDetails = {email: string; cellphone: string; contactMethod: string[]; preferredContact: string[]};

export function contactMethodOf(choice: ContactChoice, email: string, msisdn: string) {
  const parts = {Both: [email, msisdn], SMS: [msisdn, 'details', email], eMail: [email, 'details', msisdn]};
  return parts[choice].join('|');
}

const isAddress = (part: string) => part.includes('@');
const isNumber = (part: string) => /^\d+$/.test(part);

function preferredOf(parts: string[]) {
  const [first = ''] = parts;
  if (parts.length > 2 && isAddress(first)) return ['eMail'];
  return parts.length > 2 && isNumber(first) ? ['SMS'] : ['SMS', 'eMail'];
}

export function detailsOf({contactMethod}: DisabilityStatus): DisabilityDetails {
  if (!Array.isArray(contactMethod)) return {email: '', cellphone: '', contactMethod: [], preferredContact: []};
  const parts = contactMethod.map(textOf);
  return {
    email: parts.findLast(isAddress) ?? '',
    cellphone: parts.findLast(isNumber) ?? '',
    contactMethod: parts,
    preferredContact: preferredOf(parts),
  };
}
