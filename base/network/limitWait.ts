/** A server may take a call and never answer it. */
const LONGEST_WAIT = 60_000;

/** Takes a call back when its caller does, or when it has waited long enough. */
export function limitWait(callersSignal?: AbortSignal | null) {
  const controller = new AbortController();
  const takeBack = () => controller.abort();
  let isOver = false;
  const timer = setTimeout(() => {
    isOver = true;
    takeBack();
  }, LONGEST_WAIT);

  if (callersSignal?.aborted) takeBack();
  callersSignal?.addEventListener('abort', takeBack);

  return {
    signal: controller.signal,
    isOver: () => isOver,
    end() {
      clearTimeout(timer);
      callersSignal?.removeEventListener('abort', takeBack);
    },
  };
}
