import { humanCheckPage } from './humanCheckPage';

test('a phone gets the message alone: Android refuses it with anything beside it', () => {
  const [, script] = /<script>([^]*?)<\/script>/.exec(humanCheckPage({})) ?? [];
  const postMessage = jest.fn();
  new Function('window', `${script} onExpired();`)({ ReactNativeWebView: { postMessage } });
  expect(postMessage.mock.calls).toEqual([['expired']]);
});

test('the site key, which comes with an answer, stays a key', () => {
  expect(humanCheckPage({ siteKey: '"><script>steal()</script>' })).not.toContain('<script>steal');
});
