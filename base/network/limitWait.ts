/**
 * Takes a call back when its caller does, or after so many milliseconds: a server may take a call and
 * never answer it.
 */
export function limitWait(longestWait: number, callersSignal?: AbortSignal | null) {
  const controller = new AbortController();
  const takeBack = () => controller.abort();
  let isOver = false;
  const timer = setTimeout(() => {
    isOver = true;
    takeBack();
  }, longestWait);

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
