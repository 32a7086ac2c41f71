import type {ReactNode} from 'react';
import {useGoBack} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

type BuyFrameProps = {
  title: string;
  /** Covers the body with the loader; the bar stays in reach. */
  isLoading?: boolean;
  /** Off by default: a list in the body scrolls by itself. */
  scrollEnabled?: boolean;
  children?: ReactNode;
};

export function BuyFrame({title, isLoading, scrollEnabled = false, children}: BuyFrameProps) {
  const goBack = useGoBack();

  return (
    <ZolvaSafeAreaView
      pageTitle={title}
      routeTitle={title || undefined}
      scrollEnabled={scrollEnabled}
      customNavCloseButton="Close"
      navStackCloseButton
      navStackCloseButtonPressed={goBack}>
      {children}
      {isLoading && <AppLoadingScreen />}
    </ZolvaSafeAreaView>
  );
}
