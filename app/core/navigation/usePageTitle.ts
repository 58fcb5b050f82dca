import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Names a page after what it shows. Until the name is known it keeps its title of `pageTitles`. */
export function usePageTitle(title?: string) {
  const navigation = useNavigation();
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}
