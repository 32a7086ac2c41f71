import type {ReactNode} from 'react';
import {navigate} from '@/core/navigation/navigationRef';
import {settings, urlOnHost} from '@/core/settings';
import {RAVEN_64} from '@/design-system/theme/colors';
import {ZolvaAnimatedView} from '@/design-system/ZolvaAnimatedView';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaContainer} from '@/design-system/ZolvaContainer';
import {tokens} from '@/design-tokens/tokens';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

export const POLICY_PURPOSE = 'Get airtime, data or voice bundles and pay the next time you recharge.';
export const POLICY_BASIS = 'The amount you qualify for will be based on';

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

const openTerms = () =>
  navigate('WebviewScreen', {
    url: urlOnHost(settings.WEB_SITE_URL, '/home/terms-and-conditions/content/kreda-terms-and-conditions'),
    custombgcolor: tokens.zolvaBaseOptionsColourPearl,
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
