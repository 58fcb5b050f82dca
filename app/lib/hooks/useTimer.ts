import { date, type DateFormat, DateUnit } from '@tarvilo/base';
import { useEffect, useState } from 'react';

/** Counts down by the second, and afresh when an input changes: the time left as text and number. */
export function useTimer(seconds: number, format: DateFormat): [string, number] {
  const [countdown, setCountdown] = useState({ seconds, format, left: seconds });
  if (countdown.seconds !== seconds || countdown.format !== format) {
    setCountdown({ seconds, format, left: seconds });
  }

  useEffect(() => {
    let left = seconds;
    const tick = setInterval(() => {
      left -= 1;
      setCountdown({ seconds, format, left });
      if (left <= 0) clearInterval(tick);
    }, 1000);
    return () => clearInterval(tick);
  }, [seconds, format]);

  const clock = date().startOf(DateUnit.DAY).add(countdown.left, DateUnit.SECOND);
  return [clock.format(format), countdown.left];
}
