import { init } from '@sentry/react-native';
import { AppInfoLayer } from '@tarvilo/base';
import { settings } from '../settings';
import { startErrorReporter } from './sentry';

jest.mock('@sentry/react-native', () => ({
  breadcrumbsIntegration: jest.fn(),
  init: jest.fn(),
  reactNavigationIntegration: jest.fn(),
}));

test('reports contain no payment link in any field', () => {
  settings.sentryDsn = 'https://key@reports.example/1';
  jest.spyOn(AppInfoLayer, 'isDebugBuild').mockReturnValue(false);
  startErrorReporter();
  const [options] = jest.mocked(init).mock.calls[0]!;

  const address = 'https://www.tarvilo.in/checkout/paymentlink?a=1&link=SECRET';
  const step = { category: 'xhr', data: { url: address } };
  const report = {
    request: { url: address, headers: { Referer: address } },
    breadcrumbs: [step],
    spans: [{ description: `GET ${address}`, data: { 'http.query': '?link=SECRET' } }],
    transaction: address,
    message: `"${address}" failed`,
  };
  const told = [
    options.beforeSend?.(report as never, {}),
    options.beforeSendTransaction?.({ ...report, type: 'transaction' } as never, {}),
    options.beforeBreadcrumb?.(step),
  ];
  expect(told).toEqual([
    expect.objectContaining({ transaction: address.replace('SECRET', '***') }),
    expect.objectContaining({ type: 'transaction' }),
    expect.objectContaining({ category: 'xhr' }),
  ]);
  expect(JSON.stringify(told)).not.toContain('SECRET');
});
