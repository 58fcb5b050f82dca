import { type PropsWithChildren } from 'react';

/**
 * Wrap recycling lists in this component, because browsers need it. On phones it does nothing,
 * because a list keeps its scroll position while another screen covers it.
 */
export function KeepPlace({ children }: PropsWithChildren) {
  return children;
}
