import { render } from '@testing-library/react-native';
import { GoogleReCaptcha } from './GoogleReCaptcha';

test.each([
  ['is accepted from the check itself', window, ['token']],
  ['is not accepted from another page', null, []],
])('a token %s', (_, source, expected) => {
  const told: string[] = [];
  const check = <GoogleReCaptcha url="" onMessage={(message) => told.push(message)} />;
  render(check, { createNodeMock: () => ({ contentWindow: window }) });
  window.dispatchEvent(new MessageEvent('message', { source, data: 'token' }));
  expect(told).toEqual(expected);
});
