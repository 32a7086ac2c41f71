import {skipToken, useQuery} from '@tanstack/react-query';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {getpaymentMethod} from '@/core/api/subscription';
import {isRecord} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {keys} from '@/core/query/keys';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {methodsRequestOf, type FormattedBundle} from '@/features/buy';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    InstantRechargePaymentMethodScreen: {selectedBundle?: FormattedBundle; rechargeType?: string};
  }
}

const QUESTION = 'How would you like to pay for your instant recharges?';

/** No flow leads here yet, and the options that it asks for are not listed. */
export function InstantRechargePaymentMethodScreen({route}: ScreenProps<'InstantRechargePaymentMethodScreen'>) {
  const {selectedBundle, rechargeType} = route.params ?? {};
  const msisdn = useDefaultMsisdn();
  const {height} = useWindowDimensions();
  const request = isRecord(selectedBundle) ? methodsRequestOf(msisdn, selectedBundle, rechargeType) : undefined;

  useQuery({
    queryKey: [...keys.paymentMethods(msisdn), request],
    queryFn: request && msisdn ? () => getpaymentMethod(msisdn, request) : skipToken,
  });

  return (
    <ZolvaSafeAreaView
      pageTitle="Payment method"
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      scrollEnabled={false}>
      <View style={styles.question}>
        <ZolvaText customSize={18}>{QUESTION}</ZolvaText>
      </View>
      <ZolvaCard pressable={false} maxWidth={false} padding={false} borderRadiusBottom={false} minHeight={height}>
        <View style={styles.question}>
          <ZolvaHeading customSize={20}>{QUESTION}</ZolvaHeading>
        </View>
      </ZolvaCard>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({question: {padding: 16}});
