import { AppInfoLayer } from '../config/AppInfoLayer';

const credentials = new Set(['otp', 'captchaResponse', 'gatewaySignature']);

/** Whoever has a payment link sees the booking behind it, so addresses go into no log with one. */
export const hidePaymentLink = (text: string) => text.replace(/([?&]link=)[^&#"\s]+/g, '$1***');

/** What is logged about a failed call: everything that was sent, except what opens something. */
export function describeFailure(url: string, request: unknown): string {
  const record = {
    jsVersion: AppInfoLayer.getJsVersion(),
    url: hidePaymentLink(url),
    request,
    response: null,
  };
  try {
    return JSON.stringify(record, hideCredentials);
  } catch {
    // The body may be the very thing that failed, because it cannot be written as JSON.
    return JSON.stringify({ ...record, request: undefined });
  }
}

function hideCredentials(field: string, value: unknown) {
  return credentials.has(field) && value !== undefined ? '***' : value;
}
