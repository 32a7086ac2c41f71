/*
 * Draws a titled list of saved cards, or a message with a link when there are none. A tap on a
 * card hands the whole card to the owner, and the link calls the action that came with the empty
 * state. Nothing is loaded or remembered here.
 */
import {StyleSheet, View} from 'react-native';
import type {SavedCard} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {formatCardNumber, withLastFour} from './savedCard';

type EmptyState = {message: string; actionText: string; onActionPress: () => void};

type CardListSectionProps = {
  title: string;
  subtitle: string;
  cards: SavedCard[];
  onCardPress: (card: SavedCard) => void;
  /**
   * Without it an empty list shows just the title and subtitle.
   */
  emptyState?: EmptyState;
  /**
   * Changes the test IDs of the headings and adds an icon and a sentence to the empty state. It
   * does not filter `cards`, so the owner must pass the right ones.
   */
  isPlexano?: boolean;
};

/**
 * Cards are keyed by position, which stays unique even if two cards have the same token or none.
 * Dividers stand between cards only: of three cards, those at 0 and 1 get one and the last does
 * not.
 */
export function CardListSection({title, subtitle, cards, onCardPress, emptyState, isPlexano}: CardListSectionProps) {
  const kind = isPlexano ? 'plexano' : 'regular';
  return (
    <View>
      <ZolvaHeading testID={`section-title-${kind}`} customSize={24} numberOfLines={1} paddingBottom={false}>
        {title}
      </ZolvaHeading>
      <View style={styles.subtitle}>
        <ZolvaText testID={`section-subtitle-${kind}`} customSize={14} numberOfLines={1}>
          {subtitle}
        </ZolvaText>
      </View>
      {cards.map((card, index) => (
        <PaymentCard key={index} card={card} onPress={onCardPress} showDivider={index < cards.length - 1} />
      ))}
      {cards.length === 0 && emptyState && <NoCard {...emptyState} isPlexano={isPlexano} />}
    </View>
  );
}

type PaymentCardProps = {card: SavedCard; onPress: (card: SavedCard) => void; showDivider?: boolean};

/**
 * The token is used here only to build test IDs. A card without a type is announced as "Card",
 * while its visible type line stays blank. The icon, type and number sit in one pressable, so the
 * full row reacts to a tap.
 */
function PaymentCard({card, onPress, showDivider = true}: PaymentCardProps) {
  const token = textOf(card.cardTokenisedValue);
  const type = textOf(card.cardType);
  return (
    <>
      <DimmingPressable
        testID={`payment-card-${token}`}
        role="button"
        aria-label={withLastFour(type || 'Card', card)}
        onPress={() => onPress(card)}
        style={styles.card}>
        <ZolvaIcon testID={`card-icon-${token}`} icon="CardFront" customSize={56} />
        <View style={styles.texts}>
          <ZolvaText testID={`card-type-${token}`} bold customSize={16} numberOfLines={1}>
            {type}
          </ZolvaText>
          <ZolvaText testID={`card-number-${token}`}>{formatCardNumber(card)}</ZolvaText>
        </View>
      </DimmingPressable>
      {showDivider && <ZolvaDivider />}
    </>
  );
}

/**
 * The message and the link appear for both kinds of list. The link runs `onActionPress` without
 * arguments, so the owner has to bind whatever the action needs.
 */
function NoCard({message, actionText, onActionPress, isPlexano}: EmptyState & {isPlexano?: boolean}) {
  return (
    <View style={styles.empty}>
      {isPlexano && <ZolvaIcon testID="plexano-empty-icon" icon="Info" customSize={24} />}
      <View style={styles.texts}>
        <ZolvaText testID="empty-state-message" bold>
          {message}
        </ZolvaText>
        {isPlexano && (
          <ZolvaText testID="plexano-empty-description">
            You have no card loaded to pay for your Plexano account.
          </ZolvaText>
        )}
        <DimmingPressable testID="empty-state-action" role="link" onPress={onActionPress} style={styles.action}>
          <ZolvaText bold underline>
            {actionText}
          </ZolvaText>
        </DimmingPressable>
      </View>
    </View>
  );
}

/**
 * `texts` is shared by the card rows and the empty state; its `flex: 1` confines the text to the
 * width beside the icon, so a long card type is cut off instead of running past the edge. The
 * minimum height of `action` keeps the short link easy to tap.
 */
const styles = StyleSheet.create({
  subtitle: {marginTop: 4, marginBottom: 8},
  card: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8},
  texts: {flex: 1, gap: 4},
  empty: {flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginTop: 16},
  action: {alignSelf: 'flex-start', justifyContent: 'center', minHeight: 48},
});
