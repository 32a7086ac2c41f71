/*
 * Lets a registered number browse offers by category and duration and buy one with its points. The
 * balance comes first, because it enables the query for the offers, and both follow the selected
 * number. A tapped card becomes the asked order, which opens the question; buying notes it as the
 * ordered one and runs the change. The resulting ending shows either the outcome sheet or, for a
 * declined purchase, the page error. As long as there is an ending, the overlay and the move away
 * from the screen are held back.
 */
import {CommonActions, useIsFocused, useNavigation} from '@react-navigation/native';
import {useQuery} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {getLoyaltyOffers} from '@/core/api/products';
import type {LoyaltyErrorAnswer} from '@/core/api/records/rewards';
import {useChange} from '@/core/changes/useChange';
import {textOf} from '@/core/format/values';
import {refusalOf} from '@/core/gateway/replies';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {returnTo} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {useHelvobucksBalances} from '@/core/rewards/useHelvobucksBalances';
import {useLoadingOverlay} from '@/core/stores/overlay';
import {ZolvaCardNavigation} from '@/design-system/ZolvaCardNavigation';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {buyWithPoints, GLITCH, isDeclined, type Order} from '../changes';
import {hasFailed, pageErrorOf} from '../loyalty/balance';
import {GiftCard} from './GiftCard';
import {offersOf, prepareCategories, type Category, type Offer} from './offers';
import {PurchaseOutcome, PurchaseQuestion} from './PurchaseSheet';

