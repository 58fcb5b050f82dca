import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Closes a sheet or dialog when its page loses focus, for example because a link has opened another
 * page. For a dialog inside a sheet this hook does nothing, because the dialog closes with the
 * sheet.
 */
export function useEndWithPage(close: () => void, isOpen = true) {
  const end = useEffectEvent(close);
  const navigation = use(NavigationContext);
  useEffect(
    () => (isOpen ? navigation?.addListener('blur', () => end()) : undefined),
    [isOpen, navigation],
  );
}
