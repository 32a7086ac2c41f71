import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {UNKNOWN} from '@/core/format/money';
import {navigate} from '@/core/navigation/navigationRef';
import {settings, urlOnHost} from '@/core/settings';
import {RAVEN_64} from '@/design-system/theme/colors';
import {ZolvaAnimatedView} from '@/design-system/ZolvaAnimatedView';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaContainer} from '@/design-system/ZolvaContainer';
import {zolvaTokens} from '@/design-tokens/tokens';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

export const POLICY_PURPOSE = 'Get airtime, data or voice bundles and pay the next time you recharge.';
export const POLICY_BASIS = 'The amount you qualify for will be based on';

/** Nobody qualifies for an "Unknown" advance: the amount stays out where the balances do not tell it. */
export const namedAmount = (written = '') => (written === UNKNOWN ? '' : written);

/** The frame of both designs of the advance policy. */
export function PolicyPage({children}: {children: ReactNode}) {
  return (
    <ZolvaSafeAreaView routeTitle="Kreda" customNavCloseButton="Close" navCloseButtonAlign="right">
      <ZolvaContainer>
        <ZolvaAnimatedView>{children}</ZolvaAnimatedView>
      </ZolvaContainer>
    </ZolvaSafeAreaView>
  );
}

export const PolicyActions = ({children}: {children: ReactNode}) => <View style={styles.actions}>{children}</View>;

const openTerms = () =>
  navigate('WebviewScreen', {
    url: urlOnHost(settings.WEB_SITE_URL, '/home/terms-and-conditions/content/kreda-terms-and-conditions'),
    custombgcolor: zolvaTokens.zolvaBaseOptionsColourPearl,
    custombuttoncolor: RAVEN_64,
  });

export function TermsLink() {
  return (
    <ZolvaButton
      text="Terms and Conditions"
      type="hyperLink"
      role="button"
      align="center"
      underLine
      onPress={openTerms}
    />
  );
}

const styles = StyleSheet.create({actions: {gap: 16, marginTop: 32}});
