/*
 * Builds home tiles, several of which hand AppletCard a navigation target and draw their own
 * content inside it. Help and Feedback instead call the onPress they are given, and account
 * management uses an animated link. Subscriptions and the summer campaign depend on loaded data,
 * while the others draw fixed content. Figures is shared by the two tiles that set a large number
 * above a list of counts.
 */
import {useQuery} from '@tanstack/react-query';
import {StyleSheet, View} from 'react-native';
import {getSummerCampaignStatus} from '@/core/api/products';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {navigate} from '@/core/navigation/navigationRef';
import {keys} from '@/core/query/keys';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {FormatText} from '@/design-system/FormatText';
import {ThemeContext, useIsDarkMode} from '@/design-system/theme';
import {PEARL, RAVEN, SUNSHINE} from '@/design-system/theme/colors';
import {ZolvaAnimatedToScreen} from '@/design-system/ZolvaAnimatedToScreen';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {extractSubscription, extractSubscriptionTotal} from '@/features/plans';
import type {AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletPicture, AppletTitle, BRAND_LOOK} from './AppletCard';

/**
 * Passing iconAddRemove switches navigation off. The content is only a picture, so the aria-label
 * gives the tile its spoken name.
 */
export function AppletWidget_AccountManagement({iconAddRemove}: AppletWidgetProps) {
  return (
    <ZolvaAnimatedToScreen
      navStack="AccountManagementStack"
      navScreen="AccountManagementScreen"
      canNavigate={!iconAddRemove}
      aria-label="Manage your account"
      style={styles.accountBox}>
      <AppletPicture name="accountManagementApplet" style={styles.accountPicture} />
    </ZolvaAnimatedToScreen>
  );
}

/**
 * AppletCard passes its dark flag to a function child, which is how the icon colour and picture
 * follow the theme without a hook here.
 */
export function AppletWidget_OrvanePay({iconAddRemove}: AppletWidgetProps) {
  return (
    <AppletCard target={{navStack: 'RechargeStack', navScreen: 'RechargeScreen'}} iconAddRemove={iconAddRemove}>
      {isDark => (
        <>
          <View style={styles.spread}>
            <AppletTitle>Orvane Pay</AppletTitle>
            <ZolvaIcon icon="Add" customSize={18} customColor={isDark ? SUNSHINE : RAVEN} />
          </View>
          <AppletPicture name={isDark ? 'OrvanePayDark' : 'OrvanePay'} style={styles.payPicture} />
        </>
      )}
    </AppletCard>
  );
}

/**
 * The word is also the React key in Figures, so the words within one list must differ.
 */
type Line = [count: number, word: string];

function Figures({title, figure, lines}: {title: string; figure: number; lines: Line[]}) {
  return (
    <>
      <AppletTitle isOnDarkContext>{title}</AppletTitle>
      <View style={styles.figures}>
        <ZolvaText bold isOnDarkContext customSize={48}>
          {figure}
        </ZolvaText>
        {lines.map(([count, word]) => (
          <ZolvaText key={word} isOnDarkContext customSize={14}>
            <FormatText styles={['extraBold']} colorFixed={SUNSHINE}>
              {count}
            </FormatText>
            {` ${word}`}
          </ZolvaText>
        ))}
      </View>
    </>
  );
}

/**
 * Kept outside the component, so the array is not rebuilt on each render. The tile's figure of 3
 * is written separately and equals 2 + 1, so the two must change together.
 */
const PRODUCT_LINES: Line[] = [
  [2, 'Contracts'],
  [1, 'Prepaid'],
];

export function AppletWidget_MyProducts({iconAddRemove}: AppletWidgetProps) {
  return (
    <AppletCard
      {...BRAND_LOOK}
      gradientBg="blueGradient1"
      target={{navStack: 'ProductsStack', navScreen: 'ProductsScreen'}}
      iconAddRemove={iconAddRemove}>
      <Figures title="My Products" figure={3} lines={PRODUCT_LINES} />
    </AppletCard>
  );
}

export function AppletWidget_Subscriptions({iconAddRemove}: AppletWidgetProps) {
  const {data, isError, refetch} = useDataContext().appletDigitalSubscriptionData;
  const rows = extractSubscription(data);
  // Row 0 gives only its first entry, row 1 only its second, and so on. With [{Active: [a, b]},
  // {Active: [], Pending: [c]}] the lines are [2, 'Active'] and [1, 'Pending']. A row with too few
  // entries adds nothing.
  const lines = rows.flatMap((groups, index) =>
    Object.entries(groups)
      .slice(index, index + 1)
      .map(([status, members]): Line => [members.length, status]),
  );

  // useIsDarkMode is called inside a prop, which works only while no early return comes before
  // this point, since hooks must run in the same order on each render. On error, Retry refetches
  // and Continue opens the same screen as the card's target. With no lines to show, a single '0
  // Active' takes their place.
  return (
    <AppletCard
      {...BRAND_LOOK}
      gradientBg={useIsDarkMode() ? 'appletBgDark' : 'appletBgDark1'}
      target={{navStack: 'SettingsStack', navScreen: 'SubscriptionScreen'}}
      iconAddRemove={iconAddRemove}
      showError={isError}
      ErrorText1="Subscriptions applet didn't load."
      ErrorButtonText="Retry"
      ErrorButtonText1="Continue"
      onRetry={refetch}
      onContinue={() => navigate('SettingsStack', {screen: 'SubscriptionScreen'})}>
      <AppletPicture name="Subscriptions" style={styles.subscriptionsPicture} />
      <Figures
        title="Subscriptions"
        figure={extractSubscriptionTotal(rows)}
        lines={lines.length > 0 ? lines : [[0, 'Active']]}
      />
    </AppletCard>
  );
}

