import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Gives a page the name of what it shows as its title. Until that is known, the title from
 * `pageTitles` stays.
 */
export function usePageTitle(title?: string) {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}
