test('a host may end with a slash', async () => {
  jest.resetModules();
  jest.replaceProperty(process, 'env', {
    ...process.env,
    EXPO_PUBLIC_API_HOST: 'https://api.example.in/',
    EXPO_PUBLIC_WEBSITE: 'https://www.example.in/',
  });
  const { settings } = await import('./settings');
  expect(settings).toMatchObject({
    apiHost: 'https://api.example.in',
    website: 'https://www.example.in',
  });
});
