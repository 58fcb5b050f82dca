import { useEffect, useState } from 'react';
import { useAppSelector } from '#/state/store/hooks';
import { selectSrp } from '../selectors';

/**
 * The results, a task after they came: handling an answer and drawing its hotels in one go would
 * hold up the scrolling.
 */
export function useDrawnResults() {
  const srp = useAppSelector(selectSrp);
  const [drawn, setDrawn] = useState(srp);

  useEffect(() => {
    const timer = setTimeout(setDrawn, 0, srp);
    return () => clearTimeout(timer);
  }, [srp]);

  return drawn;
}
