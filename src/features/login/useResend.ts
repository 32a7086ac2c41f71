import {useEffect, useEffectEvent, useRef, useState} from 'react';

const WAIT_SECONDS = 60;

/** Sends a message to the user. Gives nothing when it went out, otherwise the reason to show. */
type Send = () => Promise<string | undefined>;

export type Resend = ReturnType<typeof useResend>;

/** Sends when the view opens, unless the message is already on its way, and counts down to the next chance. */
export function useResend(send: Send, isAlreadySent = false) {
  const [secondsLeft, setSecondsLeft] = useState(WAIT_SECONDS);
  const [answer, setAnswer] = useState<{failure?: string} | undefined>(isAlreadySent ? {} : undefined);
  const [isSending, setIsSending] = useState(false);
  // Not state: the second tap of a double tap arrives before the next drawing.
  const isOut = useRef(false);

  async function resend() {
    if (isOut.current) return;
    isOut.current = true;
    setIsSending(true);
    setAnswer({failure: await send()});
    setSecondsLeft(WAIT_SECONDS);
    setIsSending(false);
    isOut.current = false;
  }

  const sendFirst = useEffectEvent(() => isAlreadySent || resend());
  useEffect(() => void sendFirst(), []);

  const isCounting = !!answer && secondsLeft > 0;
  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setSecondsLeft(seconds => Math.max(seconds - 1, 0)), 1000);
    return () => clearInterval(timer);
  }, [isCounting]);

  return {answer, secondsLeft, isSending, resend, offerSoon: () => setSecondsLeft(1)};
}
