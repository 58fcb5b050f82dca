import { useEffect, useState } from 'react';

/** Returns the answer of the demo server, or undefined until the answer arrives. */
export function useAnswer<Answer>(address: string): Answer | undefined {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    fetch(address, { headers: { 'tenant-token': 'gallery' } })
      .then((response) => response.json())
      .then(({ data }) => setAnswer(data));
  }, [address]);
  return answer;
}

export const log =
  (what: string) =>
  (...details: unknown[]) =>
    console.log(what, ...details);
