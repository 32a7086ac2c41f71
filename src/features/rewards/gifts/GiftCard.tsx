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
  handleCardPress?: (gift: ShownGift) => void;
};

export const GiftCard = memo(function GiftCard({cardItem: gift, isList, handleCardPress}: GiftCardProps) {
  const {pressed: hitState, press} = usePressDelay();
  const bold = (text: string) => (
    <FormatText styles={['extraBold']} hitState={hitState}>
      {text}
    </FormatText>
  );

  function handlePress(event: CardPressEvent) {
    if (event !== 'hitState') return;
    press();
    handleCardPress?.(gift);
  }

  return (
    <RewardCard
      shadow={false}
      onPress={isList ? handlePress : undefined}
      bandColors={GOLD_BAND}
      band={<Headline {...gift} />}
      foot={
        <>
          <View style={styles.words}>
            <ZolvaText bold customSize={28} hitState={hitState}>
              {gift.price}
            </ZolvaText>
            {!gift.isFree && !!gift.price && (
              <ZolvaText upperCase customSize={12} hitState={hitState}>
                Once-Off
              </ZolvaText>
            )}
          </View>
          {isList && <ZolvaIcon icon="LargeArrow" hitState={hitState} />}
        </>
      }>
      <ZolvaText customSize={16} numberOfLines={4} hitState={hitState}>
        {gift.description}
      </ZolvaText>
      {!!gift.validity && <ZolvaText hitState={hitState}>{bold(gift.validity)} validity</ZolvaText>}
      {!!gift.expiryDate && <ZolvaText hitState={hitState}>Expires {bold(gift.expiryDate)}</ZolvaText>}
    </RewardCard>
  );
});

/** The brand's yellow, darkened until it can be read on white. */
const TAG_GOLD = '#8F6B00';

function Headline({name, value, uom, icon, tag}: ShownGift) {
  const isRand = uom === 'R';
  return (
    <>
      <View style={styles.words}>
        <ZolvaText bold customSize={name ? 22 : 40} colorFixed={hexRaven}>
          {name || (isRand ? `R${value}` : value)}
        </ZolvaText>
        {!name && !!uom && (
          <>
            <ZolvaText bold upperCase customSize={20} numberOfLines={1} colorFixed={hexRaven}>
              {isRand ? '' : uom}
            </ZolvaText>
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
    </>
  );
}

const styles = StyleSheet.create({
  words: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8},
  picture: {width: 27, height: 40},
});
