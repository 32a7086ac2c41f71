import type {ReactNode} from 'react';
import {useGoBack} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {RecipientLine} from './RecipientLine';

type BuyFrameProps = {
  title: string;
  recipient: string;
  /** Covers the body with the loader; the bar stays in reach. */
  isLoading?: boolean;
  /** Off by default: a list in the body scrolls by itself. */
  scrollEnabled?: boolean;
  children?: ReactNode;
};

export function BuyFrame({title, recipient, isLoading, scrollEnabled = false, children}: BuyFrameProps) {
  const goBack = useGoBack();

  return (
    <ZolvaSafeAreaView
      pageTitle={title}
      routeTitle="Buy"
      scrollEnabled={scrollEnabled}
      customNavCloseButton="Close"
      navStackCloseButton
      navStackCloseButtonPressed={goBack}>
      <RecipientLine recipient={recipient} />
      {children}
      {isLoading && <AppLoadingScreen />}
    </ZolvaSafeAreaView>
  );
}
