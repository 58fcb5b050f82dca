import { useEffect, useState } from 'react';
import { useAppSelector } from '#/state/store/hooks';
import { selectSrp } from '../selectors';

/**
 * Returns the results one task later than the store, because storing an answer and rendering its
 * hotels in the same task would interrupt the scrolling.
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
