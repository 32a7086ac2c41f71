/*
 * Shows two reward tiles, points and gifts, each backed by its own query. The points tile prefers
 * fresh data and falls back to a copy from useWidgetCache, so it can fill in before the request
 * ends. The gifts tile writes its count through useDashboardApplets in an effect and displays the
 * value read back from there. Both offer a retry when loading fails.
 */
import {useQuery} from '@tanstack/react-query';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import type {LoyaltyPointsBalance} from '@/core/api/records/rewards';
import {useDashboardApplets} from '@/core/applets/useDashboardApplets';
import {parseNumber} from '@/core/format/numbers';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {giftsQuery} from '@/core/rewards/giftsQuery';
import {formatExpiry, useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
import {appStorage} from '@/core/storage/appStorage';
import {FormatText} from '@/design-system/FormatText';
import {RAVEN} from '@/design-system/theme/colors';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useWidgetCache} from '../useWidgetCache';
import type {AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletPicture, AppletTitle, BRAND_LOOK} from './AppletCard';

const POINTS_CACHE = 'AppletWidget_HelvoBucks';

export function AppletWidget_HelvoBucks({iconAddRemove}: AppletWidgetProps) {
  const {msisdn} = useDataContext();
  const {data, isLoading, isError, refetch} = useHelvobucksBalances({selectedMsisdn: msisdn});
  const held = useWidgetCache<LoyaltyPointsBalance>(POINTS_CACHE, data);
  const points = data ?? held;
  // A failed refetch that still has data leaves the stored copy alone; only an error with nothing
  // loaded leads to its removal.
  const isStoreSpoilt = isError && !data;

  useRefetchOnFocus(refetch);

  // Runs when the flag changes, not on each render. void marks the promise as deliberately not
  // awaited.
  useEffect(() => {
    if (isStoreSpoilt) void appStorage({key: POINTS_CACHE, type: 'removeItem'});
  }, [isStoreSpoilt]);

  // The loading look is kept for when there are no points at all, fresh or held. Besides choosing
  // Points or the invitation, registered moves the large coin: it sits 10 further out for an
  // invitation (-14 against -4).
  return (
    <AppletCard
      {...BRAND_LOOK}
      gradientBg="bgSunshineBody"
      imgBg="helvoBucksShine"
      target={{navStack: 'RewardsStack', navScreen: 'HelvoBucksScreen'}}
      iconAddRemove={iconAddRemove}
      contentLoading={isLoading && !points}
      contentLoadingChildrenList
      showError={isError}
      ErrorText1={"HelvoBucks couldn't load. \nPlease try refresh."}
      ErrorButtonText="Retry"
      onRetry={refetch}
      contentStyle={styles.spread}>
      <AppletPicture name="helvoBucksLogo" style={[styles.largeCoin, {right: points?.registered ? -4 : -14}]} />
      <AppletPicture name="helvoBucksLogo" style={styles.smallCoin} />
      <View aria-label="HelvoBucks" style={styles.header}>
        <AppletPicture name="helvoBucksIcon" style={styles.icon} />
        <ZolvaText bold colorFixed={RAVEN}>
          HelvoBucks
        </ZolvaText>
      </View>
      {points?.registered === true ? <Points points={points} /> : <Invitation />}
    </AppletCard>
  );
}

/**
 * The next expiry reads as one line of amount, message title and date. The first and last share
 * one style object, so they stay alike.
 */
function Points({points: {displayName, next_expiry_points: expiring}}: {points: LoyaltyPointsBalance}) {
  const bold = {styles: ['extraBold'], colorFixed: RAVEN} as const;
  return (
    <View style={styles.points}>
      <ZolvaText bold adjustsFontSizeToFit customSize={22} colorFixed={RAVEN}>
        {textOf(displayName)}
      </ZolvaText>
      <ZolvaText capitalize customSize={9} colorFixed={RAVEN}>
        <FormatText {...bold}>{textOf(expiring?.displayName)}</FormatText>
        {` ${textOf(expiring?.awarenessMessage?.title)} `}
        <FormatText {...bold}>{formatExpiry(textOf(expiring?.expiry))}</FormatText>
      </ZolvaText>
    </View>
  );
}

function Invitation() {
  return (
    <View style={styles.points}>
      <ZolvaText bold colorFixed={RAVEN}>
        Register now for HelvoBucks
      </ZolvaText>
      <ZolvaText customSize={9} colorFixed={RAVEN}>
        Exciting rewards and gifts await.
      </ZolvaText>
    </View>
  );
}

export function AppletWidget_Gifts({iconAddRemove}: AppletWidgetProps) {
  const {msisdn} = useDataContext();
  const {Giftdetails, setGiftdetails, clearGiftdetails} = useDashboardApplets();
  // refetchOnMount must follow the spread to win over it. 'always' fetches on mount even when the
  // cached reply is still fresh.
  const {data, isFetching, isError, refetch} = useQuery({...giftsQuery(msisdn), refetchOnMount: 'always'});
  // A reply without a count is a failure too. == null matches null and undefined but not 0, so
  // zero gifts is a valid answer. A query with neither reply nor error has not failed.
  const hasFailed = !isFetching && (isError || (data !== undefined && data?.unclaimedGiftsCount == null));

  // During a fetch neither branch runs, so the previous count stays until the outcome is known.
  // The two functions are dependencies, so they need a stable identity or this would run after
  // each render.
  useEffect(() => {
    if (hasFailed) clearGiftdetails();
    else if (data && !isFetching) setGiftdetails({count: parseNumber(data.unclaimedGiftsCount)});
  }, [data, isFetching, hasFailed, setGiftdetails, clearGiftdetails]);

  // contentLoading follows isFetching, so later refetches show as loading too, unlike in the
  // points tile.
  return (
    <AppletCard
      target={{navStack: 'RewardsStack', navScreen: 'GiftScreen', navParams: {}}}
      iconAddRemove={iconAddRemove}
      contentLoading={isFetching}
      showError={hasFailed}
      ErrorText1={"Gifts couldn't load. \nPlease try refresh."}
      ErrorButtonText="Retry"
      onRetry={refetch}
      contentStyle={styles.spread}>
      <AppletPicture name="BlackYellowPresent" style={styles.present} />
      <AppletTitle customSize={14}>My Gifts</AppletTitle>
      <View>
        <ZolvaText bold customSize={42}>
          {Giftdetails.count}
        </ZolvaText>
        <ZolvaText lowerCase customSize={16}>
          {Giftdetails.count > 1 ? 'unclaimed gifts' : 'unclaimed gift'}
        </ZolvaText>
      </View>
    </AppletCard>
  );
}

/**
 * The coins and the present are placed absolutely, and negative offsets let them reach past the
 * edge of the box that holds them.
 */
const styles = StyleSheet.create({
  spread: {justifyContent: 'space-between'},
  header: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 25, height: 25},
  largeCoin: {position: 'absolute', top: 44, width: 55, height: 55},
  smallCoin: {position: 'absolute', right: 20, bottom: -8, width: 30, height: 30, transform: [{rotate: '-30deg'}]},
  points: {marginBottom: 8},
  present: {position: 'absolute', top: 26, right: -22, width: 116, height: 116},
});
