import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {textOf} from '@/core/format/values';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaBlurView} from '@/design-system/ZolvaBlurView';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexCrimson, hexPearl} from '@/design-tokens/palette';
import type {MissedPayment} from './useMissedPayment';

export function MissedPaymentBanner({payment, onPay}: {payment: MissedPayment; onPay: () => void}) {
  return (
    <View role="alert" style={styles.banner}>
      <Notice icon={textOf(payment.icon)} ground={hexCrimson} link={textOf(payment.navLabel)} onPress={onPay}>
        <ZolvaText colorFixed={hexPearl}>
          <FormatText styles={['extraBold']} colorFixed={hexPearl}>
            {textOf(payment.message)}
          </FormatText>{' '}
          {textOf(payment.longMessage)}
        </ZolvaText>
      </Notice>
    </View>
  );
}

export function ScheduledNotice({text, onCancel}: {text: string; onCancel: () => void}) {
  return (
    <View style={styles.panel}>
      <ZolvaBlurView />
      <Notice icon="Help" ground="rgba(0, 0, 0, 0.5)" link="Cancel plan change" onPress={onCancel}>
        <ZolvaText colorFixed={hexPearl}>{text}</ZolvaText>
      </Notice>
    </View>
  );
}

type NoticeProps = {icon: string; ground: string; link: string; onPress: () => void; children: ReactNode};

function Notice({icon, ground, link, onPress, children}: NoticeProps) {
  return (
    <View style={[styles.notice, {backgroundColor: ground}]}>
      <ZolvaIcon icon={icon} customSize={24} customColor={hexPearl} />
      <View style={styles.texts}>
        {children}
        {!!link && (
          <ZolvaButton
            type="hyperLink"
            underLine
            bold
            align="left"
            padding={false}
            customFontColor={hexPearl}
            text={link}
            onPress={onPress}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {position: 'absolute', top: 200, left: '5%', width: '90%'},
  panel: {borderRadius: 16, overflow: 'hidden'},
  notice: {flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 16, borderRadius: 16},
  texts: {flex: 1, gap: 8},
});
