import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';
import {DEFAULT_SESSION_TIMEOUT} from '@/core/config/buildFlags';
import {unbroken} from '@/core/format/values';
import {resendActivation} from '@/core/session/lookups';
import {showNotice} from '@/design-system/ZolvaToast';
import {fetchRegistrationStatus, TRY_AGAIN} from '../api';
import {isEmail, removeFriendlyUsername} from '../credentials';
import {useResend, type Resend} from '../useResend';
import {SentNotice} from './SentNotice';

type ResendActivationProps = {
  friendlyUsername: string;
  userId: string;
  /** The sign-up has just sent the first link. */
  registerSuccess: boolean;
  /** A resend was answered with "already verified". */
  emailVerified: () => void;
  /** The app was away for longer than a session may be idle. */
  onLeftIdle: () => void;
  /** The user has come back to the app, and the link has been opened. */
  autoLoginAfterVerification: () => void;
};

const IDLE_TIME = DEFAULT_SESSION_TIMEOUT * 60_000;

export function ResendActivation(props: ResendActivationProps) {
  const {friendlyUsername, userId, registerSuccess} = props;

  const sending = useResend(async () => {
    const {error, body, emailVerified} = await resendActivation(userId, removeFriendlyUsername(friendlyUsername));
    if (error) return (typeof body === 'string' && body) || TRY_AGAIN;
    if (emailVerified) {
      showNotice({title: 'Verified', description: 'You can now log in using your Orvane ID.', icon: 'Tick'}, 5000);
      props.emailVerified();
    }
    return undefined;
  }, registerSuccess);

  const offerResend = useEffectEvent(sending.offerSoon);
  const onLeftIdle = useEffectEvent(props.onLeftIdle);
  const onActivated = useEffectEvent(props.autoLoginAfterVerification);
  useEffect(() => {
    let isWatching = true;
    let leftAt = AppState.currentState === 'active' ? undefined : Date.now();
    const subscription = AppState.addEventListener('change', async appState => {
      if (appState !== 'active') leftAt ??= Date.now();
      if (appState !== 'active' || leftAt === undefined) return;
      const timeAway = Date.now() - leftAt;
      leftAt = undefined;
      // Less than none: the clock was set back meanwhile.
      if (timeAway < 0 || timeAway > IDLE_TIME) onLeftIdle();
      offerResend();
      const status = await fetchRegistrationStatus(friendlyUsername);
      if (!isWatching || !status?.metaData?.emailVerified) return;
      isWatching = false;
      onActivated();
    });
    return () => {
      isWatching = false;
      subscription.remove();
    };
  }, [friendlyUsername]);

  return <ResendActivationContent emailCell={friendlyUsername} sending={sending} />;
}

function ResendActivationContent({emailCell, sending}: {emailCell: string; sending: Resend}) {
  return (
    <SentNotice
      sending={sending}
      title={`Verify your profile using the link sent to your ${isEmail(emailCell) ? 'eMail address' : 'phone number'}.`}
      message={`An activation link has been sent to ${unbroken(emailCell)} and is valid for 48 hours. Resend the link if you haven’t received it.`}
    />
  );
}
