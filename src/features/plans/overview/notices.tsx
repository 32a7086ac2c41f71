/*
 * Draws the coloured notices of the plan page: the missed payment with its link to pay, and the
 * scheduled plan change with its link to withdraw it. Both hand their text and action to one
 * shared row of icon, text and link. The missed payment notice also tells the page how far down it
 * reaches, so that the content under it can make room.
 */
import {useLayoutEffect, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {textOf} from '@/core/format/values';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaBlurView} from '@/design-system/ZolvaBlurView';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {findZolvaIcon} from '@/design-tokens/icons/zolvaIcons';
import {hexCrimson, hexPearl} from '@/design-tokens/palette';
import type {MissedPayment} from './useMissedPayment';

/**
 * The page passes in the state of the check, and the notice keeps none of its own.
 */
type MissedPaymentBannerProps = {
  payment: MissedPayment;
  /** Lies over the plan's banner, which makes room for it. */
  isFloating: boolean;
  /** The payment may have been made meanwhile: nothing can be paid before a new check has succeeded. */
  isChecking: boolean;
  hasCheckFailed: boolean;
  onPay: () => void;
  onCheckAgain: () => void;
  /** Told how far down the page the notice reaches while it floats. */
  onReach: (bottom: number) => void;
};

/**
 * Used both for the style and for the reported reach. With two separate values the layout below
 * would leave the wrong gap.
 */
const FLOATING_TOP = 200;

/**
 * A failed check changes text, link and action together: "Try again" asks for a new check and
 * never pays. While that check runs the link stays visible but disabled. An icon name that the
 * design system does not know falls back to 'Fault'.
 */
export function MissedPaymentBanner({
  payment,
  isFloating,
  isChecking,
  hasCheckFailed,
  ...on
}: MissedPaymentBannerProps) {
  const isUncertain = isChecking || hasCheckFailed;
  const noteMovement = useNoteMovement();
  // Runs before the new state is painted, on mounting and each time the notice turns from certain
  // to uncertain or back, as the link then changes its meaning under the user's finger.
  useLayoutEffect(noteMovement, [noteMovement, isUncertain]);

  return (
    <View
      role="alert"
      style={isFloating ? styles.floating : styles.apart}
      // A browser reports no change of place alone, so the place is not read from the layout.
      onLayout={({nativeEvent: {layout}}) => on.onReach(FLOATING_TOP + layout.height)}>
      <Notice
        icon={findZolvaIcon(payment.icon) ? textOf(payment.icon) : 'Fault'}
        ground={hexCrimson}
        link={hasCheckFailed ? 'Try again' : textOf(payment.navLabel)}
        isBusy={isChecking}
        onPress={hasCheckFailed ? on.onCheckAgain : on.onPay}>
        {hasCheckFailed ? (
          <ZolvaText colorFixed={hexPearl}>Your missed payment couldn’t be checked.</ZolvaText>
        ) : (
          <ZolvaText colorFixed={hexPearl}>
            <FormatText styles={['extraBold']} colorFixed={hexPearl}>
              {textOf(payment.message)}
            </FormatText>{' '}
            {textOf(payment.longMessage)}
          </ZolvaText>
        )}
      </Notice>
    </View>
  );
}

/**
 * The ground is half transparent so that the blur behind it shows through, and the panel's hidden
 * overflow cuts the blur to the rounded corners.
 */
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

type NoticeProps = {
  icon: string;
  ground: string;
  link: string;
  isBusy?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/**
 * An empty `link` leaves out the button, and with it the only way to call `onPress`.
 */
function Notice({icon, ground, link, isBusy, onPress, children}: NoticeProps) {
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
            disabled={isBusy}
            onPress={onPress}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  floating: {position: 'absolute', zIndex: 1, top: FLOATING_TOP, left: '5%', width: '90%'},
  apart: {margin: 16},
  panel: {borderRadius: 16, overflow: 'hidden'},
  notice: {flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 16, borderRadius: 16},
  texts: {flex: 1, gap: 8},
});
