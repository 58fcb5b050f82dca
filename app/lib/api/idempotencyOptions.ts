import { canSendAnyHeader } from './canSendAnyHeader';

const piece = () => Math.random().toString(36).slice(2);

/**
 * Options of a request that must not be done twice: they name the attempt. Browsers and phones send a
 * request again by themselves when the connection drops, and the server then knows that it has done its
 * part.
 */
export const idempotencyOptions = () => ({
  headers: canSendAnyHeader()
    ? { 'Idempotency-Key': [Date.now(), piece(), piece()].join('-') }
    : undefined,
});
