import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsCarousel} from '@/component-package/ZdsCarousel';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {AppletWidgetProps} from '../applets/widgetFrame';
import {CardFrame, type NotificationCardProps} from './CardFrame';
import {CardRow} from './CardRow';
import {formatMessage, type NotificationCardItem} from './cards';
import {Unfolding} from './Unfolding';
import {useNotificationCards, type CardListProps} from './useNotificationCards';

const TWO_LINES_AND_LINK = 81;
const SIDE = 16;
const CARD_MARGIN = 5;

/** The notification cards of home, one to a page. Takes no room while there are none. */
export function AppletWidget_Notifications_New({onPress}: AppletWidgetProps) {
  const list = useNotificationCards(onPress);
  return (
    <Unfolding>
      {list.cards.length > 0 && (
        <View style={styles.block}>
          <HomeNotificationsCardsWidgetNew {...list} />
          <ZolvaDivider verticalPadding={8} />
        </View>
      )}
    </Unfolding>
  );
}

const HomeNotificationsCardsWidgetNew = memo(function CardList({cards, ...handlers}: CardListProps) {
  const {width, showDrawer} = useAppDimensions(state => state.appDimensions);
  const isDarkMode = useIsDarkMode();
  const draw = (item: NotificationCardItem) => <NotificationCardNew key={item.key} item={item} {...handlers} />;

  if (showDrawer) return <CardRow>{cards.map(draw)}</CardRow>;
  if (cards.length === 1) return cards.map(draw);
  return (
    <View style={styles.carousel}>
      <ZdsCarousel
        items={cards}
        itemsPerPage={1}
        spacing={CARD_MARGIN}
        edgePadding={SIDE - CARD_MARGIN}
        themeOverride={isDarkMode ? 'dark' : 'light'}
        template={item => <View style={{width: width - 40}}>{draw(item)}</View>}
      />
    </View>
  );
});

function NotificationCardNew(props: NotificationCardProps) {
  return (
    <CardFrame {...props} minHeight={TWO_LINES_AND_LINK}>
      {ink => (
        <ZolvaText fontWeightLight={false} customSize={14} colorFixed={ink} style={styles.message}>
          {formatMessage(props.item)}
        </ZolvaText>
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  block: {marginHorizontal: SIDE, marginTop: 8, gap: 8},
  // Takes back the margins that the carousel brings, so that the cards stand where a single one does.
  carousel: {marginTop: -16, marginBottom: -8},
  message: {lineHeight: 18},
});
