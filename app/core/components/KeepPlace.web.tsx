import { useIsFocused } from '@react-navigation/native';
import { Activity, type PropsWithChildren } from 'react';

/**
 * Wrap recycling lists in this. In browsers a covered page has no size, so the list would measure
 * its rows again and lose its scroll position. `Activity` pauses it until the guest returns.
 */
export function KeepPlace({ children }: PropsWithChildren) {
  return <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>;
}
