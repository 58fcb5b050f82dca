import { humanCheckPage } from './humanCheckPage';

test('on phones the page posts nothing but the message, because Android rejects a second argument', () => {
  const [, script] = /<script>([^]*?)<\/script>/.exec(humanCheckPage({})) ?? [];
  const postMessage = jest.fn();
  new Function('window', `${script} onExpired();`)({ ReactNativeWebView: { postMessage } });
  expect(postMessage.mock.calls).toEqual([['expired']]);
});

test('a site key from the server cannot add a script to the page', () => {
  expect(humanCheckPage({ siteKey: '"><script>steal()</script>' })).not.toContain('<script>steal');
});
