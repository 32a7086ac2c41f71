/*
 * Stacks everything inside a card's surface. Overlay colour and glow come first, then header and
 * body, then the tag, the centred icon and the bottom bar, and finally the error layer. The order
 * in the markup is the order of painting, so moving an element changes what it covers. Each part
 * receives the same card and look; only the error layer also gets `report`, to pass on its
 * buttons.
 */
import {Image} from 'expo-image';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {imageAssets} from '@/design-tokens/images';
import {ZolvaGlow} from '../ZolvaGlow';
import {ZolvaIcon} from '../ZolvaIcon';
import {BottomBar} from './BottomBar';
import {CardBody} from './CardBody';
import {CardError, errorHeightOf} from './CardError';
import {CardHeader} from './CardHeader';
import {cornersOf, getCardPaddingStyle} from './cardLayout';
import type {CardPartProps, ReportingPartProps} from './parts';
import type {Card} from './readCard';

export function CardContent({card, look, report}: ReportingPartProps) {
  // Loading wins over an error, so the error layer disappears as soon as a new attempt sets
  // `contentLoading`. The content beneath is hidden from screen readers while the error shows.
  const showsError = !!card.showError && !card.contentLoading;
  // The least height grows with the error layer, which is positioned absolutely and cannot stretch
  // the card by itself. With a second text and a second button it needs 112 + 20 + 44 = 176, so a
  // card with a `minHeight` of 120 becomes 176 high.
  const container: ViewStyle = {
    ...cornersOf(card, look.radius),
    alignSelf: placeOf(card),
    justifyContent: card.alignJustifyContent,
    alignItems: card.alignItems,
    minHeight: Math.max(card.minHeight, showsError ? errorHeightOf(card) : 0),
    margin: card.imgBg ? card.imgBgGap : 0,
  };

  return (
    <View style={[styles.container, container]}>
      {!!card.overlay && <View style={[styles.layer, {backgroundColor: look.overlayColor}]} />}
      {!!card.innerShadowGlow && <ZolvaGlow distance={card.innerShadowGlowDistance} />}
      <View
        aria-hidden={showsError}
        style={[styles.wrapper, getCardPaddingStyle(card), !!card.blurContent && styles.inset]}>
        <CardHeader card={card} look={look} />
        <CardBody card={card} look={look} />
      </View>
      {!!card.showTag && (
        <Image
          source={imageAssets.tag}
          contentFit="contain"
          contentPosition="top"
          accessibilityLabel=""
          style={styles.tag}
        />
      )}
      {!!card.blurCenterIcon && <CentreIcon card={card} look={look} />}
      {!!look.barColor && <BottomBar color={look.barColor} height={card.cardBorderLgHeight} />}
      {showsError && <CardError card={card} look={look} report={report} />}
    </View>
  );
}

/** Only a card without a width of its own lets `align` gather its content at one place. */
function placeOf({maxWidth, width, align}: Card): ViewStyle['alignSelf'] {
  // Any `align` other than centre or right gathers the content at the left.
  if (maxWidth || width || !align) return 'stretch';
  if (align === 'center') return 'center';
  return align === 'right' ? 'flex-end' : 'flex-start';
}

/**
 * Shows the icon that the header leaves out when `blurCenterIcon` is set. An `iconSize` of 0 or
 * none gives 30.
 */
function CentreIcon({card, look}: CardPartProps) {
  return (
    <View style={[styles.layer, styles.centred]}>
      <View style={[styles.frostedCircle, styles.centred]}>
        <ZolvaIcon icon={card.icon} customSize={card.iconSize || 30} customColor={look.iconColor} />
      </View>
    </View>
  );
}

/**
 * The container's `overflow` hides the bottom bar before it has slid in and trims the layers to
 * the rounded corners. The layers let touches through to what lies below them.
 */
const styles = StyleSheet.create({
  container: {flexGrow: 1, maxWidth: '100%', overflow: 'hidden'},
  wrapper: {maxWidth: '100%'},
  inset: {margin: 20},
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  centred: {alignItems: 'center', justifyContent: 'center'},
  frostedCircle: {minWidth: 21, minHeight: 21, borderRadius: 1000, backgroundColor: 'rgba(255, 255, 255, 0.24)'},
  tag: {position: 'absolute', top: 0, right: 8, width: 32, height: 44, pointerEvents: 'none'},
});
