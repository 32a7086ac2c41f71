/*
 * Works out the measures of a card from the properties that `readCard` has completed: corner
 * radii, padding, shadow with its margins, and gradient angle. The functions are pure and share no
 * state. `cornersOf` takes its radius from the caller, so the look of the card has to be settled
 * first.
 */
import type {ViewStyle} from 'react-native';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {softShadow} from '../theme/shadows';
import type {Card} from './readCard';

/** How much `largeContent` adds to the subtitle, the body and the icons. */
export const largeStepOf = (card: Card) => (card.largeContent ? 7 : 0);

export function cornersOf(card: Card, radius: number) {
  // A torn edge lies along the top, so the top corners stay square under it.
  const top = card.borderRadiusTop && !card.jaggeredEdge ? radius : 0;
  const bottom = card.borderRadiusBottom ? radius : 0;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
}

/**
 * The first match wins, so the large settings also override `padding: false` and `customPadding`.
 */
function usualPaddingOf(card: Card): [vertical: number, horizontal: number] {
  if (card.paddingHorizontalLarge && card.paddingVerticalLarge) return [24, 24];
  if (card.paddingLarge) return [16, 24];
  if (card.largeContent) return [24, 24];
  const side = card.customPadding ?? (card.microCard ? 8 : ZolvaConst.baseContainerSpacing);
  // A micro card with `paddingBadgeStyle` has a side of 8, so it gets 4 vertically and 8
  // horizontally. A header panel starts from 0.
  const padding = card.padding && !card.headerPanel ? side : 0;
  const vertical = card.paddingBadgeStyle ? padding / 2 : padding;
  return [card.paddingVerticalLarge ? 24 : vertical, card.paddingHorizontalLarge ? 10 : padding];
}

/**
 * A custom value of 0 counts as unset because of `||`. A custom vertical value also replaces the 8
 * extra of a header panel.
 */
export function getCardPaddingStyle(card: Card) {
  const [vertical, horizontal] = usualPaddingOf(card);
  return {
    paddingVertical: card.paddingVerticalCustom || vertical + (card.headerPanel ? 8 : 0),
    paddingHorizontal: card.paddingHorizontalCustom || horizontal,
  };
}

function reachOf(card: Card): [offset: number, distance: number] {
  if (!card.shadowBottom) return [0, 10];
  if (card.shadowLarge) return [4, 12];
  return [card.shadowGridContext ? 4 : card.shadowBottomOffset, 25];
}

/** The drop shadow, the hairline under the card, and the room that they need. */
export function dropShadowOf(card: Card, isDark: boolean): ViewStyle | undefined {
  // The margins go together with the shadow, so a card without one takes no room for it.
  if (!card.shadow || card.cardStyle3) return undefined;
  const [offset, distance] = reachOf(card);
  return {
    boxShadow: [
      {color: `rgba(0, 0, 0, ${isDark ? 0.08 : 0.025})`, offsetX: 0, offsetY: 1},
      softShadow(card.shadowColor ?? `rgba(0, 0, 0, ${isDark ? 0.08 : 0.03})`, distance, [0, offset]),
    ],
    marginTop: card.shadowLarge || card.shadowGridContext ? 10 : 0,
    marginBottom: card.shadowBottomSpacer ? 2 : 1,
  };
}

/** The direction of the gradient, in degrees. */
export function gradientAngleOf({
  gradientBgLocations,
  gradientBgStart = {x: 1, y: 0},
  gradientBgEnd = {x: 1, y: 1},
}: Card) {
  // Zero degrees points up and y grows downwards, hence the swapped y terms. From (0, 0) to (1, 0)
  // is atan2(1, 0), or 90 degrees; the default points give 180.
  const radians = Math.atan2(gradientBgEnd.x - gradientBgStart.x, gradientBgStart.y - gradientBgEnd.y);
  // Points that lack a numeric coordinate make the angle NaN, which falls back to 180.
  return gradientBgLocations && Number.isFinite(radians) ? Math.round((radians * 180) / Math.PI) : 180;
}
