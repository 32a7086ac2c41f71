import {StyleSheet, View} from 'react-native';
import {ZdsCarousel} from '@/component-package/ZdsCarousel';
import {ZdsDashboardOfferCard} from '@/component-package/ZdsDashboardOfferCard';
import {useFlag} from '@/core/config/appConfig';
import {Delayed} from '@/core/layout/Delayed';
import {isMeantForFormer} from '@/core/interaction/movement';
import {navigateByName} from '@/core/navigation/navigationRef';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {hexPearl, hexRaven, hexSunshine} from '@/design-tokens/palette';
import {useCatalogueQuery} from '@/features/buy';
import {CAROUSEL_EDGE, PLACEHOLDER_GREY, SectionHeader} from '../components/SectionHeader';
import {offerCardsOf, type OfferCard} from './offerCards';
import {usePromotions} from './queries';

type Theme = 'light' | 'dark';

type BestOffersProps = {
  /** The screen's own number, which a screen that covers it does not change. */
  msisdn: string;
  title: string;
  /** The category line of every deal, in place of its own. */
  categoryText?: string;
  /** The theme of the cards; by default the opposite of the app's. */
  themeOverride?: Theme;
  /** Closes the block with a divider. */
  isRechargeScreen?: boolean;
};

const dealIcon = {iconBackgroundColor: hexSunshine, iconColor: hexRaven};
const promotionIcons = {
  dark: {iconBackgroundColor: hexPearl, iconColor: hexRaven},
  light: {iconBackgroundColor: hexRaven, iconColor: hexPearl},
};

/** The promotions and recommended deals of a number. Without any, the block is left out. */
export function BestOffers({msisdn, title, categoryText, themeOverride, isRechargeScreen}: BestOffersProps) {
  const isDarkMode = useIsDarkMode();
  const {data: catalogue, isLoading} = useCatalogueQuery(msisdn);
  const promotions = usePromotions(msisdn);
  const isNewDesign = useFlag('FEATURE_NEW_DESIGN_BUY');
  const cards = offerCardsOf({
    msisdn,
    // While the newer shop is off, a promotion leads to the Recharge tab: there it would seem dead.
    promotions: isRechargeScreen && !isNewDesign ? [] : promotions.data?.applets,
    deals: catalogue?.recommendedDeals,
    categoryText,
  });
  const cardTheme = themeOverride ?? (isDarkMode ? 'light' : 'dark');

  return (
    <Delayed waitBeforeShow={50}>
      {(isLoading || cards.length > 0) && (
        <>
          <View style={styles.start}>
            <ZolvaDivider verticalPadding={8} />
          </View>
          <SectionHeader title={title} isLoading={isLoading} />
          {isLoading ? (
            <Placeholder />
          ) : (
            <ZdsCarousel
              // A browser would stay with the first deal when promotions arrive in front of it.
              key={cards[0]?.id}
              items={cards}
              template={card => <Offer card={card} theme={cardTheme} />}
              itemsPerPage={1}
              edgePadding={CAROUSEL_EDGE}
              alignItemsToStart
              themeOverride={isDarkMode ? 'dark' : 'light'}
            />
          )}
        </>
      )}
      {isRechargeScreen && (
        <View style={styles.end}>
          <ZolvaDivider verticalPadding={8} />
        </View>
      )}
    </Delayed>
  );
}

function Offer({card, theme}: {card: OfferCard; theme: Theme}) {
  const {stack, ...target} = card.target;
  return (
    <ZdsDashboardOfferCard
      {...(card.isPromotion ? promotionIcons[theme] : dealIcon)}
      priceText={card.priceText}
      mainText={card.mainText}
      categoryText={card.categoryText}
      iconName={card.iconName}
      iconSize={40}
      textWrap={false}
      themeOverride={theme}
      // An offer lies where a contact has just been chosen.
      onPress={() => isMeantForFormer() || navigateByName(stack, target)}
    />
  );
}

function Placeholder() {
  return (
    <View accessible role="progressbar" aria-label="Loading offers" style={styles.placeholder}>
      <View style={styles.placeholderIcon} />
    </View>
  );
}

const styles = StyleSheet.create({
  start: {marginHorizontal: 16},
  end: {marginTop: 8, marginHorizontal: 16},
  placeholder: {
    width: 300,
    height: 88,
    margin: 16,
    marginBottom: 30,
    padding: 8,
    borderRadius: 24,
    backgroundColor: PLACEHOLDER_GREY,
  },
  placeholderIcon: {width: 72, height: 72, borderRadius: 18, backgroundColor: hexSunshine, opacity: 0.4},
});
