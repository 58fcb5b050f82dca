/*
 * Renders one banner for each entry of the list, in list order, and gives them all the same press
 * handler.
 */
import { entriesOf } from '../../utils';
import { type BannerRecord, RenderBanner, type RenderBannerProps } from './RenderBanner';

interface BannersOnHomeProps<Banner extends BannerRecord> {
  data: Omit<RenderBannerProps<Banner>, 'onBannerPress'>[];
  onBannerPress?: (banner: Banner) => void;
}

export function BannersOnHome<Banner extends BannerRecord>({
  data,
  onBannerPress,
}: BannersOnHomeProps<Banner>) {
  // The handler comes after the spread, so it wins over a property of the same name in the data.
  // The index as key ties a banner's state to its position.
  return entriesOf(data).map((banner, index) => (
    <RenderBanner key={index} {...banner} onBannerPress={onBannerPress} />
  ));
}
