import { type ComponentProps } from 'react';
import { type RecentSearch } from '../../../consumer-app/home/RecentSearch';
import { writesWith } from '../../log';

export const recentSearchProps: ComponentProps<typeof RecentSearch> = {
  title: ' Recent searches',
  containerStyle: {},
  recentSearches: ['Green Park', 'Goa', 'Jaipur', 'Pune'].map((cardSearchTitle) => ({
    cardSearchTitle,
    guests: '1',
  })),
  fnPressRecentItem: writesWith(),
};
