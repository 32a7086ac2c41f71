import {useEffect, useEffectEvent, useRef, useState} from 'react';

const WAIT_SECONDS = 60;

/** Sends a message to the user. Gives nothing when it went out, otherwise the reason to show. */
type Send = () => Promise<string | undefined>;

export type Resend = ReturnType<typeof useResend>;

/** Sends when the view opens, unless the message is already on its way, and counts down to the next chance. */
export function useResend(send: Send, isAlreadySent = false) {
  const [answer, setAnswer] = useState<{failure?: string} | undefined>(isAlreadySent ? {} : undefined);
  // Not a count of ticks: timers stand still while the user is away reading the message.
  const [startedAt, setStartedAt] = useState(Date.now);
  const [now, setNow] = useState(startedAt);
  const secondsLeft = Math.max(WAIT_SECONDS - Math.round(Math.abs(now - startedAt) / 1000), 0);
  const [isSending, setIsSending] = useState(false);
  // Not state: the second tap of a double tap arrives before the next drawing.
  const isOut = useRef(false);

  function countFrom(seconds: number) {
    setNow(Date.now());
    setStartedAt(Date.now() - (WAIT_SECONDS - seconds) * 1000);
  }

  async function resend() {
    if (isOut.current) return;
    isOut.current = true;
    setIsSending(true);
    setAnswer({failure: await send()});
    countFrom(WAIT_SECONDS);
    setIsSending(false);
    isOut.current = false;
  }

  const sendFirst = useEffectEvent(() => isAlreadySent || resend());
  useEffect(() => void sendFirst(), []);

  const isCounting = !!answer && secondsLeft > 0;
  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isCounting]);

  return {answer, secondsLeft, isSending, resend, offerSoon: () => countFrom(1)};
}
