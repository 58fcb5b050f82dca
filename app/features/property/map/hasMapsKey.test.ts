/**
 * Checks how `hasMapsKey` reads the built-in configuration.
 */
const built = { extra: { hasMapsKey: { android: true } } };

test.each([
  ['a text, as on Android', JSON.stringify(built), true],
  ['a record, as on iOS', built, true],
  ['without a key', { extra: { hasMapsKey: { android: false } } }, false],
  ['missing', null, false],
])('the configuration in the app can be %s', (_, manifest, expected) => {
  // The module computes its value once, while loading, so each case needs a fresh copy that sees
  // its own fake of `expo`.
  jest.resetModules();
  jest.doMock('expo', () => ({
    requireOptionalNativeModule: (name: string) =>
      name === 'ExponentConstants' ? { manifest } : null,
  }));
  expect(jest.requireActual('./hasMapsKey').hasMapsKey).toBe(expected);
});
