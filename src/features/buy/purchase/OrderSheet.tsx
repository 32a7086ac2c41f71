import {StyleSheet, View} from 'react-native';
import type {PurchaseRequest, PurchaseResponse} from '@/core/api/records/purchase';
import type {Ending} from '@/core/changes/change';
import {textOf} from '@/core/format/values';
import {getContentIconFromString} from '@/core/icons/contentIcons';
import {ZolvaBottomSheet, type ZolvaBottomSheetProps} from '@/design-system/ZolvaBottomSheet';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {receiptFactsOf, type OrderFact} from './orderFacts';

type OrderSheetProps = ZolvaBottomSheetProps & {
  order: PurchaseRequest;
  /** What the user is asked to buy. */
  question: OrderFact[];
  ending?: Ending<PurchaseResponse | null>;
  onBuy: () => void;
  onDone: () => void;
};

/** Asks before an order is placed, and then tells how it ended. Only its buttons close it. */
export function OrderSheet({order, question, ending, onBuy, onDone, ...sheet}: OrderSheetProps) {
  const firm = {...sheet, open: true, dismissible: false};
  if (ending) {
    const told = {...firm, bottomButtonText: 'Done', onBottomButtonPress: onDone, bottomButtonTextSecondary: undefined};
    if (ending.kind === 'done') {
      return (
        <ZolvaBottomSheet {...told} aria-label="Summary">
          <Receipt reply={ending.answer} order={order} words={ending.words} />
        </ZolvaBottomSheet>
      );
    }
    const {title, description, icon} = ending.words;
    return (
      <ZolvaBottomSheet {...told} contentIcon={getContentIconFromString(icon)} title={title} subTitle={description} />
    );
  }

  return (
    <ZolvaBottomSheet {...firm} title="You are about to purchase." bottomButtonText="Buy" onBottomButtonPress={onBuy}>
      <Facts facts={question} />
    </ZolvaBottomSheet>
  );
}

type ReceiptProps = {
  reply: PurchaseResponse | null;
  order: PurchaseRequest;
  words: Extract<Ending, {kind: 'done'}>['words'];
};

function Receipt({reply, order, words}: ReceiptProps) {
  return (
    <View style={styles.receipt}>
      <ZolvaIcon icon={textOf(reply?.icon) || 'TickLarge'} customSize={70} />
      <ZolvaHeading paddingBottom={false}>{words?.title}</ZolvaHeading>
      {!!words?.description && <ZolvaText customSize={16}>{words.description}</ZolvaText>}
      <Facts facts={receiptFactsOf(reply, order)} />
    </View>
  );
}

/** Each label over its value. */
function Facts({facts}: {facts: OrderFact[]}) {
  return (
    <View style={styles.facts}>
      {facts.map(
        ([label, value]) =>
          textOf(value) !== '' && (
            <View key={label} style={styles.fact}>
              <ZolvaText>{label}</ZolvaText>
              <ZolvaText bold customSize={18}>
                {textOf(value)}
              </ZolvaText>
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  receipt: {alignItems: 'flex-start', gap: 16},
  facts: {alignSelf: 'stretch', gap: 16, paddingBottom: 40},
  fact: {gap: 2},
});
