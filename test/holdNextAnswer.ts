import { act, waitFor } from '@testing-library/react-native';

const pause = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

/**
 * The server takes the next call at once, but its answer waits for the test. So nothing depends on
 * how fast the machine is.
 */
export function holdNextAnswer() {
  const { fetch } = globalThis;
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  let answer: Promise<Response> | undefined;
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce((...call) => {
    answer = fetch(...call).then((reply) => isReleased.then(() => reply));
    return answer;
  });
  const isAskedFor = () => waitFor(() => expect(answer).toBeDefined());
  return {
    isAskedFor,
    async comes() {
      await isAskedFor();
      // A press reaches the saga of a form one turn later.
      await pause(0);
      release();
      await act(async () => void (await answer?.catch(() => {})));
      // Time for what must not follow.
      await pause(50);
    },
  };
}
