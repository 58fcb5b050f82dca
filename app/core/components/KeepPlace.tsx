import { type PropsWithChildren } from 'react';

/** Goes around a recycling list. Phones leave a screen as it is while others lie above it. */
export function KeepPlace({ children }: PropsWithChildren) {
  return children;
}
