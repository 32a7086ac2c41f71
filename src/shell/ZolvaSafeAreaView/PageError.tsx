import {StyleSheet, View} from 'react-native';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaSpacer} from '@/design-system/ZolvaSpacer';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexCrimson, hexCrimsonDark, hexStealBlue} from '@/design-tokens/palette';
import type {PageErrorProps} from './types';

export function PageErrorBlock({
  pageErrorTitle = 'Unexpected error occurred.',
  pageErrorSubTitle = 'Please try again later.',
  pageErrorIcon = 'Fault',
  pageErrorIconInfo,
  isDarkMode,
}: PageErrorProps & {isDarkMode: boolean}) {
  if (!pageErrorTitle) return null;
  const red = isDarkMode ? hexCrimsonDark : hexCrimson;

  return (
    <View role="alert" style={styles.block}>
      <ZolvaIcon icon={pageErrorIcon} customSize={64} customColor={pageErrorIconInfo ? hexStealBlue : red} />
      <ZolvaSpacer />
      <ZolvaText bold customSize={24}>
        {pageErrorTitle}
      </ZolvaText>
      {!!pageErrorSubTitle && (
        <>
          <ZolvaSpacer height={8} />
          <ZolvaText customSize={16}>{pageErrorSubTitle}</ZolvaText>
        </>
      )}
    </View>
  );
}

export function PageErrorButton({
  pageErrorBtnText = 'Refresh',
  pageErrorBusyLoading,
  pageErrorBtnPressed,
}: PageErrorProps) {
  if (!pageErrorBtnText) return null;
  return (
    <ZolvaButton
      text={pageErrorBtnText}
      align="center"
      showLoader={pageErrorBusyLoading}
      onPress={() => pageErrorBtnPressed?.()}
    />
  );
}

const styles = StyleSheet.create({
  block: {alignItems: 'flex-start', padding: ZolvaConst.baseContainerSpacing, paddingTop: 64},
});