/** The store in which a registered number spends its points. */
export function HelvoBucksBundleScreen() {
  const {hasUsableNumber} = useDataContext();
  const [msisdn, select] = useManagedMsisdn();
  const balance = useHelvobucksBalances({selectedMsisdn: msisdn});
  // A balance that has not arrived counts as unregistered here, which merely delays the offers.
  // Leaving the screen needs an explicit false instead.
  const isRegistered = !!balance.data?.registered;
  const offers = useQuery({
    ...ALWAYS_ANEW,
    queryKey: ['loyaltyOffers', msisdn],
    // Grouping happens inside the query, so the cached data is already categories, and an error
    // thrown while preparing them shows up as a failed query.
    queryFn: async () => prepareCategories(await getLoyaltyOffers(msisdn)),
    enabled: isRegistered,
  });
  // Positions, not objects, so a refetch can replace the categories underneath. They may point
  // past the end of a newer list; the render corrects that below without changing this state.
  const [choice, setChoice] = useState({category: 0, duration: 0});
  const [asked, setAsked] = useState<Order>();
  // Kept apart from the asked order, which is cleared after a purchase while the outcome still has
  // to show what was bought.
  const [ordered, setOrdered] = useState<Order>();
  const {run, isBusy, ending, close} = useChange(buyWithPoints, {ownEnding: true});
  const navigation = useNavigation();
  const isShown = useIsFocused();

  const categories = offers.data ?? [];
  // A position past the end falls back to the first: with 3 categories, a choice of 3 becomes 0.
  // With no categories at all, the category is undefined and the defaults below stand in. The
  // duration is corrected in the same way.
  const categoryIndex = choice.category < categories.length ? choice.category : 0;
  const category = categories[categoryIndex];
  const {bearerName = '', filters = []} = category ?? {};
  const durationIndex = choice.duration < filters.length ? choice.duration : 0;
  const duration = filters[durationIndex]?.title;
  // Also during a retry, for which a query without data goes back to loading.
  const hasNoOffers = !offers.data && offers.isFetchedAfterMount;
  // A failed balance brings its own page error, which takes the place of the one for the offers.
  const hasNoPoints = hasFailed(balance);
  // A declined purchase is told on the page; other endings go to the outcome sheet.
  const wasDeclined = ending?.kind === 'refused' && isDeclined(ending.error);
  // The support message comes from the declined purchase if there is one, otherwise from the
  // failed offers. A blank one gives way to the fixed text in the page error.
  const {errorDetails} = refusalOf<LoyaltyErrorAnswer>(wasDeclined ? ending.error : offers.error);

  // How a purchase ended is read first, whatever is loading or must be left by then.
  const isWaiting = isShown && !ending;
  // The negated flags lift the overlay once a failure is on the page, so a retry does not cover
  // the error and its button.
  useLoadingOverlay(isWaiting && ((balance.isLoading && !hasNoPoints) || (offers.isLoading && !hasNoOffers)));

  // Strictly false, because an undefined answer only means that the balance is still unknown.
  // Without that, the screen would be left while loading.
  const mustLeave = isWaiting && (!hasUsableNumber || balance.data?.registered === false);
  // Navigation is a side effect and must wait until after the render. The number goes along, so
  // the landing screen opens for the same one.
  useEffect(() => {
    if (mustLeave) returnTo('RewardsStack', 'HelvoBucksScreen', {msisdn});
  }, [mustLeave, msisdn]);

  // A second tap on a number without points comes when the store has been left.
  const chooseNumber = useWhileShown((chosen: string) => {
    select(chosen);
    // Whoever goes back sees the points of the same number.
    const landing = navigation.getState()?.routes.find(({name}) => name === 'HelvoBucksScreen');
    // The source key aims the params at the landing route; without it they would be set on this
    // screen. If that route is not in the stack, nothing is sent.
    if (landing) navigation.dispatch({...CommonActions.setParams({msisdn: chosen}), source: landing.key});
    // The corrected category is kept, while the duration starts over, as the offers of another
    // number may have other filters. Closing then removes an ending that belonged to the former
    // number.
    setChoice({category: categoryIndex, duration: 0});
    close();
  });

  // The order fixes the number and the bearer at the moment of the tap, so a later choice does not
  // change what is bought.
  const ask = useGuardedAction((offer: Offer) => setAsked({msisdn, offer, bearerName}));

  async function buy(order: Order) {
    // Before the answer: a late second tap gets none, and must not take away the outcome of the first.
    setOrdered(order);
    // Without a truthy answer the question stays open with its order.
    if (await run(order)) setAsked(undefined);
  }

  // The refetch is not awaited, so the sheet closes at once. Offers that are already there stay in
  // the list meanwhile, since a refetch with data does not count as loading.
  function finish() {
    if (ending?.kind !== 'done') void offers.refetch();
    close();
  }

  // A refetch resolves even when it fails, hence the check of isError instead of a catch. On
  // failure the page error stays up. On success, closing also clears a declined ending, which
  // would otherwise keep the error in front of the new offers.
  const reload = useGuardedAction(async () => {
    if ((await offers.refetch()).isError) return;
    setChoice(before => ({...before, duration: 0}));
    close();
  });

  // The keys of the list include the category, so an offer with the same id in two categories does
  // not reuse a card. The text for an empty list waits for data, or it would appear during the
  // first load.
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
        {...(hasNoPoints
          ? pageErrorOf(balance)
          : {
              pageError: wasDeclined || hasNoOffers,
              pageErrorTitle: GLITCH,
              pageErrorSubTitle: textOf(errorDetails?.supportMessage) || 'Please try again later.',
              pageErrorBtnText: 'Done',
              pageErrorBusyLoading: offers.isFetching,
              pageErrorBtnPressed: reload,
            })}>
        <FlatList
          data={offersOf(category, duration)}
          keyExtractor={offer => `${categoryIndex}-${offer.id}`}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <StoreHead
              categories={categories}
              categoryIndex={categoryIndex}
              durationIndex={durationIndex}
              points={balance.data?.displayName}
              onChoose={(category, duration) => setChoice({category, duration})}
            />
          }
          ListEmptyComponent={offers.data && <ZolvaText align="center">There are no bundles to show.</ZolvaText>}
          renderItem={({item}) => (
            <View style={styles.sides}>
              <GiftCard
                isList
                cardItem={item}
                bearerName={bearerName}
                amount={balance.data?.value}
                handleCardPress={ask}
              />
            </View>
          )}
        />
      </ZolvaSafeAreaView>
      {asked && (
        <PurchaseQuestion
          order={asked}
          isBusy={isBusy}
          onBuy={() => void buy(asked)}
          onClose={() => setAsked(undefined)}
        />
      )}
      {ordered && ending && !wasDeclined && <PurchaseOutcome order={ordered} ending={ending} onClose={finish} />}
    </>
  );
}

type StoreHeadProps = {
  categories: Category[];
  categoryIndex: number;
  durationIndex: number;
  points?: string;
  /**
   * Takes both positions at once, because a new category must also reset the duration: picking the
   * third category passes 2 and 0.
   */
  onChoose: (category: number, duration: number) => void;
};

/**
 * Keeps no choice of its own; the positions come in already corrected and go back through
 * onChoose. Categories and durations are left out while there are none.
 */
function StoreHead({categories, categoryIndex, durationIndex, points, onChoose}: StoreHeadProps) {
  const filters = categories[categoryIndex]?.filters ?? [];
  const duration = filters[durationIndex]?.title;

  return (
    <View style={styles.head}>
      {categories.length > 0 && (
        <ZolvaCardNavigation
          items={categories}
          selectedIndex={categoryIndex}
          onItemPress={(_, index) => onChoose(index, 0)}
        />
      )}
      <ZolvaDivider horizontalPadding={16} />
      <Points displayName={points} />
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
          onPress={({selectedItemIndex}) => onChoose(categoryIndex, selectedItemIndex)}
        />
      )}
    </View>
  );
}

/**
 * Until the balance is known, the heading stands above an empty line.
 */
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