/** Yellow in either theme, so its chevron and rule are always the light theme's. */
export function AppletWidget_Help({iconAddRemove, onPress}: AppletWidgetProps) {
  return (
    <ThemeContext value={false}>
      <ZolvaCard
        theme="primary"
        headerPanel
        icon="Info"
        title="HELP"
        iconAction
        minHeight={ZolvaConst.appletDefaultHeight}
        iconAddRemove={iconAddRemove}
        pressable={!iconAddRemove}
        onPress={onPress}>
        <ZolvaIcon icon="Q" customSize={115} customColor={PEARL} style={styles.question} />
        <ZolvaText bold colorFixed={RAVEN}>
          {'Where did my \nairtime go?'}
        </ZolvaText>
      </ZolvaCard>
    </ThemeContext>
  );
}

/**
 * The background is a fixed pale colour, so the text colour is fixed too and does not turn light
 * with the dark theme. The host supplies the action, as the tile has no target of its own.
 */
export function AppletWidget_Feedback({iconAddRemove, onPress}: AppletWidgetProps) {
  return (
    <ZolvaCard
      customBgColor="#EBEEF0"
      maxWidth={false}
      shadow={false}
      hitStateBg={false}
      minHeight={ZolvaConst.appletDefaultHeight}
      iconAddRemove={iconAddRemove}
      pressable={!iconAddRemove}
      onPress={onPress}>
      <ZolvaText upperCase colorFixed={RAVEN}>
        Share your feedback
      </ZolvaText>
      <View style={styles.ways}>
        <FeedbackWay icon="Scan" text="Rate" />
        <FeedbackWay icon="Voice" text="Idea" />
      </View>
    </ZolvaCard>
  );
}

function FeedbackWay({icon, text}: {icon: string; text: string}) {
  return (
    <View style={styles.way}>
      <ZolvaCard minHeight={80} padding={false} alignItems="center" alignJustifyContent="center">
        <ZolvaIcon icon={icon} text={text} iconAlignment="top" />
      </ZolvaCard>
    </View>
  );
}

export function AppletWidget_DataShare({iconAddRemove}: AppletWidgetProps) {
  return (
    <AppletCard
      target={{navStack: 'SettingsStack', navScreen: 'DataShareScreen', navParams: {}}}
      iconAddRemove={iconAddRemove}>
      <AppletTitle customSize={14}>DataShare</AppletTitle>
      <AppletPicture name="DataShareAppletImage" style={styles.sharePicture} />
    </AppletCard>
  );
}

export function AppletWidget_SummerCampaign({iconAddRemove}: AppletWidgetProps) {
  const {msisdn} = useDataContext();
  // The spread comes first so that the keys below it win over ALWAYS_ANEW. An empty msisdn keeps
  // the query idle, so no request is made without a number.
  const {data: status} = useQuery({
    ...ALWAYS_ANEW,
    queryKey: keys.summerCampaign(msisdn),
    queryFn: () => getSummerCampaignStatus(msisdn),
    enabled: msisdn !== '',
  });
  const url = textOf(status?.campaignUrl);
  // Without a campaign URL the tile is left out, so loading and a missing campaign look alike. The
  // return must stay below the hooks, which have to run on each render.
  if (!url) return null;

  // optIn changes only the picture; either way the card opens the same URL. The card has no
  // children, so the aria-label is its spoken name.
  return (
    <AppletCard
      {...BRAND_LOOK}
      gradientBg="bgSunshineBody"
      imgBg={status?.optIn ? 'SummerCampaign' : 'SummerOptIn'}
      aria-label="Summer campaign"
      target={{navScreen: 'WebviewScreen', navParams: {url}}}
      iconAddRemove={iconAddRemove}
    />
  );
}

export function AppletWidget_Insurance({iconAddRemove}: AppletWidgetProps) {
  return (
    <AppletCard
      target={{navStack: 'InsuranceStack', navScreen: 'InsuranceHomeScreen', navParams: {}}}
      iconAddRemove={iconAddRemove}>
      <AppletTitle customSize={14}>Insurance</AppletTitle>
      <View style={styles.figures}>
        <ZolvaText lowerCase customSize={16}>
          View your insurance details
        </ZolvaText>
      </View>
    </AppletCard>
  );
}

/**
 * The subscriptions picture and the question mark are positioned absolutely, so they take no room
 * from the text. marginTop 'auto' pushes the figures to the bottom of the card.
 */
const styles = StyleSheet.create({
  accountBox: {height: 204, justifyContent: 'center'},
  accountPicture: {height: 216},
  spread: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  payPicture: {flex: 1, marginTop: 16},
  figures: {marginTop: 'auto'},
  subscriptionsPicture: {position: 'absolute', top: 41, right: 12, width: 65, height: 65},
  question: {position: 'absolute', top: 20, right: -16, opacity: 0.5},
  ways: {flexDirection: 'row', gap: 8, marginTop: 24},
  way: {flex: 1},
  sharePicture: {height: 100, marginTop: 'auto', marginHorizontal: -8},
});
