import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type ScrollViewProps} from 'react-native';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {FallOut} from '@/shell/FallOut';
import type {SubscriberLogic} from '../logic/useDataShareHandlers';
import {TermsAndConditions} from './TermsAndConditions';

export const MUTED = 0.64;
export const SPACING = ZolvaConst.baseContainerSpacing;
export const WHICH_NUMBER = 'Which number would you like to share data from?';
export const REFRESH_HINT = 'Click the refresh button to try again.';
export const LOAD_FAILED = "Your DataShare couldn't load.";

/** The frame's properties on every data-sharing screen. Their bodies scroll by themselves. */
export const FRAME = {
  pageTitle: 'DataShare',
  customNavCloseButton: 'Close',
  navCloseButtonAlign: 'right',
  scrollEnabled: false,
} as const;

type PageProps = Pick<ScrollViewProps, 'refreshControl'> & {children: ReactNode; button?: ReactNode};

/** A scrolling body above the pinned terms line, and above the button if there is one. */
export function PageWithTerms({children, button, refreshControl}: PageProps) {
  const insets = useSafeInsets();
  return (
    <>
      <ScrollView
        style={styles.scroller}
        contentContainerStyle={styles.body}
        showsVerticalScrollIndicator={false}
        refreshControl={refreshControl}>
        {children}
      </ScrollView>
      {button && <View style={styles.button}>{button}</View>}
      <ZolvaDivider />
      <View style={[styles.terms, {paddingBottom: insets.bottom}]}>
        <TermsAndConditions service="datashare" />
      </View>
    </>
  );
}

/** Tells that a part of a manage screen could not be loaded or renewed. */
export function LoadFailed({logic, hint = REFRESH_HINT}: {logic: SubscriberLogic; hint?: string}) {
  return (
    <FallOut
      icon="Fault"
      customHeading={LOAD_FAILED}
      body={hint}
      button="Refresh"
      isFetching={logic.isRefreshing}
      refetch={logic.handleRefresh}
    />
  );
}

export function InfoLink({text, onPress}: {text: string; onPress: () => void}) {
  return (
    <ZolvaButton type="hyperLink" align="center" text={text} icon="Info" iconAlignment="right" onPress={onPress} />
  );
}

/** What stands at the right of a number's row, whose ground is inverted while it is selected. */
export const balanceRenderer = (balance: string) => ({
  customContentText: balance,
  customContent: (isSelected: boolean, isDarkMode: boolean) => (
    <ZolvaText bold align="right" colorFixed={isSelected === isDarkMode ? hexRaven : hexPearl}>
      {balance}
    </ZolvaText>
  ),
});

const styles = StyleSheet.create({
  scroller: {marginTop: SPACING / 2},
  body: {flexGrow: 1, padding: SPACING, paddingTop: SPACING / 2, gap: SPACING},
  button: {paddingTop: SPACING, paddingBottom: 3 * SPACING},
  terms: {paddingHorizontal: SPACING},
});
