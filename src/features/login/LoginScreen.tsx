import {useEffect} from 'react';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import {ScreenName} from '@/core/analytics/vocabulary';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {FormScreen} from './FormScreen';

export function LoginScreen({route: {params}}: ScreenProps<'LoginScreen'>) {
  useEffect(() => trackScreenView(ScreenName.LOGIN_SCREEN), []);

  return <FormScreen key={params?.user?.authId} {...params} register={false} />;
}
