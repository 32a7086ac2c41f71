/*
 * Draws the badge as a coloured band that holds an optional icon, a divider and the label, with a
 * pointer below it on some variants. The variant gives the ground and the ink, the size table
 * gives the measures. The pointer is a turned square painted before the band, which hides its
 * upper part.
 */
import {StyleSheet, View} from 'react-native';
import type {RibbonVariant} from '@/design-tokens/enumerations';
import {zolvaDrawings} from '@/design-tokens/icons/zolvaDrawings';
import {lookUp} from '@/design-tokens/lookUp';
import {zolvaTokens} from '@/design-tokens/tokens';
import {PEARL, RAVEN, SUNSHINE, TRANSPARENT} from '../theme/colors';
import {ZolvaDivider} from '../ZolvaDivider';
import {ZolvaIcon} from '../ZolvaIcon';
import {BadgeLabel} from './BadgeLabel';
import {bubbleStyles} from './Bubble';
import type {ZolvaBadgeProps} from './types';

/**
 * `points` says which variants can have a pointer; on the others `ribbonPointer` has no effect. A
 * variant that is not found here is drawn as `yellow`.
 */
const variants: Record<RibbonVariant, {ground: string; ink: string; points?: boolean}> = {
  yellow: {ground: SUNSHINE, ink: RAVEN, points: true},
  black: {ground: RAVEN, ink: PEARL, points: true},
  noBackgroundBlack: {ground: TRANSPARENT, ink: RAVEN},
  noBackgroundWhite: {ground: TRANSPARENT, ink: PEARL},
  blue: {ground: zolvaTokens.zolvaBaseOptionsColourNavy, ink: PEARL},
  orange: {ground: zolvaTokens.zolvaBaseOptionsColourHornet, ink: PEARL},
};

/**
 * An icon whose drawing has a `viewBox` gets the wide slot, 60 by 12 in the default size, and any
 * other gets the square of 22. The caller's own width and height win over both, each by itself.
 */
const sizes = {
  default: {label: 16, square: 22, iconWidth: 60, iconHeight: 12, divider: {verticalPadding: 3, horizontalPadding: 5}},
  small: {label: 10, square: 14, iconWidth: 45, iconHeight: 9, divider: {verticalPadding: 2, horizontalPadding: 3}},
};

export function Ribbon({badge}: {badge: ZolvaBadgeProps}) {
  const {ribbonType = 'icon', ribbonSize = 'default', ribbonPointer = true, ribbonIcon, value} = badge;
  const {ground, ink, points} = lookUp(variants, badge.ribbonVariant) ?? variants.yellow;
  const size = sizes[ribbonSize];
  // The slot is made for word marks, in which a square sign would be a speck.
  const isSquare = !lookUp(zolvaDrawings, ribbonIcon)?.viewBox;
  // The type `text` leaves the icon out even when one is given. The divider hangs on this too, as
  // it needs something on both sides.
  const hasIcon = ribbonType === 'icon' && !!ribbonIcon;

  return (
    <View style={styles.centring}>
      {points && ribbonPointer && ribbonSize === 'default' && (
        <View style={[styles.pointer, {backgroundColor: ground}]} />
      )}
      <View style={[badge.style, bubbleStyles.pill, styles.band, {backgroundColor: ground}]}>
        {hasIcon && (
          <ZolvaIcon
            icon={ribbonIcon}
            customColor={ink}
            customWidth={badge.ribbonIconWidth ?? (isSquare ? size.square : size.iconWidth)}
            customHeight={badge.ribbonIconHeight ?? (isSquare ? size.square : size.iconHeight)}
          />
        )}
        {hasIcon && !!value && <ZolvaDivider orientation="vertical" {...size.divider} />}
        <BadgeLabel badge={badge} size={size.label} color={ink} />
      </View>
    </View>
  );
}

/**
 * Turned by 45 degrees, the square of 20 reaches about 14 from its centre, which lies 5 above the
 * band's lower edge. With the rounded corner, some 7 to 8 points show below the band.
 */
const styles = StyleSheet.create({
  centring: {alignItems: 'center'},
  band: {flexDirection: 'row', alignItems: 'center'},
  pointer: {position: 'absolute', bottom: -5, width: 20, height: 20, borderRadius: 4, transform: [{rotate: '45deg'}]},
});
