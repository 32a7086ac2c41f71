import {StatusBar} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {RatingCheck} from '../rating/RatingCheck';
import {usePageTitle} from '../usePageTitle';
import {ClassicLayout, type ClassicLayoutProps} from './ClassicLayout';
import {DashboardLayout} from './DashboardLayout';
import {frameLookOf} from './look';
import type {ZolvaSafeAreaViewProps} from './types';
import {useFrameInsets} from './useFrameInsets';

export type {ZolvaSafeAreaViewProps};

/** The frame that a screen draws in. */
export function ZolvaSafeAreaView(props: ZolvaSafeAreaViewProps) {
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const look = frameLookOf(props, useIsDarkMode(), windowHeight);
  const insets = useFrameInsets();
  usePageTitle(props.childView ? undefined : props.pageTitle || props.routeTitle);

  return (
    <>
      <StatusBar barStyle={look.barStyle} backgroundColor="transparent" translucent />
      <RatingCheck />
      <Layout {...props} look={look} stickyBottom={insets.bottom} />
    </>
  );
}

function Layout(props: ClassicLayoutProps) {
  if (props.screenType === 'landing-screen' || props.screenType === 'main-dashboard') {
    return <DashboardLayout {...props} isDarkMode={props.look.isDarkMode} />;
  }
  return props.childView ? props.children : <ClassicLayout {...props} />;
}
