import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Sets a page's title to the name of what it shows, such as a hotel. Until that name is known, the
 * page keeps its title from `pageTitles`.
 */
export function usePageTitle(title?: string) {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}
