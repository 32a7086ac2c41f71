import {ChangePinScreen} from '@/features/login/ChangePinScreen';
import {LoginRegisterScreen} from '@/features/login/LoginRegisterScreen';
import {LoginScreen} from '@/features/login/LoginScreen';
import {PasswordAndSecurityScreen} from '@/features/login/PasswordAndSecurityScreen';
import {RegistrationFormScreen} from '@/features/login/RegistrationFormScreen';
import {RegistrationScreen} from '@/features/login/RegistrationScreen';

export const screens = {
  ChangePinScreen: () => ChangePinScreen,
  LoginRegisterScreen: () => LoginRegisterScreen,
  LoginScreen: () => LoginScreen,
  PasswordAndSecurityScreen: () => PasswordAndSecurityScreen,
  RegistrationFormScreen: () => RegistrationFormScreen,
  RegistrationScreen: () => RegistrationScreen,
};
