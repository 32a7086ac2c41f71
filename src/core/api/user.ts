import {gateway} from '@/core/gateway/clients';
import {answerOf, bodyOf, filledListOf, filledRecordOf, recordOrNone} from '@/core/gateway/replies';
import {keys} from '@/core/query/keys';
import type {CustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {device} from '@/platform/device';
import type {
  ProfileDeletionAnswer,
  LinkedNumberSummary,
  LinkAccountResult,
  RegistrationStatus,
  UserChanges,
  UserProfile,
} from './records/user';

const {profile, personalisation} = gateway;

const BEFORE_SIGN_IN = {authorizationRequired: false};

export function createUser() {
  const {appVersion, buildNumber} = device.readFacts();
  return bodyOf(profile.post('users', {appBuildVersion: appVersion, appBuildVersionCode: buildNumber}));
}

export const getUserQuery = () => bodyOf(profile.put('checkin'));

export const getUser = () => filledRecordOf<UserProfile>(personalisation.get('fetchUser'));

export const updateUser = (changes: UserChanges) =>
  recordOrNone<UserProfile>(personalisation.put('updateUser', changes));

export const uploadProfileImage = (form: FormData) =>
  recordOrNone<UserProfile>(personalisation.put('upload', form, {headers: {'Content-Type': 'multipart/form-data'}}));

/** `frequency` is the pause before the next reminder to update the app. */
export const updateUserAppNotificationPreference = (frequency: number) =>
  bodyOf(personalisation.put('userAppUpdateNotification', {frequency}));

export const disableBiometric = () => bodyOf(profile.delete('disableBiometrics'));

/** About the user, who need not have a number. */
export const deleteUserProfile = (msisdn: string) =>
  answerOf<ProfileDeletionAnswer>(profile.delete('deleteUser', {headers: {'X-Customer-Id': msisdn}}));

export const changeUsername = (idToken: string) =>
  recordOrNone<{redirect_link?: string}>(profile.get('changeUsername', {headers: {'X-Id-Token': idToken}}));

export const LinkingMsisdn = (idToken: string, linkOther: 'true' | 'false') =>
  answerOf<LinkAccountResult>(
    profile.put('linkAccount', {}, {headers: {'X-Id-Token': `Bearer ${idToken}`, 'X-Link-Other-Number': linkOther}}),
  );

export const userLinkedNumbers = (segment: CustomerProfileType, summarize: 'true' | 'false') =>
  filledListOf<LinkedNumberSummary>(
    profile.get(`userLinkedNumbers?summarize_assets=${summarize}`, {headers: {'X-Customer-Segment': segment}}),
    'msisdn',
  );

/** The query for all that is known of the numbers linked with a default number. */
export const linkedNumbersQuery = (msisdn: string, segment: CustomerProfileType) => ({
  queryKey: keys.linkedNumbers(msisdn),
  queryFn: () => userLinkedNumbers(segment, 'false'),
});

/** `username` is an e-mail address or a number in its "27" form. */
export const getRegistrationStatus = (username: string) =>
  filledRecordOf<RegistrationStatus>(
    profile.get('registrationStatus', {headers: {'X-Customer-Id': username}, ...BEFORE_SIGN_IN}),
    'metaData',
  );

export const getResendEmail = (username: string) =>
  recordOrNone<RegistrationStatus & {message?: string}>(profile.post('resendEmail', {username}, BEFORE_SIGN_IN));

export const getUserRegistration = (username: string, password: string) =>
  bodyOf(profile.post('userRegistration', {username, password}, BEFORE_SIGN_IN));
