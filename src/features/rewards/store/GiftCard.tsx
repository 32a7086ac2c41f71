/*
 * Draws one offer as a card, with its size on a coloured band, its name and description in the
 * body and its price at the foot. A single test, whether the known points cover the offer, sets
 * the band, the shadow, the arrow's opacity and whether a press is taken, so these cannot
 * disagree. A press goes through usePressDelay, whose pressed flag reaches the texts and the arrow
 * as hitState, and then hands the offer to the caller.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatCurrencyWithSpacing} from '@/core/format/money';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {FormatText} from '@/design-system/FormatText';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {ofMode} from '@/design-tokens/modes';
import {hexRaven} from '@/design-tokens/palette';
import {Picture} from '../components/Picture';
import {GOLD_BAND, RewardCard} from '../components/RewardCard';
import {descriptionOf, type Offer} from './offers';

type GiftCardProps = {
  cardItem: Offer;
  bearerName: string;
  /** Off: only for show, as in a sheet. */
  isList?: boolean;
  /** The points that there are to spend, while they are known. */
  amount?: number;
  handleCardPress?: (offer: Offer) => void;
};

const GREY_BANDS = {light: ['rgba(0,0,0,0.16)', 'rgba(0,0,0,0.16)'], dark: ['#626262', '#636567']};

/** One bundle of the store. It is golden, and can be pressed, while the points cover it. */
export const GiftCard = memo(function GiftCard(props: GiftCardProps) {
  const {cardItem: offer, bearerName, isList = false, amount, handleCardPress} = props;
  const greyBand = ofMode(GREY_BANDS, useIsDarkMode());
  const {pressed, press} = usePressDelay(() => handleCardPress?.(offer));
  // Unknown points count as too few, so a card stays grey and inert until the balance is there.
  // Equality is enough: with 500 points an offer of 500 is golden and one of 501 is grey.
  const isAffordable = isList && amount !== undefined && offer.value1 <= amount;
  // The length of the formatted text picks its size at the foot: up to 14 characters are drawn at
  // 32, from 15 on at 24. The box around it may shrink, which leaves room for the arrow.
  const price = formatCurrencyWithSpacing(offer.displayName1);

  // Of the events that the card reports, 'hitState' alone starts the press. Without enough points
  // there is no handler at all.
  return (
    <RewardCard
      shadow={isAffordable}
      onPress={isAffordable ? event => event === 'hitState' && press() : undefined}
      bandColors={isAffordable ? GOLD_BAND : greyBand}
      band={<Size offer={offer} isAirtime={bearerName.toLowerCase() === 'airtime'} isGolden={isAffordable} />}
      foot={
        <>
          <View style={styles.shrinking}>
            <ZolvaText bold customSize={price.length > 14 ? 24 : 32} hitState={pressed}>
              {price}
            </ZolvaText>
          </View>
          {isList && <ZolvaIcon icon="LargeArrow" mutedOpacity={isAffordable ? 1 : 0.24} hitState={pressed} />}
        </>
      }>
      <ZolvaText customSize={16} hitState={pressed}>
        <FormatText styles={['extraBold']} hitState={pressed}>
          {offer.displayName}{' '}
        </FormatText>
        {descriptionOf(offer)}
      </ZolvaText>
    </RewardCard>
  );
});

/**
 * Airtime puts the offer's name before the SIM picture. Other bearers put the picture first, then
 * the value and its type on one baseline.
 */
function Size({offer, isAirtime, isGolden}: {offer: Offer; isAirtime: boolean; isGolden: boolean}) {
  // Shared by the texts of the band, which add their own size. On gold the colour is fixed in both
  // modes; undefined leaves it to ZolvaText.
  const line = {bold: true, upperCase: true, numberOfLines: 1, colorFixed: isGolden ? hexRaven : undefined};
  const sim = (
    <Picture source={isGolden ? imageAssets.simcardSmall : imageAssets.simcardSmallGrey} style={styles.sim} />
  );

  if (isAirtime) {
    return (
      <>
        <ZolvaText {...line} customSize={35}>
          {offer.displayName}
        </ZolvaText>
        {sim}
      </>
    );
  }
  return (
    <>
      {sim}
      <View style={styles.size}>
        <ZolvaText {...line} customSize={48} style={styles.figure}>
          {offer.value}
        </ZolvaText>
        <ZolvaText {...line} customSize={20}>
          {offer.type}
        </ZolvaText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  shrinking: {flexShrink: 1},
  sim: {width: 27, height: 40},
  size: {flexDirection: 'row', alignItems: 'baseline', gap: 4},
  figure: {lineHeight: 56},
});
