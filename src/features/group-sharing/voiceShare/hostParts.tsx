/*
 * Draws the pieces of the host's VoiceShare view: slogan, round buttons, beneficiary cards,
 * notices and the "Learn more" section. None of them holds state; values come in as props and
 * presses go out through callbacks. The card does the most work, as it passes the service's loose
 * texts through the format helpers to get a percentage, a usage line and a line about the edits
 * left. Shared alignment comes from the backdrop's layout styles, the rest from the styles at the
 * end.
 */
import {StyleSheet, View} from 'react-native';
import {ZdsAccordion} from '@/component-package/ZdsAccordion';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {ZdsUsageTracker} from '@/component-package/ZdsUsageTracker';
import {formatNumberWithSpaces} from '@/core/format/numbers';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {hexPearl} from '@/design-tokens/palette';
import {Pressable} from '@/platform/pressable';
import {Text} from '@/platform/text';
import type {VoiceShareBeneficiaries, VoiceShareBeneficiary} from './api';
import {
  beneficiaryNameOf,
  calculateBeneficiaryUsagePercentage,
  formatMinutes,
  formatUsage,
  formatVoiceShareMin,
} from './format';
import {layout} from './VoiceShareBackdrop';

/**
 * The three lines form one accessible heading, so a screen reader speaks the label as a sentence
 * instead of three fragments.
 */
export function Slogan() {
  return (
    <View accessible role="heading" aria-label="Share your voice minutes." style={styles.slogan}>
      <Text style={styles.word}>Share</Text>
      <Text style={[styles.word, layout.centredText]}>your voice</Text>
      <Text style={[styles.word, styles.last]}>minutes.</Text>
    </View>
  );
}

type RoundedIconButtonProps = {iconName: string; text: string; disabled?: boolean; onPress: () => void};

export function RoundedIconButton({iconName, text, disabled, onPress}: RoundedIconButtonProps) {
  // Being disabled outranks being pressed: opacity is 0.5 when disabled, 0.7 while pressed and 1
  // otherwise.
  return (
    <Pressable
      role="button"
      aria-label={text}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [layout.centred, styles.button, {opacity: disabled ? 0.5 : pressed ? 0.7 : 1}]}>
      <View style={styles.ring}>
        <ZdsIcon name={iconName} size={24} colour={hexPearl} />
      </View>
      <ZdsText size="MicroSRegular" style={styles.caption}>
        {text}
      </ZdsText>
    </Pressable>
  );
}

/**
 * The allowance and the balance may be absent, and the card still draws without them. periodEnd
 * goes into the texts as it is, so it must already be readable.
 */
type BeneficiaryCardProps = {
  beneficiary: VoiceShareBeneficiary;
  allowance?: VoiceShareBeneficiaries;
  balance?: number;
  periodEnd: string;
  onPress: () => void;
};

export function BeneficiaryCard({beneficiary, allowance, balance, periodEnd, onPress}: BeneficiaryCardProps) {
  const {beneficiaryLimit, beneficiaryUsage} = beneficiary;
  const isUnlimited = beneficiaryLimit === 'Unlimited';
  // A limit that formats to nothing falls back to the host's balance. The result is shown for
  // limited beneficiaries; the others read "Unlimited".
  const limit = formatMinutes(formatNumberWithSpaces(beneficiaryLimit) || balance);
  // The strict comparison with 0 keeps an unknown allowance from being reported as used up.
  const isUsedUp = allowance?.remainingEdits === 0;
  const [left, allowed] = [allowance?.remainingEdits, allowance?.allowableActivityCount].map(formatNumberWithSpaces);
  // Needs both counts: 4 left of 6 reads "4/6 edits (add or remove) remaining", and if either has
  // no text the helper line stays empty.
  const edits = left && allowed && `${left}/${allowed} edits (add or remove) remaining \nuntil ${periodEnd}.`;

  // The bar counts whole minutes although the text shows fractions: "7:20" of "60:00" gives 7 /
  // 60, about 11.7 percent. An unlimited beneficiary is measured against the balance, and without
  // a balance the bar stays at 0.
  return (
    <ZdsUsageTracker
      usedPercentage={calculateBeneficiaryUsagePercentage({
        beneficiaryUsage: formatUsage(beneficiaryUsage),
        beneficiaryLimit: formatUsage(isUnlimited ? balance : beneficiaryLimit),
      })}
      description={
        <>
          <ZdsText size="BodyBold" numberOfLines={1}>
            {beneficiaryNameOf(beneficiary)}
          </ZdsText>
          <ZdsText size="MicroRegular">
            Usage <ZdsText size="MicroBold">{formatVoiceShareMin(beneficiaryUsage)}</ZdsText> of{' '}
            <ZdsText size="MicroBold">{isUnlimited ? 'Unlimited' : limit}</ZdsText>
          </ZdsText>
        </>
      }
      showHelperTextIcon={isUsedUp}
      helperText={
        <ZdsText size="MicroRegular">
          {isUsedUp
            ? `You’ve reached your edit limit for this month. You can add or remove contacts again from\n${periodEnd}`
            : edits}
        </ZdsText>
      }
      onPress={onPress}
    />
  );
}

/**
 * The children are typed as a plain string because they are set inside a single text element.
 */
export function HostNotice({title, children}: {title: string; children: string}) {
  return (
    <View style={layout.centred}>
      <ZdsText size="HeadingS" style={[layout.centredText, styles.noticeTitle]}>
        {title}
      </ZdsText>
      <ZdsText size="Card" style={layout.centredText}>
        {children}
      </ZdsText>
    </View>
  );
}

type LearnMoreProps = {isOpen: boolean; onToggle: () => void; onOpenTerms: () => void};

/**
 * The parent owns isOpen, so a press changes nothing on screen until onToggle has updated it
 * there.
 */
export function LearnMore({isOpen, onToggle, onOpenTerms}: LearnMoreProps) {
  const content = (
    <View style={styles.explanation}>
      <ZdsText size="BodyBold">Your shareable voice balance.</ZdsText>
      <ZdsText size="Card">
        Some voice bundles cannot be shared and won't be included here. You can view all the minutes you have available
        on your dashboard.
      </ZdsText>
      <DimmingPressable role="link" hitSlop={12} onPress={onOpenTerms}>
        <ZdsText size="CardCta" style={layout.link}>
          T&C apply
        </ZdsText>
      </DimmingPressable>
    </View>
  );
  // The item's id and the one in openIds must stay the same, or the section would not open.
  return (
    <ZdsAccordion items={[{id: '1', title: 'Learn more', content}]} openIds={isOpen ? ['1'] : []} onPress={onToggle} />
  );
}

/**
 * The ring is a circle because its radius, 29, is half of its width and height of 58.
 */
const styles = StyleSheet.create({
  slogan: {alignSelf: 'center', width: '100%', maxWidth: 320},
  word: {fontFamily: OrvaneSans.boldItalic, fontSize: 48, lineHeight: 52, color: hexPearl},
  last: {textAlign: 'right'},
  button: {alignSelf: 'center'},
  ring: {
    width: 58,
    height: 58,
    borderRadius: 29,
    borderWidth: 1,
    borderColor: hexPearl,
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: {textTransform: 'uppercase'},
  noticeTitle: {fontSize: 24},
  explanation: {alignItems: 'flex-start', gap: 8},
});
