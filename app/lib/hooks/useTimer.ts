import { date, type DateFormat, DateUnit } from '@tarvilo/base';
import { useEffect, useState } from 'react';

/**
 * Counts down in seconds, and starts again if an argument changes. Returns the time left as text
 * and as number.
 */
export function useTimer(seconds: number, format: DateFormat): [string, number] {
  const [countdown, setCountdown] = useState({ seconds, format, left: seconds });
  if (countdown.seconds !== seconds || countdown.format !== format) {
    setCountdown({ seconds, format, left: seconds });
  }

  useEffect(() => {
    // Read the clock, because phones stop timers while the app is in the background.
    const start = Date.now();
    const last = Math.max(1, Math.ceil(seconds));
    const tick = setInterval(() => {
      const passed = Math.round((Date.now() - start) / 1000);
      const left = seconds - Math.min(passed, last);
      setCountdown({ seconds, format, left });
      if (left <= 0) clearInterval(tick);
    }, 1000);
    return () => clearInterval(tick);
  }, [seconds, format]);

  const clock = date().startOf(DateUnit.DAY).add(countdown.left, DateUnit.SECOND);
  return [clock.format(format), countdown.left];
}
