import {ChangePinScreen} from '@/features/login/ChangePinScreen';
import {LoginRegisterScreen} from '@/features/login/LoginRegisterScreen';
import {LoginScreen} from '@/features/login/LoginScreen';
import {PasswordAndSecurityScreen} from '@/features/login/PasswordAndSecurityScreen';
import {RegistrationFormScreen} from '@/features/login/RegistrationFormScreen';
import {RegistrationScreen} from '@/features/login/RegistrationScreen';
import {TermsAndConditionsScreen} from '@/features/settings/information/TermsAndConditionsScreen';

export const screens = {
  ChangePinScreen: () => ChangePinScreen,
  LoginRegisterScreen: () => LoginRegisterScreen,
  LoginScreen: () => LoginScreen,
  PasswordAndSecurityScreen: () => PasswordAndSecurityScreen,
  RegistrationFormScreen: () => RegistrationFormScreen,
  RegistrationScreen: () => RegistrationScreen,
  // It shows the terms that a registration accepts. In another file than theirs, they would load at each start.
  TermsAndConditionsScreen: () => TermsAndConditionsScreen,
};
