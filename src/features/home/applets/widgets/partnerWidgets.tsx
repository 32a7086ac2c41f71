/*
 * Draws tiles whose content depends on flags, the price plan, the profile type or a fetched
 * status. The arcade and enterprise tiles pass a condition to useHostAction along with the host's
 * onPress. Roaming has its own query, while the enterprise and plan tiles read the dashboard data
 * from useDataContext. Links whose URL may be missing fall back to showMissingPage. The plan tile
 * shows either one full SelfRica card or two half-height LowTile cards.
 */
import {useQuery} from '@tanstack/react-query';
import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {subscriberRoamingStatus} from '@/core/api/profile';
import {remoteValue, useFlag} from '@/core/config/appConfig';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate} from '@/core/navigation/navigationRef';
import {keys} from '@/core/query/keys';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {useCustomerProfileType} from '@/core/stores/useCustomerProfileType';
import {useIsDarkMode} from '@/design-system/theme';
import {inkOf, RAVEN} from '@/design-system/theme/colors';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {getEncryptedArcadeUrl} from '@/shell/webView/arcadeUrl';
import {showMissingPage} from '@/shell/webView/missingPage';
import {useHostAction, type AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletPicture, BRAND_LOOK, centred, type AppletCardProps} from './AppletCard';

export function AppletWidget_ArcadeGame({iconAddRemove, onPress}: AppletWidgetProps) {
  const {msisdn} = useDataContext();
  useHostAction(onPress, useFlag('TOGGLE_ARCADE'));

  // The URL is built on the press, not while rendering, and an empty result opens the missing page
  // instead of a web view with nothing to load.
  function open() {
    const url = getEncryptedArcadeUrl(msisdn);
    if (!url) return showMissingPage();
    navigate('ArcadeGameStack', {screen: 'WebviewScreen', params: {url, title: 'Twinzo Twinzo'}});
  }

  return (
    <AppletCard iconAddRemove={iconAddRemove} onOpen={open} contentStyle={centred}>
      {isDark => (
        <>
          <ZolvaIcon icon={isDark ? 'ArcadeLight' : 'Arcade'} customSize={50} />
          <ZolvaText bold customSize={20}>
            Arcade
          </ZolvaText>
          <ZolvaText upperCase align="center" customSize={16} mutedOpacity={0.5}>
            Play and win
          </ZolvaText>
        </>
      )}
    </AppletCard>
  );
}

export function AppletWidget_Enterprise({iconAddRemove, onPress}: AppletWidgetProps) {
  const {data: dashboard, refetch} = useDataContext().dashboardData;
  const isBusiness = useCustomerProfileType(state => state.customerProfileType === 'EBU');
  const [isRetrying, setRetrying] = useState(false);
  const subscriber = dashboard?.subscriber;
  const isMember = subscriber?.isEnterpriseMember === true && isBusiness;
  // A member without enterprise balances is taken as a failed load. Before the dashboard arrives
  // isMember is false, so this is false too and the card shows as loading instead.
  const hasFailed = isMember && recordsOf(dashboard?.unifiedBalances?.enterpriseBalances).length === 0;

  // undefined says that membership is not known yet, which differs from false, a known non-member.
  useHostAction(onPress, subscriber ? isMember : undefined);

  async function retry() {
    setRetrying(true);
    // cancelRefetch: false joins a request already under way instead of starting over. React
    // Query's refetch does not reject by default, so the loader is also cleared after a failed
    // request.
    await refetch({cancelRefetch: false});
    setRetrying(false);
  }

  return (
    <AppletCard
      target={{navStack: 'EnterpriseStack', navScreen: 'EnterpriseScreen', navParams: {}}}
      iconAddRemove={iconAddRemove}
      contentLoading={!subscriber}
      contentStyle={centred}>
      {isDark => (
        <>
          <ZolvaIcon icon="BusinessBag" customSize={hasFailed ? 32 : 48} customColor={inkOf(isDark)} />
          <ZolvaText bold={!hasFailed} align="center" customSize={hasFailed ? 14 : 18}>
            {hasFailed ? "Enterprise Sharing didn't load." : 'Enterprise Sharing'}
          </ZolvaText>
          {hasFailed && (
            <ZolvaButton
              compact
              align="center"
              text="Retry"
              icon="Refresh"
              iconAlignment="right"
              showLoader={isRetrying}
              onPress={retry}
            />
          )}
        </>
      )}
    </AppletCard>
  );
}

/**
 * The unknown state uses the light 'off' picture in either theme, but its label does not claim
 * that roaming is off.
 */
const roamingLooks = {
  ON: {label: 'Roaming is on', light: 'roamingOn', dark: 'roamingOnDark'},
  OFF: {label: 'Roaming is off', light: 'roamingOff', dark: 'roamingOffDark'},
  unknown: {label: 'Roaming', light: 'roamingOff', dark: 'roamingOff'},
} as const;

