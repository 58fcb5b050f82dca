import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Sets the title of the calling page, for example to the name of the hotel that the page shows.
 * While `title` is undefined, the page keeps its title from `pageTitles`.
 */
export function usePageTitle(title?: string) {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}
