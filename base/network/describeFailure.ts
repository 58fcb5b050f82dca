import { AppInfoLayer } from '../config/AppInfoLayer';

const credentials = new Set(['otp', 'captchaResponse', 'gatewaySignature']);

/** Anybody with a payment link can see its booking, so logs must not contain these links. */
export const hidePaymentLink = (text: string) => text.replace(/([?&]link=)[^&#"\s]+/g, '$1***');

/** The log entry for a failed request: all that was sent, except passwords and other secrets. */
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
    // `JSON.stringify` throws if it cannot write the request. Then leave out the request.
    return JSON.stringify({ ...record, request: undefined });
  }
}

function hideCredentials(field: string, value: unknown) {
  return credentials.has(field) && value !== undefined ? '***' : value;
}
