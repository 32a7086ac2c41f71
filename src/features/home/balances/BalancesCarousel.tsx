import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ZdsCarousel} from '@/component-package/ZdsCarousel';
import {ZdsDashboardBalanceCard} from '@/component-package/ZdsDashboardBalanceCard';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {areBalancesComing} from '@/core/homeData/areBalancesComing';
import {useIsDarkMode} from '@/design-system/theme';
import {hexCrimson, hexCrimsonDark} from '@/design-tokens/palette';
import {CAROUSEL_EDGE, PLACEHOLDER_GREY, SectionHeader} from '../components/SectionHeader';
import type {BalanceCard} from './balanceCards';
import {pressCard, pressCardButton} from './cardPresses';
import {useDashboardBalanceQuery} from './useDashboardBalanceQuery';

/** Long enough to see that a press on "Refresh" did something. */
const PLACEHOLDER_TIME = 1000;

const WALLET_NIGHT = ['#193947', '#0C1C24'];
const WALLET_COLOURS = {
  iconColor: '#ffcb05',
  customBackgroundLight: ['#03669A', '#024466'],
  customBackgroundDark: WALLET_NIGHT,
  customIconBackgroundLight: WALLET_NIGHT,
  customIconBackgroundDark: WALLET_NIGHT,
};

export function BalancesCarousel() {
  const {balanceCards, dashboardData, isOutOfDate, isRefreshing, handleRefresh} = useDashboardBalanceQuery();
  const isLoading = areBalancesComing(dashboardData);
  const isDarkMode = useIsDarkMode();
  const [wasPressed, setPressed] = useState(false);

  useEffect(() => {
    if (!wasPressed) return;
    const timer = setTimeout(() => setPressed(false), PLACEHOLDER_TIME);
    return () => clearTimeout(timer);
  }, [wasPressed]);

  function handlePress() {
    setPressed(true);
    handleRefresh();
  }

  const lacksBalances =
    (dashboardData.isError || dashboardData.isSuccess) && dashboardData.data?.unifiedBalances?.mainBalances == null;
  const isWaiting = isLoading || wasPressed;
  return (
    <View>
      <SectionHeader title="Balances" isLoading={isLoading}>
        {!isLoading && <RefreshButton isDisabled={wasPressed || isRefreshing} onPress={handlePress} />}
      </SectionHeader>
      {isWaiting && <Placeholders />}
      {!isWaiting && (lacksBalances ? <Failure /> : isOutOfDate && <OutOfDate />)}
      {!isWaiting && balanceCards.length > 0 && (
        <ZdsCarousel
          // A browser would stay with the card that was first when another takes its place.
          key={balanceCards[0]?.id}
          // Two balances of a server can bear one name.
          items={balanceCards.map((card, id) => ({id, card}))}
          template={({card}) => <Card card={card} />}
          itemsPerPage={2}
          edgePadding={CAROUSEL_EDGE}
          alignItemsToStart
          themeOverride={isDarkMode ? 'dark' : 'light'}
        />
      )}
    </View>
  );
}

function Card({card}: {card: BalanceCard}) {
  const debtColor = useIsDarkMode() ? hexCrimsonDark : hexCrimson;
  const {id, iconName, heading, amount, indicator, indicatorColor, buttonText} = card;
  return (
    <ZdsDashboardBalanceCard
      {...{iconName, heading, amount, indicator, indicatorColor, buttonText}}
      {...(id === 'Kuvo' && WALLET_COLOURS)}
      amountColor={indicator === 'Due' ? debtColor : undefined}
      hideViewDetails={!card.navStack}
      hideBuyButton={!card.buttonNavStack}
      onPress={card.navStack && (() => void pressCard(card))}
      onButtonPress={() => void pressCardButton(card)}
    />
  );
}

function RefreshButton({isDisabled, onPress}: {isDisabled: boolean; onPress: () => void}) {
  return (
    <Pressable
      role="button"
      aria-label="Refresh"
      disabled={isDisabled}
      style={({pressed}) => [styles.refresh, (isDisabled || pressed) && styles.dimmed]}
      onPress={onPress}>
      <ZdsText size="MicroRegular" style={styles.capitals}>
        Refresh
      </ZdsText>
      <ZdsIcon name="Refresh" />
    </Pressable>
  );
}

function Placeholders() {
  return (
    <View accessible role="progressbar" aria-label="Loading balances" style={styles.placeholders}>
      {[0, 1].map(place => (
        <View key={place} style={styles.placeholder}>
          <View style={styles.placeholderIcon} />
          <View style={styles.placeholderButton} />
        </View>
      ))}
    </View>
  );
}

function Failure() {
  return (
    <View role="alert" style={styles.failure}>
      <ZdsIcon name="Info" size={32} />
      <ZdsText size="BodyBold">Balances couldn't load</ZdsText>
      <ZdsText size="Card" style={styles.centred}>
        Please refresh the page or try again later.
      </ZdsText>
    </View>
  );
}

function OutOfDate() {
  return (
    <View role="alert" style={styles.outOfDate}>
      <ZdsIcon name="Info" />
      <ZdsText size="MicroRegular" style={styles.wrapping}>
        Couldn't refresh. These balances may be out of date.
      </ZdsText>
    </View>
  );
}

const styles = StyleSheet.create({
  refresh: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 48},
  dimmed: {opacity: 0.45},
  wrapping: {flexShrink: 1},
  capitals: {textTransform: 'uppercase'},
  placeholders: {flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 30},
  placeholder: {
    justifyContent: 'space-between',
    width: 164,
    height: 140,
    padding: 16,
    borderRadius: 24,
    backgroundColor: PLACEHOLDER_GREY,
  },
  placeholderIcon: {width: 24, height: 24, borderRadius: 12, backgroundColor: PLACEHOLDER_GREY},
  placeholderButton: {height: 32, borderRadius: 16, backgroundColor: PLACEHOLDER_GREY},
  failure: {alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 186, padding: 16},
  centred: {textAlign: 'center'},
  outOfDate: {flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8, paddingHorizontal: 16},
});
