import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Closes a sheet or dialog when its page goes out of view: a link opens another page below it, with which
 * it has nothing to do. What stands in a sheet belongs to no page, and goes with the sheet.
 */
export function useEndWithPage(close: () => void, isOpen = true) {
  const end = useEffectEvent(close);
  const navigation = use(NavigationContext);
  useEffect(
    () => (isOpen ? navigation?.addListener('blur', () => end()) : undefined),
    [isOpen, navigation],
  );
}
