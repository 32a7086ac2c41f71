/*
 * Lists the details of a saved card as labelled rows. Values pass through `DetailItem`, which
 * leaves out a row without text, so a card with gaps shows no empty labels.
 */
import {StyleSheet, View} from 'react-native';
import type {SavedCard} from '@/core/api/records/billing';
import {textOf} from '@/core/format/values';
import {ZolvaText} from '@/design-system/ZolvaText';
import {formatCardNumber, lastFourOf} from './savedCard';

type Detail = {label: string; value?: string};

/**
 * The number is formatted only when the card has last digits to show. The name skips blank parts
 * before joining, so a surname alone gets no leading space.
 */
export function CardDetails({card}: {card: SavedCard}) {
  return (
    <View style={styles.rows}>
      <DetailItemFlex
        left={{label: 'Card number', value: lastFourOf(card) && formatCardNumber(card)}}
        right={{label: 'Expiry date', value: card.expiryDate}}
      />
      <DetailItem label="Card nickname" value={card.surname} />
      <DetailItem label="Name on card" value={[card.firstName, card.surname].map(textOf).filter(Boolean).join(' ')} />
      <DetailItem label="Card type" value={card.cardType} />
      <DetailItem label="Card issuer" value={card.cardIssuer} />
      <DetailItem label="eMail address" value={card.email} />
    </View>
  );
}

function DetailItem({label, value}: Detail) {
  if (!textOf(value)) return null;
  return (
    <View style={styles.item}>
      <ZolvaText customSize={12}>{label}</ZolvaText>
      <ZolvaText bold customSize={16} numberOfLines={1}>
        {textOf(value)}
      </ZolvaText>
    </View>
  );
}

/**
 * The pair keeps no room for a missing side: without a card number, the expiry date moves to the
 * left.
 */
function DetailItemFlex({left, right}: {left: Detail; right: Detail}) {
  return (
    <View style={styles.pair}>
      <DetailItem {...left} />
      <DetailItem {...right} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {gap: 16, paddingBottom: 16},
  item: {gap: 2},
  pair: {flexDirection: 'row', gap: 48},
});
