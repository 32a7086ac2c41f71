/*
 * Mounts the visible home screen and the host of its duties side by side.
 */
import {AppHomeScreen} from './duties/AppHomeScreen';
import {LandingHomeScreen} from './LandingHomeScreen';

export function HomeScreen() {
  return (
    <>
      <LandingHomeScreen />
      <AppHomeScreen />
    </>
  );
}
