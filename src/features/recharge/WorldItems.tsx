/*
 * Chooses what the recharge card shows for one bearer: the voucher form, the airtime form, the
 * bundle chooser or a notice that there are no bundles. The bearer type decides first, and the
 * number of bundles counts only for the types that are left. The airtime form gets its own props,
 * while the remaining props travel on to the chooser unchanged, with `bearerItem` handed over as
 * its `bundle`.
 */
import {StyleSheet, View} from 'react-native';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {AirtimeRecharge, type AirtimeRechargeProps} from './airtime/AirtimeRecharge';
import type {RechargeBearerItem} from './bundles/bearerItems';
import {BundlesRecharge, type BundlesRechargeProps} from './bundles/BundlesRecharge';
import {PageCard} from './components/PageCard';
import {VoucherRecharge} from './voucher/VoucherRecharge';

type WorldItemsProps = Omit<BundlesRechargeProps, 'bundle'> & {
  bearerItem: RechargeBearerItem;
  recipient: string;
  /** A heading or the recipient stands above the card, in the place of its margin. */
  isHeaded: boolean;
  airtime: AirtimeRechargeProps;
};

/** The card with the body of one bearer type. */
export function WorldItems({bearerItem, recipient, isHeaded, airtime, ...chooser}: WorldItemsProps) {
  // Vouchers and airtime are settled before the bundles are counted, because `UpdateDataResponse`
  // can add both bearers with an empty list. Counting first would put the notice in place of their
  // forms.
  function drawBody() {
    if (chooser.bearerType === 'voucher') return <VoucherRecharge recipient={recipient} />;
    if (chooser.bearerType === 'airtime') return <AirtimeRecharge {...airtime} />;
    // The chooser of advances also leads to their other types.
    const hasChoice = chooser.bearerType === 'kreda' || bearerItem.bundles.length > 0;
    return hasChoice ? <BundlesRecharge {...chooser} bundle={bearerItem} /> : <NoBundles />;
  }

  return (
    <View style={[styles.body, !isHeaded && styles.lowered]}>
      <PageCard>{drawBody()}</PageCard>
    </View>
  );
}

export function NoBundles() {
  return (
    <View style={styles.notice}>
      <ZolvaIcon icon="Info" customSize={64} />
      <ZolvaText bold customSize={24}>
        There are no bundles available for now.
      </ZolvaText>
      <ZolvaText customSize={16}>Take a look again a little later.</ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {flexGrow: 1, flexShrink: 1},
  lowered: {marginTop: 30},
  notice: {alignItems: 'flex-start', gap: 16, padding: 16, paddingTop: 48},
});
