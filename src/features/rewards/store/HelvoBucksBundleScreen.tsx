import {CommonActions, useIsFocused, useNavigation} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import type {LoyaltyErrorAnswer} from '@/core/api/records/rewards';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useOrder} from '@/core/interaction/useOrder';
import {returnTo} from '@/core/navigation/navigationRef';
import {useIsStillShown} from '@/core/navigation/useGoBack';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {pointsOf, useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
import {showLoading, useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaCardNavigation} from '@/design-system/ZolvaCardNavigation';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaText} from '@/design-system/ZolvaText';
import {reloadDashboard} from '@/features/buy';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {tellElsewhere} from '../results';
import {GiftCard} from './GiftCard';
import {offersOf, prepareCategories, type Offer} from './offers';
import {endingOf, GLITCH, resultOf, type Purchase} from './purchase';
import {PurchaseSheet} from './PurchaseSheet';
import {useHelvoBucks} from './useHelvoBucks';

/** The store in which a registered number spends its points. */
export function HelvoBucksBundleScreen() {
  const [msisdn, select] = useManagedMsisdn();
  const {getHelvoBucksOffers, buyHelvoBucksOffers} = useHelvoBucks();
  const balance = useHelvobucksBalances({selectedMsisdn: msisdn});
  const isRegistered = !!balance.data?.registered;
  const offers = useQuery({
    ...ALWAYS_ANEW,
    queryKey: ['loyaltyOffers', msisdn],
    queryFn: async () => prepareCategories(await getHelvoBucksOffers(msisdn)),
    enabled: isRegistered,
  });
  const [choice, setChoice] = useState({category: 0, duration: 0});
  const [purchase, setPurchase] = useState<Purchase>();
  const [wasRefused, setWasRefused] = useState(false);
  const navigation = useNavigation();
  const isShown = useIsFocused();
  const isStillShown = useIsStillShown();

  const categories = offers.data ?? [];
  const categoryIndex = choice.category < categories.length ? choice.category : 0;
  const category = categories[categoryIndex];
  const {bearerName = '', filters = []} = category ?? {};
  const durationIndex = choice.duration < filters.length ? choice.duration : 0;
  const duration = filters[durationIndex]?.title;
  // Also during a retry, for which a query without data goes back to loading.
  const hasFailed = !offers.data && offers.isFetchedAfterMount;
  const {errorDetails} = refusalOf<LoyaltyErrorAnswer>(offers.error);

  useLoadingOverlay(isShown && (balance.isLoading || (offers.isLoading && !hasFailed)));

  const mustLeave = isShown && !balance.isLoading && !isRegistered;
  useEffect(() => {
    if (mustLeave) returnTo('RewardsStack', 'HelvoBucksScreen', {msisdn});
  }, [mustLeave, msisdn]);

  function chooseNumber(chosen: string) {
    select(chosen);
    // Whoever goes back sees the points of the same number.
    const landing = navigation.getState()?.routes.find(({name}) => name === 'HelvoBucksScreen');
    if (landing) navigation.dispatch({...CommonActions.setParams({msisdn: chosen}), source: landing.key});
    setChoice({category: categoryIndex, duration: 0});
    setWasRefused(false);
  }

  const reload = useGuardedAction(async () => {
    if (balance.isError) void balance.refetch();
    if ((await offers.refetch()).isError) return;
    setChoice(before => ({...before, duration: 0}));
    setWasRefused(false);
  });

  const ask = useGuardedAction((offer: Offer) => setPurchase({stage: 'buy', offer, bearerName, msisdn}));

  const buy = useOrder(async (asked: Purchase) => {
    const {productId, catalogueType: bundleType} = asked.offer;
    setPurchase(undefined);
    const release = showLoading();
    const stage = await endingOf(buyHelvoBucksOffers(asked.msisdn, {productId, bundleType}));
    release();
    // Whatever the answer: a purchase that seems to have failed may have gone through.
    reloadDashboard();
    if (!isStillShown()) tellElsewhere(resultOf({...asked, stage}));
    else if (stage === 'refused') setWasRefused(true);
    else setPurchase({...asked, stage});
  });

  const head = (
    <View style={styles.head}>
      {categories.length > 0 && (
        <ZolvaCardNavigation
          items={categories}
          selectedIndex={categoryIndex}
          onItemPress={(_, index) => setChoice({category: index, duration: 0})}
        />
      )}
      <ZolvaDivider horizontalPadding={16} />
      <Points displayName={balance.data?.displayName} />
      {filters.length > 0 && (
        <ZolvaDropdown
          // The dropdown would go on showing a pick that was made in another category.
          key={duration}
          variant="button"
          btnCompact
          fullWidth={false}
          icon="Filter"
          title="Duration."
          text={duration}
          items={filters}
          selectedIndex={durationIndex}
          onPress={({selectedItemIndex}) => setChoice({category: categoryIndex, duration: selectedItemIndex})}
        />
      )}
    </View>
  );

  return (
    <>
      <ZolvaSafeAreaView
        pageTitle="HelvoBucks bundles"
        customNavCloseButton="Close"
        navCloseButtonAlign="right"
        scrollEnabled={false}
        headerBar
        headerBarContent={{
          numberSwitch: true,
          dropdownTitle: 'View bundles for.',
          shownNumber: msisdn,
          onNumberChosen: chooseNumber,
          style: styles.bar,
        }}
        // Points that could not be renewed would pass for proof that nothing was spent.
        pageError={wasRefused || hasFailed || balance.isError}
        pageErrorTitle={GLITCH}
        pageErrorSubTitle={textOf(errorDetails?.supportMessage) || 'Please try again later.'}
        pageErrorBtnText="Done"
        pageErrorBusyLoading={offers.isFetching || balance.isFetching}
        pageErrorBtnPressed={reload}>
        <FlatList
          data={offersOf(category, duration)}
          keyExtractor={offer => `${categoryIndex}-${offer.id}`}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          ListHeaderComponent={head}
          ListEmptyComponent={offers.data && <ZolvaText align="center">There are no bundles to show.</ZolvaText>}
          renderItem={({item}) => (
            <View style={styles.sides}>
              <GiftCard
                isList
                cardItem={item}
                bearerName={bearerName}
                amount={pointsOf(balance.data?.value)}
                handleCardPress={ask}
              />
            </View>
          )}
        />
      </ZolvaSafeAreaView>
      {purchase && (
        <PurchaseSheet
          // A sheet closes itself shortly after its button, and must not take the next stage with it.
          key={purchase.stage}
          purchase={purchase}
          onBuy={() => void buy(purchase)}
          onReload={reload}
          onClose={() => setPurchase(now => (now === purchase ? undefined : now))}
        />
      )}
    </>
  );
}

function Points({displayName}: {displayName?: string}) {
  return (
    <View>
      <ZolvaGlow distance={120} />
      <ZolvaText bold upperCase align="center" mutedOpacity={0.64}>
        You Have
      </ZolvaText>
      <ZolvaText bold align="center" customSize={40}>
        {displayName}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {paddingBottom: 12},
  list: {paddingBottom: 64},
  head: {gap: 16, paddingBottom: 24},
  sides: {paddingHorizontal: 16},
});
