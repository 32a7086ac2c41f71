/*
 * Asks the user to agree to sharing their information, sends the call-back request after a "Yes"
 * and shows the outcome in the same sheet. One state picks the icon, texts, height and buttons,
 * and it moves from consent to either success or error, never back. The caller hears of the
 * outcome through `onSent` or `onRefused`, and separately through `onClose` when the sheet is to
 * go.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {privacyPolicyUrl} from '@/core/config/legalPages';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useIsDarkMode} from '@/design-system/theme';
import {RAVEN, SUNSHINE} from '@/design-system/theme/colors';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {openLink} from '@/platform/links';
import {Text} from '@/platform/text';
import {submitRequest} from './request';

/**
 * The values double as the keys of `contents`, so a new state needs an entry there.
 */
const TimeSlotSheetState = {CONSENT: 'consent', SUCCESS: 'success', ERROR: 'error'} as const;
type TimeSlotSheetState = (typeof TimeSlotSheetState)[keyof typeof TimeSlotSheetState];

const REPORT_DELAY = 200;
/** The sheet has no "Close", so even a tall window keeps room above it to tap on. */
const HIGHEST_PERCENT = 88;

/**
 * The consent text stops at "in the" because the link to the privacy policy and the full stop are
 * added when it is drawn.
 */
const contents = {
  consent: {
    icon: 'Question',
    color: {light: RAVEN, dark: SUNSHINE},
    title: 'Do you give consent for your information to be shared?',
    text: 'I agree to my information being processed and shared with the insurer and third parties. I agree to the terms as stated in the',
  },
  success: {
    icon: 'Tick',
    color: {light: SUNSHINE, dark: SUNSHINE},
    title: 'Your request has been sent.',
    text: 'One of our agents will contact you soon regarding your inquiry.',
  },
  error: {
    icon: 'Fault',
    color: {light: '#ff0000', dark: '#ff0000'},
    title: 'Your request could not be sent.',
    text: 'There was an issue sending your request to our agents.',
  },
} as const;

type ConsentSheetProps = {
  /** Also called when the sheet was dismissed while it was sending. */
  onSent: () => void;
  /**
   * Called at once after a "No", while the sheet stays open with the error texts. A request that
   * failed to go out does not call it.
   */
  onRefused: () => void;
  /**
   * Called by "Done" and by dismissing the sheet, whatever the state, so it says nothing about the
   * outcome.
   */
  onClose: () => void;
};

/** Asks for consent, sends, and tells the outcome. Mount it for each opening, so that no outcome reaches a later one. */
export function ConsentSheet({onSent, onRefused, onClose}: ConsentSheetProps) {
  const mode = useIsDarkMode() ? 'dark' : 'light';
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const [state, setState] = useState<TimeSlotSheetState>(TimeSlotSheetState.CONSENT);
  const [isSending, setIsSending] = useState(false);
  const {icon, color, title, text} = contents[state];
  const isAsking = state === TimeSlotSheetState.CONSENT;

  // One guard for both buttons: of a "Yes" and a "No" in quick succession only the first counts.
  const answer = useGuardedAction(async (consents: boolean) => {
    // A refusal sends nothing and shares the error contents with a failed request.
    if (!consents) {
      setState(TimeSlotSheetState.ERROR);
      return onRefused();
    }
    // Not reset afterwards: the outcome replaces both buttons that read it, and a new opening
    // mounts a new sheet.
    setIsSending(true);
    const isSent = await submitRequest();
    setState(isSent ? TimeSlotSheetState.SUCCESS : TimeSlotSheetState.ERROR);
    // The 200 ms let the success contents appear before the caller reacts. The timer is not tied
    // to the sheet, so the report still arrives after a dismissal.
    if (isSent) setTimeout(onSent, REPORT_DELAY);
  });
  const handleYesPress = () => answer(true);
  const handleNoPress = () => answer(false);
  const handleDonePress = useGuardedAction(onClose);
  const handlePrivacyPolicyPress = () => void openLink(privacyPolicyUrl());

  const link = (
    <Text role="link" style={styles.link} onPress={handlePrivacyPolicyPress}>
      privacy policy
    </Text>
  );
  // While sending, both answers are disabled but only "Yes" shows the loader.
  const buttons = isAsking ? (
    <>
      <ZolvaButton align="center" text="Yes" showLoader={isSending} disabled={isSending} onPress={handleYesPress} />
      <ZolvaButton align="center" theme="tertiary" text="No" disabled={isSending} onPress={handleNoPress} />
    </>
  ) : (
    <ZolvaButton align="center" text="Done" onPress={handleDonePress} />
  );

  // The share grows with the window up to the cap. At a height of 800 asking takes 84 percent and
  // an outcome 60; at 900 asking would take 94.5 and is held at 88.
  return (
    <ZolvaBottomSheet
      open
      showCloseButton={false}
      minHeightPercent={Math.min(HIGHEST_PERCENT, windowHeight * (isAsking ? 0.105 : 0.075))}
      customTopContent={<ZolvaIcon icon={icon} customSize={52} customColor={color[mode]} style={styles.icon} />}
      title={title}
      subTitle={
        isAsking ? (
          <>
            {text} {link}.
          </>
        ) : (
          text
        )
      }
      bottomCustomContent={<View style={styles.buttons}>{buttons}</View>}
      onDismiss={onClose}
    />
  );
}

const styles = StyleSheet.create({
  icon: {alignSelf: 'flex-start', marginLeft: 8},
  link: {textDecorationLine: 'underline'},
  buttons: {gap: 12, padding: 16},
});
