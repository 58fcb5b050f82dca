import { type ApiRequest } from '../http/request';
import { pictureAddress } from './pictures';

/** Banners that several pages show. */
export function banners(request: ApiRequest) {
  const banner = (name: string, actionType: string, url: string) => ({
    img: pictureAddress(request, `poster/${name}.svg`),
    fullWidth: false,
    action: { actionType, url },
  });
  return {
    referral: banner('refer', 'deeplink', 'guests://tarvilo/refer-and-earn'),
    disruption: banner('snow', 'deeplink', 'guests://tarvilo/user/bookings'),
    guarantee: banner('guarantee', 'serviceGuarantee', '/demo/guarantee'),
  };
}
