/*
 * Draws a gift as a card: a gold band with its name or size and perhaps a tag, a body with the
 * description and dates, and a foot with the price. The same card serves a list, where a press
 * turns it golden and reports the gift, and a sheet, where it takes no press. The texts come ready
 * made from readGift, where an empty one stands for a missing value, and the optional parts are
 * left out for it.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import type {CardPressEvent} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {findImage, imageAssets} from '@/design-tokens/images';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import {Picture} from '../components/Picture';
import {GOLD_BAND, RewardCard} from '../components/RewardCard';
import type {ShownGift} from './gift';

type GiftCardProps = {
  cardItem: ShownGift;
  /** Off: only for show, as in a sheet. */
  isList?: boolean;
  /**
   * Has no effect unless isList is set. The card is memoized, so a handler that is new on each
   * render makes every card draw again.
   */
  handleCardPress?: (gift: ShownGift) => void;
};

const PRESSED_TIME = 300;

const bold = (text: string) => <FormatText styles={['extraBold']}>{text}</FormatText>;

/** A gift to claim; the store has a card of its own for bundles. */
export const GiftCard = memo(function GiftCard({cardItem: gift, isList, handleCardPress}: GiftCardProps) {
  const {pressed, press} = usePressDelay(undefined, PRESSED_TIME);

  function handlePress(event: CardPressEvent) {
    // Other events are dropped before press(), so that neither the golden look nor the handler
    // answers to them.
    if (event !== 'hitState') return;
    press();
    handleCardPress?.(gift);
  }

  // The arrow comes and goes with the press handler, so a card in a sheet doesn't look as if it
  // could be opened. "Once-Off" is left out for a free gift, whose price is a word such as "Free"
  // and not an amount.
  return (
    <RewardCard
      shadow={false}
      isGolden={pressed}
      onPress={isList ? handlePress : undefined}
      bandColors={GOLD_BAND}
      band={<Headline {...gift} />}
      foot={
        <>
          <View style={styles.words}>
            <ZolvaText bold customSize={28}>
              {gift.price}
            </ZolvaText>
            {!gift.isFree && (
              <ZolvaText upperCase customSize={12}>
                Once-Off
              </ZolvaText>
            )}
          </View>
          {isList && <ZolvaIcon icon="LargeArrow" />}
        </>
      }>
      <ZolvaText customSize={16} numberOfLines={4}>
        {gift.description}
      </ZolvaText>
      {!!gift.validity && <ZolvaText>{bold(gift.validity)} validity</ZolvaText>}
      {!!gift.expiryDate && <ZolvaText>Expires {bold(gift.expiryDate)}</ZolvaText>}
    </RewardCard>
  );
});

/** The brand's yellow, darkened until it can be read on white. */
const TAG_GOLD = '#8F6B00';

/**
 * A name wins over a size: it stands alone at 22, without unit or picture. Otherwise "50" with "R"
 * becomes "R50", while "2" with "GB" gives "2" at 40 and "GB" at 20 beside it. The picture follows
 * either kind of unit, with the SIM card standing in for an icon that isn't found.
 */
function Headline({name, value, uom, icon, tag}: ShownGift) {
  const isRand = uom === 'R';
  return (
    <View style={styles.headline}>
      <View style={styles.size}>
        <ZolvaText bold customSize={name ? 22 : 40} colorFixed={hexRaven}>
          {name || (isRand ? `R${value}` : value)}
        </ZolvaText>
        {!name && !!uom && (
          <>
            {!isRand && (
              <ZolvaText bold upperCase customSize={20} numberOfLines={1} colorFixed={hexRaven}>
                {uom}
              </ZolvaText>
            )}
            <Picture source={findImage(icon) ?? imageAssets.simcardSmall} contentFit="contain" style={styles.picture} />
          </>
        )}
      </View>
      {!!tag && (
        <View>
          <ZolvaBadge
            mode="pill"
            value={tag}
            neumorphic={false}
            fixedColor={hexPearl}
            fixedColorText={TAG_GOLD}
            fixedFontFamily={OrvaneSans.bold}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  words: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8},
  // Without room beside the name or size, the tag takes a line of its own.
  headline: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
    paddingVertical: 8,
  },
  size: {flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8},
  picture: {width: 27, height: 40},
});
