/*
 * Draws the page-error form of the frame, titled with the friendly name of the current route, or
 * untitled without one. `pageErrorIconInfo` makes the icon blue, not red, and the button leads to
 * `goBackOrHome`.
 */
import {useContext} from 'react';
import {goBackOrHome} from '@/core/navigation/navigationRef';
import {CurrentRouteContext} from './currentRoute';
import {ZolvaSafeAreaView} from './ZolvaSafeAreaView';

/** What a route shows until its feature is built. */
export function UnbuiltScreen() {
  const route = useContext(CurrentRouteContext);
  return (
    <ZolvaSafeAreaView
      pageTitle={route?.friendlyName}
      pageError
      pageErrorIcon="Info"
      pageErrorIconInfo
      pageErrorTitle="This page isn’t available yet."
      pageErrorSubTitle="It will come with a later version of the app."
      pageErrorBtnText="Go back"
      pageErrorBtnPressed={goBackOrHome}
    />
  );
}
