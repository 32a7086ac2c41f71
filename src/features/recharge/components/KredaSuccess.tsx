/*
 * Lays out the receipt of a purchase from the gateway's reply: an icon, a heading and up to four
 * labelled rows. Values pass through the formatters for numbers and text here, and `Facts` then
 * leaves out the empty ones.
 */
import {StyleSheet, View} from 'react-native';
import type {PurchaseResponse} from '@/core/api/records/purchase';
import {formatSANWithPrefixZero} from '@/core/format/phone';
import {sentenceCaseStyle} from '@/core/format/text';
import {textOf} from '@/core/format/values';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {Facts} from './Facts';

/** What a completed purchase did, in the gateway's own words. */
export function KredaSuccess({paymentData}: {paymentData: PurchaseResponse}) {
  // Each info block may be missing from the reply. Its label and value are then undefined, and the
  // row disappears instead of showing a bare label.
  const {icon, title, productInfo, beneficiaryInfo, validityInfo, paymentInfo} = paymentData;
  return (
    <View style={styles.summary}>
      <ZolvaIcon icon={textOf(icon)} customSize={70} />
      {!!textOf(title) && <ZolvaHeading paddingBottom={false}>{textOf(title)}</ZolvaHeading>}
      <View style={styles.facts}>
        <Facts
          facts={[
            [productInfo?.label, productInfo?.value],
            [beneficiaryInfo?.label, formatSANWithPrefixZero(beneficiaryInfo?.value)],
            [validityInfo?.label, sentenceCaseStyle(textOf(validityInfo?.value))],
            [paymentInfo?.label, paymentInfo?.value],
          ]}
        />
      </View>
    </View>
  );
}

/**
 * The summary aligns its children to the left, so the facts must stretch themselves to get the
 * full width.
 */
const styles = StyleSheet.create({summary: {alignItems: 'flex-start', gap: 16}, facts: {alignSelf: 'stretch'}});
