import {memo} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useGlide} from '@/core/interaction/useGlide';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaCarouselCard} from '@/design-system/ZolvaCarouselCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {AppletWidgetProps} from '../applets/widgetFrame';
import {CardFrame} from './CardFrame';
import {CardRow} from './CardRow';
import {formatNumberLine, RATING, type NotificationCardItem} from './cards';
import {useNotificationCards, type CardListProps} from './useNotificationCards';

const CARD_HEIGHT = 104;
const LEAVE_TIME = 300;

/** The notification cards of the applet grid, as a stack to flick through. */
export function AppletWidget_Notifications({onPress}: AppletWidgetProps) {
  const list = useNotificationCards(onPress, LEAVE_TIME);
  return list.cards.length > 0 ? <HomeNotificationsCardsWidget {...list} /> : null;
}

const HomeNotificationsCardsWidget = memo(function CardList({cards, ...handlers}: CardListProps) {
  const showDrawer = useAppDimensions(state => state.appDimensions.showDrawer);
  const drawn = cards.map(item => <NotificationCard key={item.key} item={item} {...handlers} />);

  if (showDrawer) {
    return (
      <View style={styles.sides}>
        <CardRow>{drawn}</CardRow>
      </View>
    );
  }
  if (cards.length === 1) {
    return (
      <>
        <View style={[styles.sides, styles.single]}>{drawn}</View>
        <ZolvaDivider verticalPadding={16} />
      </>
    );
  }
  return (
    <View style={styles.stack}>
      <ZolvaCarouselCard mode="parallax" isVertical showNavigation height={CARD_HEIGHT} heightOffset={10} data={cards}>
        <NotificationCard isStacked {...handlers} />
      </ZolvaCarouselCard>
    </View>
  );
});

type StackedCardProps = Omit<CardListProps, 'cards'> & {item?: NotificationCardItem; isStacked?: boolean};

/** In the stack, `item` comes from the stack itself. */
function NotificationCard({item, leavingId, ...handlers}: StackedCardProps) {
  const isLeaving = item?.id === leavingId;
  // The stack hands this drawing on to the next card, which must be there at once.
  const opacity = useGlide(isLeaving ? 0 : 1, isLeaving ? LEAVE_TIME : 0, {isNative: true});
  const translateY = opacity.interpolate({inputRange: [0, 1], outputRange: [-25, 0]});
  if (!item) return null;
  const numberLine = Array.isArray(item.content) && item.content.length === 1 && formatNumberLine(item);

  return (
    <Animated.View style={{opacity, transform: [{translateY}]}}>
      <CardFrame item={item} minHeight={CARD_HEIGHT} {...handlers}>
        {ink => (
          <View>
            <ZolvaText bold customSize={16} colorFixed={ink} numberOfLines={item.type === RATING ? 3 : 2}>
              {item.title}
            </ZolvaText>
            {!!numberLine && (
              <ZolvaText bold customSize={16} colorFixed={ink}>
                {numberLine}
              </ZolvaText>
            )}
          </View>
        )}
      </CardFrame>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sides: {marginHorizontal: 16},
  single: {marginTop: 16},
  stack: {marginBottom: 8},
});
