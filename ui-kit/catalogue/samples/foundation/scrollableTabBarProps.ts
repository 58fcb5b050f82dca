import { type ScrollableTabBarProps } from '../../../tab-bar/ScrollableTabBar';
import { writes } from '../../log';

export const scrollableTabBarProps: ScrollableTabBarProps = {
  data: ['Home', 'Profile', 'Gallery', 'Settings', 'NDA'],
  startingIndex: 2,
  onTabClick: writes('Tab Clicked'),
};
