import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useGoBack} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {RecipientLine} from './RecipientLine';

type BuyFrameProps = {
  title: string;
  recipient: string;
  /** Shows the loader in place of the body; the bar stays in reach. */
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
      {/* Hidden, not covered: a ground of the loader's own would end in an edge across the page. */}
      <View aria-hidden={isLoading} style={[scrollEnabled ? {flexGrow: 1} : {flex: 1}, isLoading && {opacity: 0}]}>
        <RecipientLine recipient={recipient} />
        {children}
      </View>
      {isLoading && <AppLoadingScreen bgColor="transparent" />}
    </ZolvaSafeAreaView>
  );
}
