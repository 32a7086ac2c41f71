/*
 * Puts a card together from its properties. They are completed first, then the press hook supplies
 * the pressed flag, and that flag with the theme gives the look that the surface, content and
 * corners share. The same `report` goes to the content and the corners, so their presses run
 * through one hook.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {imageAssets} from '@/design-tokens/images';
import {Pressable} from '@/platform/pressable';
import {useIsDarkMode} from '../theme';
import {CardContent} from './CardContent';
import {CardCorners} from './CardCorners';
import {cornersOf, dropShadowOf} from './cardLayout';
import {cardLookOf} from './cardLook';
import {CardSurface} from './CardSurface';
import {readCard} from './readCard';
import type {CardPressEvent, ZolvaCardProps} from './types';
import {useCardPress} from './useCardPress';

export type {CardPressEvent, ZolvaCardProps};

export function ZolvaCard(props: ZolvaCardProps) {
  const card = readCard(props);
  const {isHit, report, area} = useCardPress(card);
  const look = cardLookOf(card, isHit, useIsDarkMode());
  const widthCap = useAppDimensions(({appDimensions}) =>
    card.bodyWidth ? appDimensions.bodyWidth : appDimensions.colWidthFixed,
  );

  // The outer box and the pressable area get the same corners, so the shadow and the press follow
  // one outline.
  const corners = cornersOf(card, look.radius);
  const surface = (
    <CardSurface card={card} look={look}>
      <CardContent card={card} look={look} report={report} />
    </CardSurface>
  );

  // The corners stand beside the pressable area, not inside it, so a control there is not nested
  // in the card's own button. They are left out while the card loads.
  return (
    <View style={{width: card.width || undefined, maxWidth: card.maxWidth ? widthCap : '100%'}}>
      {!!card.jaggeredEdge && (
        <Image
          source={look.isDark ? imageAssets.jaggeredEdgeDark : imageAssets.jaggeredEdge}
          contentPosition="top"
          accessibilityLabel=""
          style={styles.tornEdge}
        />
      )}
      <View style={[corners, dropShadowOf(card, look.isDark)]}>
        {area ? (
          <Pressable {...area} style={corners}>
            {surface}
          </Pressable>
        ) : (
          surface
        )}
        {!card.contentLoading && <CardCorners card={card} look={look} report={report} />}
      </View>
    </View>
  );
}

/**
 * The negative margin draws the card 7 up under the strip, and the strip lets touches through to
 * it.
 */
const styles = StyleSheet.create({tornEdge: {height: 16, marginBottom: -7, zIndex: 1, pointerEvents: 'none'}});
