/** Money is at stake: a guest must not be left waiting for an answer that never comes. */
export const LONGEST_ANSWER = 30_000;

/** Gives up a call after so many milliseconds. It then fails like one whose connection was lost. */
export async function answerWithin<Reply>(
  limit: number,
  send: (options: { signal: AbortSignal }) => Promise<Reply>,
): Promise<Reply> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), limit);
  try {
    return await send({ signal: patience.signal });
  } finally {
    clearTimeout(timer);
  }
}
