import {subscriber} from './profile';
import {
  changeUsername,
  createUser,
  deleteUserProfile,
  disableBiometric,
  getRegistrationStatus,
  getResendEmail,
  getUser,
  getUserQuery,
  getUserRegistration,
  LinkingMsisdn,
  updateUser,
  updateUserAppNotificationPreference,
  uploadProfileImage,
  userLinkedNumbers,
} from './user';

const endpoints = {
  getUserQuery,
  createUser,
  updateUser,
  disableBiometric,
  uploadProfileImage,
  LinkingMsisdn,
  subscriber,
  userLinkedNumbers,
  getUser,
  getRegistrationStatus,
  getResendEmail,
  getUserRegistration,
  deleteUserProfile,
  changeUsername,
  updateUserAppNotificationPreference,
};

/** The calls about the user's profile, linked numbers and registration. */
export const useUserApi = () => endpoints;
