import {
  getManagementAPIToken,
  getUserByEmailOrCell,
  linkAccount,
  managementAPIToken,
  resendActivation,
} from './lookups';
import {refreshToken} from './refresh';

/** What screens ask of the identity provider beside the login itself. */
export const authContextApiService = {
  refreshToken,
  getManagementAPIToken,
  managementAPIToken,
  linkAccount,
  getUserByEmailOrCell,
  resendActivation,
};
