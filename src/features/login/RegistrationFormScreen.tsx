import {useEffect} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {FormScreen} from './FormScreen';

export function RegistrationFormScreen({route: {params}}: ScreenProps<'RegistrationFormScreen'>) {
  useEffect(() => trackScreenView(ScreenName.REGISTRATION_FORM_SCREEN), []);

  return <FormScreen {...params} register />;
}
