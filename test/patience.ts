import { configure } from '@testing-library/react-native';

// The tests wait this long, because on a busy machine the first render of a page can take seconds.
configure({ asyncUtilTimeout: 10_000 });
jest.setTimeout(30_000);

// Cancels timers that a test leaves behind, such as that of a toast. Otherwise they run during the
// next file.
const { setTimeout, clearTimeout } = globalThis;
const started = new Set<ReturnType<typeof setTimeout>>();
globalThis.setTimeout = Object.assign((...given: Parameters<typeof setTimeout>) => {
  const timer = setTimeout(...given);
  started.add(timer);
  return timer;
}, setTimeout);
afterAll(() => started.forEach(clearTimeout));
