import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';

export type IdTokenClaims = {
  sub?: string;
  email?: string;
  emailVerified?: boolean;
  picture?: string;
  phoneNumber?: string;
  phone_number?: string;
  phoneNumberVerified?: boolean;
  is_mfa_enrolled?: boolean;
  username_linked?: boolean;
  default_number?: string;
  default_number_status?: string;
  ebu_default_number?: string;
  ebu_default_number_status?: string;
};

export type LinkedNumber = {msisdn: string; user_type: CustomerProfileType; defaultNumberStatus?: string};

/** The signed-in user, as the identity token describes them. */
export type UserData = Pick<
  IdTokenClaims,
  | 'sub'
  | 'email'
  | 'emailVerified'
  | 'picture'
  | 'phoneNumber'
  | 'phone_number'
  | 'phoneNumberVerified'
  | 'is_mfa_enrolled'
  | 'username_linked'
> & {
  defaultNumber: string;
  defaultNumberStatus?: string;
  ebuDefaultNumber: string;
  ebuDefaultNumberStatus?: string;
  linkedCustomers: LinkedNumber[];
  /** The default number of the customer profile in use. */
  defaultLinkedNumber?: LinkedNumber;
  // Added by profile edits, until the next sign-in.
  avatar?: string;
  displayName?: string;
  profileCompletion?: number;
};

/** What stays on the phone after sign-out, to greet the returning user. */
export type StoredUserSummary = {
  id?: string;
  userId?: string;
  /** The username to sign in with. */
  authId: string;
  defaultLinkedNumber?: LinkedNumber;
  // Added by the home screen from the user's profile.
  avatar?: string;
  displayName?: string;
  firstLogin?: string;
  lastLogin?: string;
  profileCompletion?: number;
};

/** The profile to work in: the `wanted` one if it has a number, else the personal one if that has. */
export function profileTypeOf(claims: IdTokenClaims, wanted?: CustomerProfileType): CustomerProfileType {
  if (wanted === 'EBU' && claims.ebu_default_number) return 'EBU';
  return claims.default_number ? 'CBU' : 'EBU';
}

export const isNumberDisabled = (number?: LinkedNumber) => number?.defaultNumberStatus?.toLowerCase() === 'disabled';

/** The identity subject as the gateway wants it: without the provider's prefix. */
export const authIdOf = (sub = '') => sub.replace('auth0|', '');

export function userDataOf(claims: IdTokenClaims, profile: CustomerProfileType): UserData {
  const phoneNumber = claims.phoneNumber || claims.phone_number;
  const personal: LinkedNumber = {
    msisdn: formatSouthAfricanPhoneNumber(claims.default_number),
    user_type: 'CBU',
    defaultNumberStatus: claims.default_number_status,
  };
  const business: LinkedNumber = {
    msisdn: formatSouthAfricanPhoneNumber(claims.ebu_default_number),
    user_type: 'EBU',
    defaultNumberStatus: claims.ebu_default_number_status,
  };
  const linkedCustomers = [personal, business].filter(number => number.msisdn);

  return {
    email: claims.email,
    emailVerified: claims.emailVerified,
    picture: claims.picture,
    phoneNumber,
    phoneNumberVerified: claims.phoneNumberVerified,
    is_mfa_enrolled: claims.is_mfa_enrolled,
    username_linked: claims.username_linked,
    phone_number: phoneNumber,
    defaultNumber: personal.msisdn,
    ebuDefaultNumber: business.msisdn,
    ebuDefaultNumberStatus: business.defaultNumberStatus,
    defaultNumberStatus: personal.defaultNumberStatus,
    sub: claims.sub,
    linkedCustomers,
    defaultLinkedNumber: linkedCustomers.find(number => number.user_type === profile),
  };
}
