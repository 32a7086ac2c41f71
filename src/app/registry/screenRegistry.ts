import type {ComponentType} from 'react';

/** Each screen declares the properties of its own route, which is why no common type fits them. */
export type ScreenLoader = () => Promise<ComponentType<never>>;

/** A loader for each screen, so that its code is fetched and run only when it is first opened. */
export const ScreenRegistry: Readonly<Record<string, ScreenLoader>> = {
  // landing
  LandingAccountScreen: async () => (await import('@/features/landing/LandingAccountScreen')).LandingAccountScreen,
  LandingDiscoverScreen: async () => (await import('@/features/landing/LandingDiscoverScreen')).LandingDiscoverScreen,
  LandingMoreScreen: async () => (await import('@/features/landing/LandingMoreScreen')).LandingMoreScreen,
  // shell
  AppThemeScreen: async () => (await import('@/shell/AppThemeScreen')).AppThemeScreen,
  NotFoundScreen: async () => (await import('@/shell/NotFoundScreen')).NotFoundScreen,
  WebviewScreen: async () => (await import('@/shell/webView/WebviewScreen')).WebviewScreen,
  // home
  HomeScreen: async () => (await import('@/features/home/HomeScreen')).HomeScreen,
  LandingHomeScreen: async () => (await import('@/features/home/LandingHomeScreen')).LandingHomeScreen,
  LinkedNumbersScreen: async () => (await import('@/features/home/numbers/LinkedNumbersScreen')).LinkedNumbersScreen,
  // login
  ChangePinScreen: async () => (await import('@/features/login/ChangePinScreen')).ChangePinScreen,
  LoginRegisterScreen: async () => (await import('@/features/login/LoginRegisterScreen')).LoginRegisterScreen,
  LoginScreen: async () => (await import('@/features/login/LoginScreen')).LoginScreen,
  PasswordAndSecurityScreen: async () =>
    (await import('@/features/login/PasswordAndSecurityScreen')).PasswordAndSecurityScreen,
  RegistrationFormScreen: async () => (await import('@/features/login/RegistrationFormScreen')).RegistrationFormScreen,
  RegistrationScreen: async () => (await import('@/features/login/RegistrationScreen')).RegistrationScreen,
};
