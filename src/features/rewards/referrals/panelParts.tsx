/*
 * Draws the pieces of the Tribeo referral panel: its grip, the notice about the limit, the button
 * that starts a referral, the offer and the outcome. The pieces keep no state. Whether something
 * is open, full, disabled or busy comes in through props, and presses go out through callbacks, so
 * the owner of the panel decides what follows. The outcome takes its icon and its button label
 * from the parts that the app referral page uses too.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import type {Ending} from '@/core/changes/change';
import {useIsDarkMode} from '@/design-system/theme';
import {GradientFill} from '@/design-system/theme/GradientFill';
import {softShadow} from '@/design-system/theme/shadows';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexPearl} from '@/design-tokens/palette';
import {Pressable} from '@/platform/pressable';
import {labelAfter, OutcomeIcon} from './parts';

/**
 * Shared by the pieces that have one main action.
 */
type OnPress = {onPress: () => void};

/**
 * The pressable strip keeps its height of 36 when the bar is not drawn, so the content below does
 * not move and a press still works. Screen readers learn from aria-expanded whether the panel is
 * full.
 */
export function Grip({isDrawn, isFull, onPress}: OnPress & {isDrawn: boolean; isFull: boolean}) {
  // Half-transparent in both modes, so the ground shows through the bar.
  const backgroundColor = useIsDarkMode() ? '#ffffff4d' : '#00000053';
  return (
    <Pressable role="button" aria-label="Referrals" aria-expanded={isFull} style={styles.grip} onPress={onPress}>
      {isDrawn && <View style={[styles.bar, {backgroundColor}]} />}
    </Pressable>
  );
}

/**
 * The text names the limit of 5 in words, so it must change together with PENDING_LIMIT in the
 * rules. A press on the cross only calls onClose; the box goes when its owner stops drawing it.
 */
export function PendingInfoBox({onClose}: {onClose: () => void}) {
  // The ground's radius is 15 and the box's is 16, because the border of 1 lies between them.
  return (
    <View style={styles.box}>
      <GradientFill colors={['#03669a', '#024466']} style={styles.boxGround} />
      <ZolvaIcon icon="Info" customSize={20} customColor={hexPearl} />
      <View style={styles.fill}>
        <ZolvaText customSize={12} colorFixed={hexPearl}>
          {
            'Heads up!\u00a0You’ve got 5 referrals waiting to be accepted, that’s the max for now. Hit up your crew to accept them so you can keep sharing the Tribeo!'
          }
        </ZolvaText>
      </View>
      <ZolvaIcon icon="Close" aria-label="Close notice" customSize={20} customColor={hexPearl} onPress={onClose} />
    </View>
  );
}

/**
 * While disabled it takes no press and fades to 0.3. With referrals it keeps a margin of 28 above
 * it, otherwise 6.
 */
export function ReferButton({hasReferrals, disabled, onPress}: OnPress & {hasReferrals: boolean; disabled: boolean}) {
  return (
    <Pressable
      role="button"
      aria-label="Refer A Friend"
      disabled={disabled}
      style={[styles.refer, {marginTop: hasReferrals ? 28 : 6, opacity: disabled ? 0.3 : 1}]}
      onPress={onPress}>
      <ZolvaIcon icon="RoundedPlus" customSize={58} />
      <ZolvaText upperCase customSize={10} mutedOpacity={0.64}>
        Refer A Friend
      </ZolvaText>
    </Pressable>
  );
}

/**
 * One flag turns the chevron and tells screen readers the same, so the two cannot disagree.
 */
export function LearnMoreRow({isOpen, onPress}: OnPress & {isOpen: boolean}) {
  return (
    <Pressable role="button" aria-expanded={isOpen} style={styles.learnMore} onPress={onPress}>
      <ZolvaText bold customSize={16}>
        Learn more
      </ZolvaText>
      <ZolvaIcon icon={isOpen ? 'ChevronUp' : 'ChevronDown'} customSize={16} />
    </Pressable>
  );
}

/**
 * An empty line between the parts lets a single text element show them as paragraphs.
 */
const OFFER = [
  'Invite friends to join Orvane Tribeo for the first time using your referral and score a FREE 1 GB Socivo for both of you.',
  'The Socivo lasts 24 hours, and you can unlock one every 24 hours, so use it wisely!',
  'Your invite’s good for 14 days, so don’t let it go cold.',
  "There's no gift if you and your friend use the same phone or number (nice try though).",
].join('\n\n');

/**
 * The terms are opened by the owner through onTerms; nothing else here reacts to a press.
 */
export function LearnMoreSection({onTerms}: {onTerms: () => void}) {
  return (
    <View style={styles.words}>
      <ZolvaText bold customSize={20}>
        Bring your crew to Tribeo.
      </ZolvaText>
      <ZolvaText customSize={16}>{OFFER}</ZolvaText>
      <ZolvaButton text="T&C apply" type="hyperLink" underLine padding={false} maxWidth={false} onPress={onTerms} />
    </View>
  );
}

/**
 * Needs an ending, so it may be drawn only once there is one. The words scroll while the button
 * stays below them. The press is passed on unchecked: handleConfirmation in useFriendAFriend
 * ignores one that comes too soon.
 */
export function StatusModal({ending, isBusy, onPress}: OnPress & {ending: Ending; isBusy: boolean}) {
  // The inset is added to the padding of 32, so an inset of 34 gives 66 and the button stays clear
  // of the window's lower edge.
  const insets = useSafeInsets();
  return (
    <View style={[styles.status, {paddingBottom: 32 + insets.bottom}]}>
      <ScrollView role="alert" contentContainerStyle={styles.words}>
        <OutcomeIcon ending={ending} />
        <ZolvaText bold customSize={24}>
          {ending.words?.title}
        </ZolvaText>
        {!!ending.words?.description && <ZolvaText customSize={18}>{ending.words.description}</ZolvaText>}
      </ScrollView>
      <ZolvaButton text={labelAfter(ending)} align="center" showLoader={isBusy} onPress={onPress} />
    </View>
  );
}

/**
 * The style words serves both the offer and the outcome, so a change to it shows in both.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  grip: {height: 36, alignItems: 'center', paddingTop: 16},
  bar: {width: 50, height: 4, borderRadius: 2},
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    marginTop: 12,
    marginBottom: 8,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.24)',
    boxShadow: [softShadow('rgba(0, 0, 0, 0.24)', 8)],
  },
  boxGround: {borderRadius: 15},
  refer: {alignSelf: 'center', alignItems: 'center', gap: 8},
  learnMore: {height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  words: {alignItems: 'flex-start', gap: 16},
  status: {flex: 1, gap: 16, paddingTop: 50, paddingHorizontal: 24},
});
