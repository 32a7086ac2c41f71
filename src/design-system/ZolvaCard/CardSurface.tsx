/*
 * Builds the ground on which a card's content lies. From the bottom up these are the border, the
 * background colour, the gradient, the picture and then the children. The finished surface is
 * returned as it is, laid on a soft surface, or set on a gradient frame.
 */
import {Image} from 'expo-image';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {findImage} from '@/design-tokens/images';
import {GradientFill} from '../theme/GradientFill';
import {SoftSurface} from '../ZolvaNeumorphism/SoftSurface';
import {cornersOf, gradientAngleOf} from './cardLayout';
import type {CardLook} from './cardLook';
import type {Card} from './readCard';

type CardSurfaceProps = {card: Card; look: CardLook; children: ReactNode};

/** Everything under the card's content: frame, border, ground, gradient and picture. */
export function CardSurface({card, look, children}: CardSurfaceProps) {
  const {radius, borderWidth, borderColor} = look;
  const corners = cornersOf(card, radius);

  // The outer radius is larger by the border's width, so that both curves run parallel: a radius
  // of 16 with a border of 2 gives 18 outside. A radius of 0 stays 0, which keeps square cards
  // square.
  const surface = (
    <View style={[{borderWidth, borderColor}, cornersOf(card, radius && radius + borderWidth)]}>
      <View style={[corners, {backgroundColor: look.background}, card.style]}>
        <GradientFill
          colors={look.gradient}
          angle={gradientAngleOf(card)}
          locations={card.gradientBgLocations}
          style={corners}
        />
        {!!card.imgBg && <Picture card={card} source={card.imgBg} radius={radius} />}
        {children}
      </View>
    </View>
  );

  // Checked before the frame, so a card with `cardStyle3` never shows `look.frame`.
  if (card.cardStyle3) {
    return (
      <SoftSurface theme="cardStyle" bottomsheetContext={card.bottomsheetContext} borderRadius={radius}>
        {surface}
      </SoftSurface>
    );
  }
  if (!look.frame) return surface;
  return (
    <View style={styles.frame}>
      <GradientFill colors={look.frame} angle={160} style={corners} />
      {surface}
    </View>
  );
}

function Picture({card, source, radius}: {card: Card; source: string; radius: number}) {
  // A source containing "http" is loaded from the network; any other is looked up among the app's
  // own images. If the lookup finds nothing, the card simply has no picture.
  const picture = source.includes('http') ? {uri: source} : findImage(source);
  if (!picture) return null;

  // The corners shrink with the gap: a radius of 24 and a gap of 8 give 16. Where the gap is the
  // larger one, the radius stops at 0 instead of turning negative.
  return (
    <View style={[styles.pictureBox, {margin: card.imgBgGap}, cornersOf(card, Math.max(0, radius - card.imgBgGap))]}>
      <Image
        source={picture}
        blurRadius={card.blurBg ? card.blurBgRadius : 0}
        accessibilityLabel=""
        style={[styles.picture, !!card.cardHeroSmall && styles.raised]}
      />
    </View>
  );
}

/**
 * The frame's padding of 1 lets its gradient show as a thin line along the top and left edges
 * only. `raised` moves the picture's top above its box, where `overflow` cuts it off.
 */
const styles = StyleSheet.create({
  frame: {paddingTop: 1, paddingLeft: 1},
  pictureBox: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  picture: {flex: 1},
  raised: {marginTop: '-10%'},
});
