import { canSendAnyHeader } from './canSendAnyHeader';

const piece = () => Math.random().toString(36).slice(2);

/**
 * Request options with an `Idempotency-Key`, for requests that must run only once. Browsers and
 * phones repeat a request when the connection drops. The key lets the server recognise the
 * repetition.
 */
export const idempotencyOptions = () => ({
  headers: canSendAnyHeader()
    ? { 'Idempotency-Key': [Date.now(), piece(), piece()].join('-') }
    : undefined,
});
