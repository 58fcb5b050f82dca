import { type ComponentProps } from 'react';
import { entriesOf } from '../../utils';
import { RenderBanner } from './RenderBanner';

type BannerProps = ComponentProps<typeof RenderBanner>;

interface BannersOnHomeProps extends Pick<BannerProps, 'onBannerPress'> {
  data: Omit<BannerProps, 'onBannerPress'>[];
}

export function BannersOnHome({ data, onBannerPress }: BannersOnHomeProps) {
  return entriesOf(data).map((banner, index) => (
    <RenderBanner key={index} {...banner} onBannerPress={onBannerPress} />
  ));
}
