import {useIsFocused} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useRemoteValue} from '@/core/config/appConfig';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {log} from '@/core/log';
import {goBackOrHome, goHome} from '@/core/navigation/navigationRef';
import {isPaymentPage} from '@/core/navigation/paymentPage';
import type {ScreenProps, WebviewScreenParams} from '@/core/navigation/routeParams';
import {useGoBack} from '@/core/navigation/useGoBack';
import {settings} from '@/core/settings';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ThemeContext} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaSpacer} from '@/design-system/ZolvaSpacer';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {hexPearl} from '@/design-tokens/palette';
import {useBackKey} from '@/platform/backKey';
import {WebView} from '@/platform/webView';
import {originOf} from '@/platform/webView/origin';
import type {WebViewHandle} from '@/platform/webView/types';
import {BarButton} from '../bars/BarButton';
import {ZolvaSafeAreaView} from '../ZolvaSafeAreaView';
import {frameOf, titleOf} from './frame';
import {afterPageChange, withoutQuery, type Visit} from './pageRules';
import {pageScript} from './pageScript';
import {UNCONFIRMED_PAYMENT, useLeftPayment} from './useLeftPayment';
import {useLoadState} from './useLoadState';
import {usePageRequests} from './usePageRequests';
import {useVisitor} from './visitor';

const FAILURE = {title: 'Error', description: 'Please try again later'};

/** Shows an outside page inside the app. */
export function WebviewScreen({navigation, route}: ScreenProps<'WebviewScreen'>) {
  const params = route.params ?? {};

  // Opened again with another address, it starts afresh: a success or an error belongs to the former page.
  return <Page key={params.url} params={params} isShown={navigation.isFocused} />;
}

function Page({params, isShown}: {params: WebviewScreenParams; isShown: () => boolean}) {
  const {url = '', type, payload, modalView, onPress, value} = params;
  const title = titleOf(params);
  const page = useRef<WebViewHandle>(null);
  const visitor = useVisitor();
  const [visit, setVisit] = useState<Visit>({
    showNavbar: params.showNavbar ?? true,
    isSuccess: false,
    isPaid: false,
    isGame: false,
  });
  const {state, wasShown, ...loadEvents} = useLoadState(url);
  const {handleMessage, hasAnswered} = usePageRequests({
    params,
    isShown,
    onPaid: () => setVisit(seen => ({...seen, isSuccess: true})),
  });
  const hotSpotOrigin = originOf(useRemoteValue('SPOTLO_URL'));

  const isPayment = isPaymentPage(params);
  useLeftPayment(isPayment && wasShown, {isPaid: visit.isPaid, hasAnswered});
  // A payment page without an address was open when the browser loaded the app anew.
  const failure = isPayment && (wasShown || !url) ? UNCONFIRMED_PAYMENT : FAILURE;

  const agree = useGuardedAction(() => onPress?.(value));
  const goBack = useGoBack();
  const insets = useSafeInsets();

  const close = visit.isSuccess ? goHome : goBackOrHome;
  useBackKey(() => {
    if (!visit.isSuccess) return page.current?.goBack() ?? false;
    goHome();
    return true;
  }, useIsFocused());

  function handlePageChange({url: address, title: pageTitle}: {url: string; title: string}) {
    log.info('🌐 WebView Navigation:', withoutQuery(address), 'Title:', withoutQuery(pageTitle));
    setVisit(seen => afterPageChange(seen, address, params, settings.PARTNER_GAMES_HOST));
  }

  // A link can put a text where the function belongs.
  const asksToAgree = params.showButtom && typeof onPress === 'function' && state !== 'failed';
  const frame = frameOf(params, visit);
  return (
    <>
      <ZolvaSafeAreaView
        {...frame}
        pageTitle={title}
        routeTitle=""
        // A page that brings its own bar has none to offer when it did not load.
        showNav={visit.showNavbar || state === 'failed'}
        showNavCloseButton={false}
        navStackCloseButton
        navStackCloseButtonPressed={close}
        scrollEnabled={false}
        bottomSpacer={false}>
        <ZolvaSpacer />
        {modalView && !params.hideClose && (
          <BarButton label="Close" onPress={goBack} style={styles.close}>
            <ZolvaIcon icon="Close" size="large" customColor={frame.navColorTheme} />
          </BarButton>
        )}
        {state === 'failed' ? (
          <View style={styles.failure}>
            <ZolvaAlert theme="tertiary" variant="none" icon="Info" boldTitle {...failure} closeIcon={false} />
          </View>
        ) : (
          <WebView
            {...loadEvents}
            ref={page}
            url={url}
            label={title || 'Web page'}
            pageScript={pageScript}
            handOver={
              type === 'spotlo' && payload && hotSpotOrigin ? {origin: hotSpotOrigin, data: {type, payload}} : undefined
            }
            visitor={visitor}
            // Terms that nobody could read cannot be agreed to.
            onHttpError={reason => asksToAgree && state === 'loading' && loadEvents.onError(reason)}
            onPageChange={handlePageChange}
            onMessage={handleMessage}
          />
        )}
        {asksToAgree && (
          <View style={styles.agreement}>
            <ThemeContext value={false}>
              <ZolvaButton text="I agree" align="center" onPress={agree} />
            </ThemeContext>
          </View>
        )}
        <View style={[{height: insets.bottom}, asksToAgree && styles.underAgreement]} />
      </ZolvaSafeAreaView>
      {state === 'loading' && <AppLoadingScreen blurBg />}
    </>
  );
}

const styles = StyleSheet.create({
  close: {alignSelf: 'flex-end', marginRight: 4},
  failure: {flex: 1, justifyContent: 'center', padding: ZolvaConst.baseContainerSpacing},
  underAgreement: {backgroundColor: hexPearl},
  agreement: {height: 140, justifyContent: 'center', backgroundColor: hexPearl},
});
