let start = 0;

/** A guest has signed in or out. */
export function beginSession() {
  start = performance.now();
}

/** What was refused to the guest before says nothing about this one. */
export const isOfThisSession = (sentAt: number) => sentAt >= start;
