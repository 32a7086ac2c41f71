import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useLinkedNumber} from '@/core/account/useLinkedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {sheetColumn} from '@/core/layout/sheetColumn';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {zolvaTokens} from '@/design-tokens/tokens';
import {FallOut} from '@/shell/FallOut';
import type {AppletWidgetProps} from '../applets/widgetFrame';
import {openLinkedNumbers} from './openLinkedNumbers';
import {invitationOf} from './rules';

/** All that home shows to a user without a usable default number. */
export function AppletWidget_LinkYourNumber({iconAddRemove}: AppletWidgetProps) {
  const {msisdn, linkedNumbersData} = useDataContext();
  const {data: numbers, isError, refetch} = linkedNumbersData;
  const profile = useCustomerProfileType(state => state.customerProfileType);
  const {linkANumber, isLinking} = useLinkedNumber();

  // Without a usable default number nobody else asks for the list, and it may hold a number that would do.
  useEffect(() => void refetch(), [refetch, msisdn, profile]);

  const hasDisabledDefault = msisdn !== '';
  const {heading, body, canSelect} = invitationOf(hasDisabledDefault, numbers);

  return (
    <View style={styles.frame}>
      <ZolvaCard
        theme="primary"
        gradientBg="lightModeGradientBlue"
        borderRadiusLarge
        shadow
        bodyWidth
        minHeight={ZolvaConst.appletDefaultHeight}
        iconAddRemove={iconAddRemove}
        contentLoadingBgColor={zolvaTokens.zolvaBaseOptionsColourPearl16}
        contentLoading={hasDisabledDefault && !numbers && !isError}>
        <View style={styles.content}>
          <ZolvaIcon icon="Info" customSize={32} isOnDarkContext />
          <ZolvaHeading customSize={28} paddingBottom={false} isOnDarkContext>
            {heading}
          </ZolvaHeading>
          <ZolvaText customSize={16} isOnDarkContext>
            {body}
          </ZolvaText>
          <ZolvaButton
            darkContext
            align="left"
            text={canSelect ? 'Select number' : 'Link a number'}
            disabled={isLinking}
            showLoader={isLinking}
            onPress={() => (canSelect ? openLinkedNumbers({isDefaultNumberDisabled: true}) : linkANumber('false'))}
          />
        </View>
      </ZolvaCard>
      {hasDisabledDefault && isError && <FallOut refetch={refetch} customHeading="Your linked numbers couldn't load" />}
    </View>
  );
}

const SPACING = ZolvaConst.baseContainerSpacing;

const styles = StyleSheet.create({
  frame: {...sheetColumn, padding: SPACING},
  content: {minHeight: 200, alignItems: 'flex-start', gap: SPACING, padding: 8},
});
