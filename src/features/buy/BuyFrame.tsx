import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useGoBack} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

type BuyFrameProps = {
  title: string;
  /** Named above the body unless it is the default number: one tap here may pay. */
  recipient: string;
  /** Covers the body with the loader; the bar stays in reach. */
  isLoading?: boolean;
  /** Off by default: a list in the body scrolls by itself. */
  scrollEnabled?: boolean;
  children?: ReactNode;
};

export function BuyFrame({title, recipient, isLoading, scrollEnabled = false, children}: BuyFrameProps) {
  const goBack = useGoBack();
  const isForOther = recipient !== useDefaultMsisdn();

  return (
    <ZolvaSafeAreaView
      pageTitle={title}
      routeTitle={title || undefined}
      scrollEnabled={scrollEnabled}
      customNavCloseButton="Close"
      navStackCloseButton
      navStackCloseButtonPressed={goBack}>
      {isForOther && (
        <View style={styles.recipient}>
          <ZolvaText bold align="center" customSize={16}>
            {`Purchasing for ${formatPhoneNumberWithSpacing(recipient)}`}
          </ZolvaText>
        </View>
      )}
      {children}
      {isLoading && <AppLoadingScreen />}
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({recipient: {paddingHorizontal: 16, paddingVertical: 8}});
