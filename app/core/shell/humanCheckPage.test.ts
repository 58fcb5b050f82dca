import { humanCheckPage } from './humanCheckPage';

test('a phone gets the message alone: Android refuses it with anything beside it', () => {
  const [, script] = /<script>([^]*?)<\/script>/.exec(humanCheckPage({})) ?? [];
  const postMessage = jest.fn();
  new Function('window', `${script} onExpired();`)({ ReactNativeWebView: { postMessage } });
  expect(postMessage.mock.calls).toEqual([['expired']]);
});
