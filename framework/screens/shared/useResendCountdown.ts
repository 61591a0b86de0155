import { useEffect, useState } from 'react';

const RESEND_AFTER_SECONDS = 120;

/** The seconds until another SMS code may be requested. It starts anew whenever `isRunning` turns true, and on `restart`. */
export const useResendCountdown = (isRunning: boolean, from = RESEND_AFTER_SECONDS) => {
  const [seconds, setSeconds] = useState(from);
  const [round, setRound] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new round restarts the timer
  useEffect(() => {
    if (!isRunning) return;
    // By the clock, not by counting ticks: timers rest while the shopper reads the SMS in another app.
    const end = Date.now() + from * 1000;
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      setSeconds(left);
      if (left === 0) clearInterval(timer);
    }, 1000);
    return () => {
      clearInterval(timer);
      setSeconds(from);
    };
  }, [isRunning, from, round]);

  return { seconds, restart: () => setRound((last) => last + 1) };
};
