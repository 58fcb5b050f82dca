import { configure } from '@testing-library/react-native';

// A busy machine can take seconds to load and draw a page for the first time.
configure({ asyncUtilTimeout: 10_000 });
jest.setTimeout(30_000);

// What a test leaves behind, such as a message that shows half a second later, would otherwise run
// into the next file.
const { setTimeout, clearTimeout } = globalThis;
const started = new Set<ReturnType<typeof setTimeout>>();
globalThis.setTimeout = Object.assign((...given: Parameters<typeof setTimeout>) => {
  const timer = setTimeout(...given);
  started.add(timer);
  return timer;
}, setTimeout);
afterAll(() => started.forEach(clearTimeout));
