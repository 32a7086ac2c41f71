import {useEffect} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {usePageTitle} from '@/shell/usePageTitle';
import {FormScreen} from './FormScreen';

export function RegistrationFormScreen({route: {params}}: ScreenProps<'RegistrationFormScreen'>) {
  useEffect(() => trackScreenView(ScreenName.REGISTRATION_FORM_SCREEN), []);
  usePageTitle('Register');

  return <FormScreen {...params} register />;
}
