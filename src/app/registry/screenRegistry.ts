import type {ComponentType} from 'react';

/** Each screen declares the properties of its own route, which is why no common type fits them. */
export type ScreenLoader = () => Promise<ComponentType<never>>;

// The web export moves whatever two fetched files share into the start bundle. So screens that share a feature's code
// are fetched as one group, and a feature that imports another joins that one's group. `npm test` checks it.
const home = async () => (await import('./homeScreens')).screens;
const login = async () => (await import('./loginScreens')).screens;

/** A loader for each screen, so that its code is fetched and run only when it is first opened. */
export const ScreenRegistry: Readonly<Record<string, ScreenLoader>> = {
  AppThemeScreen: async () => (await import('@/shell/AppThemeScreen')).AppThemeScreen,
  NotFoundScreen: async () => (await import('@/shell/NotFoundScreen')).NotFoundScreen,
  WebviewScreen: async () => (await import('@/shell/webView/WebviewScreen')).WebviewScreen,
  HomeScreen: async () => (await home()).HomeScreen(),
  LandingHomeScreen: async () => (await home()).LandingHomeScreen(),
  LinkedNumbersScreen: async () => (await home()).LinkedNumbersScreen(),
  LandingAccountScreen: async () => (await home()).LandingAccountScreen(),
  LandingDiscoverScreen: async () => (await home()).LandingDiscoverScreen(),
  LandingMoreScreen: async () => (await home()).LandingMoreScreen(),
  ChangePinScreen: async () => (await login()).ChangePinScreen(),
  LoginRegisterScreen: async () => (await login()).LoginRegisterScreen(),
  LoginScreen: async () => (await login()).LoginScreen(),
  PasswordAndSecurityScreen: async () => (await login()).PasswordAndSecurityScreen(),
  RegistrationFormScreen: async () => (await login()).RegistrationFormScreen(),
  RegistrationScreen: async () => (await login()).RegistrationScreen(),
};