export function AppletWidget_Roaming({iconAddRemove}: AppletWidgetProps) {
  const {msisdn} = useDataContext();
  const isDarkMode = useIsDarkMode();
  const isWide = useAppDimensions(state => state.appDimensions.width >= 428);
  const {data, isLoading, isError, refetch} = useQuery({
    queryKey: keys.roamingStatus(msisdn),
    queryFn: () => subscriberRoamingStatus(msisdn),
    enabled: msisdn !== '',
  });
  const status = data?.status?.name;
  // Only the exact names 'ON' and 'OFF' pass. A missing status or 'on' falls to 'unknown', so the
  // lookup cannot come back undefined.
  const look = roamingLooks[status === 'ON' || status === 'OFF' ? status : 'unknown'];

  // Without this, a status changed elsewhere could stay stale when the user comes back.
  useRefetchOnFocus(refetch);

  // On error the label is left out, so the card is not announced with a status it does not show. A
  // radius of 1000 is far more than half the height (190 / 2 = 95), which rounds the ends fully.
  return (
    <AppletCard
      {...BRAND_LOOK}
      testID="roaming-applet"
      aria-label={isError ? undefined : look.label}
      height={isWide ? 190 : 165}
      customBorderRadius={1000}
      shadow={false}
      target={{navStack: 'RoamingStack', navScreen: 'RoamingScreen', navParams: {currentIndex: 3}}}
      iconAddRemove={iconAddRemove}
      contentLoading={isLoading}
      showError={isError}
      ErrorText1={"Roaming couldn't load. \nPlease try refresh."}
      ErrorButtonText="Retry"
      onRetry={refetch}>
      <AppletPicture name={look[isDarkMode ? 'dark' : 'light']} contentFit="cover" style={StyleSheet.absoluteFill} />
    </AppletCard>
  );
}

function openSelfRica() {
  const url = remoteValue('SELF_RICA_URL');
  if (url) navigate('WebviewScreen', {url});
  else showMissingPage();
}

export function AppletWidget_ViduZizu_ReferAFriend({iconAddRemove}: AppletWidgetProps) {
  const plan = textOf(useDataContext().dashboardData.data?.subscriber?.pricePlan?.name);
  const isYouth = /tribeo/i.test(plan);
  // useFlag stands before the && so that it runs on each render; behind the plan test it would be
  // called conditionally, which breaks the rules of hooks.
  const sharesVoice = useFlag('FEATURE_STAFF_PLAN_VOICE_SHARE') && /stafferon/i.test(plan);
  const selfRica = {iconAddRemove, onOpen: openSelfRica};

  // A plan that matches neither test gets the full-size card. Below, isYouth is tested first, so a
  // plan that matches both gets 'Refer a Friend'.
  if (!isYouth && !sharesVoice) return <SelfRica {...selfRica} />;
  return (
    <View style={styles.column}>
      {isYouth ? (
        <LowTile
          text={'Refer a\nFriend'}
          icon={classicIcon('TwoUsers')}
          target={{navStack: 'ReferAFriendStack', navScreen: 'ReferAFriend'}}
        />
      ) : (
        <LowTile
          text="VoiceShare"
          icon={ink => <ZdsIcon name="sharemyvoice" size={24} colour={ink} />}
          target={{navStack: 'VoiceShareStack', navScreen: 'VoiceShareScreen'}}
        />
      )}
      <LowTile text="Self-RICA" icon={classicIcon('Viduzizu')} {...selfRica} />
    </View>
  );
}

function SelfRica(card: AppletCardProps) {
  return (
    <AppletCard {...card} aria-label="Self-RICA" contentStyle={styles.selfRica}>
      {isDark => (
        <>
          <View style={styles.row}>
            <ZolvaText upperCase customSize={20}>
              {'Self  '}
            </ZolvaText>
            <ZolvaIcon icon="SmartIdCard" customSize={40} />
          </View>
          <ZolvaText bold upperCase customSize={48} colorFixed={isDark ? '#ECA700' : RAVEN}>
            Rica
          </ZolvaText>
        </>
      )}
    </AppletCard>
  );
}

/**
 * Takes the icon name first and the ink later, because the ink is known only inside AppletCard's
 * function child.
 */
const classicIcon = (name: string) => (ink: string) => <ZolvaIcon icon={name} customSize={24} customColor={ink} />;

/**
 * Used by both the column style and the tile height, which must agree for the pair to fill one
 * tile's space.
 */
const LOW_TILE_GAP = 10;

type LowTileProps = Pick<AppletCardProps, 'target' | 'onOpen' | 'iconAddRemove'> & {
  text: string;
  icon: (ink: string) => ReactNode;
};

/**
 * Two tiles and the gap fill one default height: if that were 210, each would be (210 - 10) / 2 =
 * 100, and 100 + 10 + 100 = 210.
 */
function LowTile({text, icon, ...card}: LowTileProps) {
  return (
    <AppletCard
      {...card}
      height={(ZolvaConst.appletDefaultHeight - LOW_TILE_GAP) / 2}
      contentStyle={[centred, styles.row]}>
      {isDark => (
        <>
          {icon(inkOf(isDark))}
          <ZolvaText bold customSize={14}>
            {text}
          </ZolvaText>
        </>
      )}
    </AppletCard>
  );
}

const styles = StyleSheet.create({
  column: {gap: LOW_TILE_GAP},
  row: {flexDirection: 'row', alignItems: 'center'},
  selfRica: {alignItems: 'center', justifyContent: 'center'},
});
