import { act, waitFor } from '@testing-library/react-native';

const pause = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

/**
 * The server gets the next request at once, but the test decides when the answer arrives. So the
 * speed of the machine does not matter.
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
      // Wait for the next task, because the saga of a form starts only then.
      await pause(0);
      release();
      await act(async () => void (await answer?.catch(() => {})));
      // Wait, so that a test notices if the answer still has an effect.
      await pause(50);
    },
  };
}
