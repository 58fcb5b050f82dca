import { useIsFocused } from '@react-navigation/native';
import { Activity, type PropsWithChildren } from 'react';

/**
 * Wrap recycling lists in this component. In browsers, a page has no size while another page covers
 * it. The list would then measure its rows again and lose its scroll position. `Activity` pauses
 * the list until the guest returns.
 */
export function KeepPlace({ children }: PropsWithChildren) {
  return <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>;
}
