/*
 * Shows a member's points over a picture, with a way to the store and a way out of the programme.
 * The balance comes in as a query from the parent and decides between the loading screen, the page
 * error and the content. Leaving takes two steps: the button at the foot opens a sheet, and the
 * sheet's button calls the parent, which owns the request. The number switch in the header reports
 * to the parent too, so nothing but the open sheet is state of this screen.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {trackScreenView} from '@/core/analytics/useAnalytics';
import type {LoyaltyPointsBalance} from '@/core/api/records/rewards';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {formatExpiry} from '@/core/rewards/useHelvobucksBalances';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {FormatText} from '@/design-system/FormatText';
import {ThemeContext} from '@/design-system/theme';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {hexRaven} from '@/design-tokens/palette';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Picture, PictureBackdrop} from '../components/Picture';
import {hasFailed, pageErrorOf, type BalanceQuery} from './balance';

type RegisteredProps = {
  msisdn: string;
  /**
   * The whole query rather than its data, since the page error needs its failure, its fetching
   * state and its refetch.
   */
  balance: BalanceQuery;
  onNumberChosen: (msisdn: string) => void;
  /**
   * True while the request to leave is running. It disables the button that opens the sheet, so
   * that no second request is started from there.
   */
  isBusy: boolean;
  onDeregister: () => void;
};

export function HelvoBucksRegisteredScreen(props: RegisteredProps) {
  const {msisdn, balance, onNumberChosen, isBusy, onDeregister} = props;
  const [isAsking, setIsAsking] = useState(false);
  // Without a next expiry this is undefined, and the sheet then drops the sentence about
  // forfeiting and keeps only the one about registering again.
  const forfeited = balance.data?.next_expiry_points?.displayName;

  // The number goes along as a parameter, so that the store opens for the number whose points are
  // on show.
  const openStore = useWhileShown(() => navigate('RewardsStack', {screen: 'HelvoBucksBundleScreen', params: {msisdn}}));

  // Sends nothing yet. It only opens the sheet and records that the question was shown.
  const ask = useGuardedAction(() => {
    setIsAsking(true);
    trackScreenView('Deregister-From-HelvoBucks-Confirmation-Screen');
  });

  // A retry after a failure is loading as well, but hasFailed stays true for it. The error page
  // therefore stays in place with its busy state instead of giving way to the loading screen.
  if (balance.isLoading && !hasFailed(balance)) return <AppLoadingScreen blurBg />;
  // The picture is too bright for a page error in either theme.
  const onPicture = !hasFailed(balance);
  // The dark bar colour belongs to the bright picture. On a page error it is undefined, and the
  // see-through background and the bar style are left out with it, so the frame falls back on its
  // own defaults.
  const navColorTheme = onPicture ? hexRaven : undefined;
  return (
    <View style={styles.fill}>
      <PictureBackdrop source={imageAssets.helvoBucksBg} />
      <ZolvaSafeAreaView
        {...pageErrorOf(balance)}
        {...(onPicture && {bgTransparent: true, gradientBg: false, barStyle: 'dark-content'})}
        pageTitle="HelvoBucks"
        navColorTheme={navColorTheme}
        headerBar
        headerBarContent={{
          numberSwitch: true,
          dropdownTitle: 'View HelvoBucks for.',
          navColorTheme,
          shownNumber: msisdn,
          onNumberChosen,
        }}
        stickyBottomContent={
          <ZolvaButton text="Deregister" theme="tertiary" align="center" lightContext disabled={isBusy} onPress={ask} />
        }>
        <ThemeContext value={false}>
          {balance.data && <Points {...balance.data} />}
          <StoreCard onPress={openStore} />
        </ThemeContext>
      </ZolvaSafeAreaView>
      <ZolvaBottomSheet
        open={isAsking}
        setOpen={setIsAsking}
        contentIcon="question"
        title="Are you sure you want to deregister?"
        bottomButtonText="Deregister"
        onBottomButtonPress={onDeregister}>
        <ZolvaText customSize={16}>
          {!!forfeited && (
            <>
              You will forfeit <FormatText styles={['extraBold']}>{forfeited}</FormatText>.{' '}
            </>
          )}
          You can register again at a later stage.
        </ZolvaText>
      </ZolvaBottomSheet>
    </View>
  );
}

/**
 * The colour is fixed rather than taken from the theme, because the same picture lies behind the
 * text in both themes.
 */
const CENTRED = {colorFixed: hexRaven, align: 'center', upperCase: true} as const;

/**
 * The amount shrinks by the length of its text so that long ones fit: 9 characters are still set
 * at 58, 10 drop to 36. The row about the next expiry appears only when that expiry has a display
 * name, and it wraps on narrow windows.
 */
function Points({awarenessMessage, displayName = '', next_expiry_points: next}: LoyaltyPointsBalance) {
  return (
    <View style={styles.points}>
      <ZolvaText {...CENTRED} customSize={18}>
        {awarenessMessage?.title}
      </ZolvaText>
      <ZolvaText {...CENTRED} bold customSize={displayName.length > 9 ? 36 : 58}>
        {displayName}
      </ZolvaText>
      {!!next?.displayName && (
        <View style={styles.expiry}>
          <ZolvaText colorFixed={hexRaven} bold customSize={14}>
            {next.displayName}
          </ZolvaText>
          <ZolvaText {...CENTRED} customSize={14}>
            {next.awarenessMessage?.title}
          </ZolvaText>
          <ZolvaText {...CENTRED} bold customSize={14}>
            {formatExpiry(next.expiry)}
          </ZolvaText>
        </View>
      )}
    </View>
  );
}

/**
 * The card reports its presses with the name of what was pressed, and only 'card' is passed on as
 * a wish to open the store.
 */
function StoreCard({onPress}: {onPress: () => void}) {
  return (
    <View style={styles.store}>
      <ZolvaCard
        border={false}
        hitStateBg={false}
        gradientBg="bgPearlLight"
        width={168}
        onPress={event => event === 'card' && onPress()}>
        <Picture source={imageAssets.helvoBucksLogo} style={styles.logo} />
        <ZolvaText customSize={14} align="center" colorFixed={hexRaven}>
          HelvoBucks Store
        </ZolvaText>
      </ZolvaCard>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  points: {paddingHorizontal: 16, paddingTop: 48, paddingBottom: 40},
  expiry: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4},
  store: {alignItems: 'center'},
  logo: {alignSelf: 'center', width: 100, height: 100, marginBottom: 12},
});
