/**
 * Cancels a request when its caller cancels it, or after `longestWait` milliseconds. The time limit
 * is necessary, because a server may accept a request and never answer.
 */
export function limitWait(longestWait: number, callersSignal?: AbortSignal | null) {
  const controller = new AbortController();
  const cancel = () => controller.abort();
  let isOver = false;
  const timer = setTimeout(() => {
    isOver = true;
    cancel();
  }, longestWait);

  if (callersSignal?.aborted) cancel();
  callersSignal?.addEventListener('abort', cancel);

  return {
    signal: controller.signal,
    isOver: () => isOver,
    end() {
      clearTimeout(timer);
      callersSignal?.removeEventListener('abort', cancel);
    },
  };
}
