import {useState} from 'react';
import {bodyOf} from '@/core/gateway/replies';
import {requestPinReset} from '@/core/session/identityProvider';
import {loginNameOf} from '@/core/session/login';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import {refusalTextOf, TRY_AGAIN} from '../api';
import {isEmail} from '../credentials';
import {useResend} from '../useResend';
import {SentNotice} from './SentNotice';

/** By then the user has had the time to open the message. */
const LOGIN_OFFERED_AT = 40;

export function ForgotPassword({friendlyUsername, showLogin}: {friendlyUsername: string; showLogin: () => void}) {
  const sending = useResend(() =>
    bodyOf(requestPinReset(loginNameOf(friendlyUsername))).then(
      () => undefined,
      failure => refusalTextOf(failure) ?? TRY_AGAIN,
    ),
  );
  const [isLoginOffered, setIsLoginOffered] = useState(false);
  if (!isLoginOffered && sending.secondsLeft <= LOGIN_OFFERED_AT) setIsLoginOffered(true);

  return (
    <SentNotice
      sending={sending}
      title={`Check your ${isEmail(friendlyUsername) ? 'eMail' : 'SMS'}.`}
      message="Instructions to reset your PIN were sent to"
      footer={isLoginOffered && <ZolvaButton text="Log in with new PIN" align="center" onPress={showLogin} />}>
      <ZolvaText customSize={16} bold numberOfLines={1}>{`${friendlyUsername}.`}</ZolvaText>
    </SentNotice>
  );
}
