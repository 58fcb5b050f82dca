import { type ComponentProps } from 'react';
import { type DealsOnHome } from '../../../consumer-app/home/DealsOnHome';
import { AppSourceAndTag } from '../../../enums/published';
import { writes, writesWith } from '../../log';
import { picture } from '../../pictures';

export const dealsOnHomeProps: ComponentProps<typeof DealsOnHome> = {
  title: 'Deals & offers',
  containerStyle: { paddingVertical: 16 },
  data: ['monsoon', 'old-towns', 'long-weekend', 'first-stay', 'early-bird', 'hills'].map(
    (slug) => ({ img: picture(`poster/${slug}`), url: `https://www.example.com/deals/${slug}` }),
  ),
  subscribed: true,
  source: AppSourceAndTag.HOME,
  handleDealPress: writesWith(),
  onViewAllClick: writes('View All Clicked'),
  handleSubscribeDeals: writes('handleSubscribeDeals'),
};
