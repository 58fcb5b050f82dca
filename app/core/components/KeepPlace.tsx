import { type PropsWithChildren } from 'react';

/**
 * Wrap recycling lists in this. It does nothing on phones, where a covered screen stays as it is.
 */
export function KeepPlace({ children }: PropsWithChildren) {
  return children;
}
