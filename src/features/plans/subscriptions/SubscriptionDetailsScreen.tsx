import {Image} from 'expo-image';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {isNotSent} from '@/core/changes/verdicts';
import {textOf} from '@/core/format/values';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {isFromLink} from '@/core/navigation/fromLink';
import {returnTo} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useCloseWhenShown} from '@/core/navigation/useGoBack';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexRaven, hexSunshine} from '@/design-tokens/palette';
import {GradientView} from '@/platform/gradient';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {unsubscribe} from '../changes';
import {PlanSheet} from '../components/PlanSheet';
import {Rate, useArt} from './cards';
import {canUnsubscribe, latestOf, questionOf, statusWordOf, type OpenedSubscription} from './rules';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SubscriptionDetailsScreen: OpenedSubscription;
  }
}

const TITLE = 'Subscription';

export function SubscriptionDetailsScreen({route}: ScreenProps<'SubscriptionDetailsScreen'>) {
  const subscription = latestOf(route.params ?? {}, useDataContext().appletDigitalSubscriptionData.data);
  const {id, name, renewDate, description} = subscription;
  const defaultMsisdn = useDefaultMsisdn();
  const [isAsking, setAsking] = useState(false);
  const {run, isBusy} = useChange(unsubscribe, {ownLoader: true});
  const refusals = useRef(0);
  const leave = useCloseWhenShown(() => returnTo('SettingsStack', 'SubscriptionScreen', {reload: true}));
  // The bar of a wide window stands above the header, on the theme's ground.
  const isWide = useAppDimensions(state => state.appDimensions.showDrawer);
  const art = useArt(subscription.icon);

  async function handleUnsubscribe() {
    const ending = await run({msisdn: defaultMsisdn, subscription, refusals: refusals.current});
    if (!ending) return;
    setAsking(false);
    if (ending.kind !== 'refused') leave();
    else if (!isNotSent(ending.error)) refusals.current += 1;
  }

  if ((!id && !name) || isFromLink(route.params)) return <DeadEndPage title={TITLE} />;

  return (
    <>
      <ZolvaSafeAreaView
        routeTitle={TITLE}
        customNavCloseButton="Close"
        navCloseButtonAlign="right"
        safeAreaInset={false}
        barStyle="dark-content"
        navColorTheme={isWide ? undefined : hexRaven}
        stickyBottomContent={
          canUnsubscribe(subscription) && (
            <ZolvaButton align="center" text="Unsubscribe" onPress={() => setAsking(true)} />
          )
        }>
        <Header {...art} name={textOf(name)} isUnderBar={!isWide} />
        <View style={styles.body}>
          {art.picture && (
            <ZolvaHeading size="extraSmall" paddingBottom={false}>
              {textOf(name)}
            </ZolvaHeading>
          )}
          <Rate subscription={subscription} size="medium" />
          <ZolvaText customSize={16}>
            {statusWordOf(subscription) || 'Renews'} {textOf(renewDate)}
          </ZolvaText>
          {!!description && (
            <ZolvaText customSize={16} numberOfLines={5}>
              {textOf(description)}
            </ZolvaText>
          )}
        </View>
      </ZolvaSafeAreaView>
      <PlanSheet
        content={isAsking ? questionOf(subscription) : undefined}
        isBusy={isBusy}
        onPress={handleUnsubscribe}
        onClose={() => setAsking(false)}
      />
    </>
  );
}

type HeaderProps = ReturnType<typeof useArt> & {name: string; isUnderBar: boolean};

function Header({picture, iconName, onLost, name, isUnderBar}: HeaderProps) {
  return (
    <View style={styles.header}>
      {picture ? (
        <>
          <Image source={picture} accessibilityLabel="" onError={onLost} style={StyleSheet.absoluteFill} />
          {/* Keeps the dark controls of the bar readable on any picture. */}
          {isUnderBar && (
            <GradientView colors={['rgba(255, 255, 255, 0.8)', 'rgba(255, 255, 255, 0)']} style={styles.veil} />
          )}
        </>
      ) : (
        <>
          <ZolvaIcon icon={iconName} customSize={32} customColor={hexRaven} />
          <ZolvaHeading colorFixed={hexRaven} paddingBottom={false}>
            {name}
          </ZolvaHeading>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {height: 249, justifyContent: 'flex-end', gap: 8, padding: 16, backgroundColor: hexSunshine},
  veil: {position: 'absolute', top: 0, left: 0, right: 0, height: 140},
  body: {gap: 16, padding: 16, paddingTop: 24},
});
