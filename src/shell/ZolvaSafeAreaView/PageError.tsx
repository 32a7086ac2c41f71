/*
 * Supplies the two halves of a page error: the block with icon and texts, and the button. They are
 * separate because `ClassicLayout` puts the block in the body and the button in the sticky place.
 * Both set `ThemeContext` to the frame's own mode, so that the components inside follow the frame
 * rather than the app.
 */
import {StyleSheet, View} from 'react-native';
import {ThemeContext} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaSpacer} from '@/design-system/ZolvaSpacer';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexBlueDark, hexCrimson, hexCrimsonDark, hexStealBlue} from '@/design-tokens/palette';
import type {PageErrorProps} from './types';

/** The frame's own mode, which can be dark in a light app. */
type Props = PageErrorProps & {isDarkMode: boolean};

export function PageErrorBlock({
  pageErrorTitle = 'Unexpected error occurred.',
  pageErrorSubTitle = 'Please try again later.',
  pageErrorIcon = 'Fault',
  pageErrorIconInfo,
  isDarkMode,
}: Props) {
  // The default replaces undefined alone, so an empty title is the way to drop the whole block.
  // The button does not depend on it.
  if (!pageErrorTitle) return null;
  // Picked from the prop, since the `ThemeContext` set below reaches the children but not this
  // component.
  const red = isDarkMode ? hexCrimsonDark : hexCrimson;
  const blue = isDarkMode ? hexBlueDark : hexStealBlue;

  return (
    <ThemeContext value={isDarkMode}>
      <View role="alert" style={styles.block}>
        <ZolvaIcon icon={pageErrorIcon} customSize={64} customColor={pageErrorIconInfo ? blue : red} />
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
    </ThemeContext>
  );
}

export function PageErrorButton({
  pageErrorBtnText = 'Refresh',
  pageErrorBusyLoading,
  pageErrorBtnPressed,
  isDarkMode,
}: Props) {
  // An empty text removes the button. Without a handler it is still drawn, and a press does
  // nothing.
  if (!pageErrorBtnText) return null;
  return (
    <ThemeContext value={isDarkMode}>
      <ZolvaButton
        text={pageErrorBtnText}
        align="center"
        showLoader={pageErrorBusyLoading}
        onPress={() => pageErrorBtnPressed?.()}
      />
    </ThemeContext>
  );
}

const styles = StyleSheet.create({
  block: {alignItems: 'flex-start', padding: ZolvaConst.baseContainerSpacing, paddingTop: 64},
});
