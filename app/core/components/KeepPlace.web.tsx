import { useIsFocused } from '@react-navigation/native';
import { Activity, type PropsWithChildren } from 'react';

/**
 * Goes around a recycling list. In browsers a screen below others has no size: the list would
 * measure its rows again and lose its place. So it sleeps until the guest is back.
 */
export function KeepPlace({ children }: PropsWithChildren) {
  return <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>;
}
