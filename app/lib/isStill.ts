/** Whether the guest has asked their browser to let nothing slide. */
export const isStill = !!globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches;
