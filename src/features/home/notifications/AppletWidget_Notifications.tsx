import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaCarouselCard} from '@/design-system/ZolvaCarouselCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {AppletWidgetProps} from '../applets/widgetFrame';
import {CardFrame} from './CardFrame';
import {CardRow} from './CardRow';
import {formatNumberLine, RATING, type NotificationCardItem} from './cards';
import {useNotificationCards, type CardHandlers, type CardListProps} from './useNotificationCards';

const CARD_HEIGHT = 104;

/** The notification cards of the applet grid, as a stack to flick through. */
export function AppletWidget_Notifications({onPress}: AppletWidgetProps) {
  const list = useNotificationCards(onPress);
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

/** In the stack, `item` comes from the stack itself. */
function NotificationCard({item, ...handlers}: CardHandlers & {item?: NotificationCardItem; isStacked?: boolean}) {
  if (!item) return null;
  const numberLine = Array.isArray(item.content) && item.content.length === 1 && formatNumberLine(item);

  return (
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
  );
}

const styles = StyleSheet.create({
  sides: {marginHorizontal: 16},
  single: {marginTop: 16},
  stack: {marginBottom: 8},
});
