import { type ComponentProps } from 'react';
import { type RecentSearchEntry } from '../../../consumer-app/home/RecentSearchItem';
import { type RecentSearch } from '../../../consumer-app/home/RecentSearch';
import { writesWith } from '../../log';

export const recentSearchProps: ComponentProps<typeof RecentSearch> = {
  title: ' Recent searches',
  containerStyle: {},
  // Nobody knows any more what was searched for.
  recentSearches: Array.from(
    { length: 4 },
    () => ({ guests: '1' }) as unknown as RecentSearchEntry,
  ),
  fnPressRecentItem: writesWith(),
};
