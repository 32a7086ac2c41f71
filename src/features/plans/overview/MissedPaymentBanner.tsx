/*
 * Shows a missed payment as a red banner with an icon, two texts and a link that calls onPay. All
 * its words and the icon come from the payment passed in, so the caller decides whether there is a
 * banner at all.
 */
import {StyleSheet, View} from 'react-native';
import {textOf} from '@/core/format/values';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexCrimson, hexPearl} from '@/design-tokens/palette';
import type {MissedPayment} from './useMissedPayment';

/**
 * The alert role lets a screen reader announce the banner when it appears.
 */
export function MissedPaymentBanner({payment, onPay}: {payment: MissedPayment; onPay: () => void}) {
  return (
    <View role="alert" style={styles.banner}>
      <ZolvaIcon icon={textOf(payment.icon)} customSize={24} customColor={hexPearl} />
      <View style={styles.texts}>
        <ZolvaText bold colorFixed={hexPearl}>
          {textOf(payment.message)}
        </ZolvaText>
        <ZolvaText colorFixed={hexPearl}>{textOf(payment.longMessage)}</ZolvaText>
        <ZolvaButton
          type="hyperLink"
          underLine
          bold
          align="left"
          padding={false}
          customFontColor={hexPearl}
          text={textOf(payment.navLabel)}
          onPress={onPay}
        />
      </View>
    </View>
  );
}

/**
 * Absolute positioning takes the banner out of the layout: it lies over the page and pushes
 * nothing down. A left edge at 5% and a width of 90% centre it.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 200,
    left: '5%',
    width: '90%',
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: hexCrimson,
  },
  texts: {flex: 1, gap: 4},
});
