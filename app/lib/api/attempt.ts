import { isOwnServer } from './isOwnServer';

const piece = () => Math.random().toString(36).slice(2);

/**
 * Headers that name one attempt at what must not be done twice. Browsers and phones send a request
 * again by themselves when the connection drops: the server then knows that it has done its part.
 */
export const nameAttempt = () =>
  isOwnServer() ? { 'Idempotency-Key': [Date.now(), piece(), piece()].join('-') } : undefined;
