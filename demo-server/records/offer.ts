/*
 * Reshapes a coupon into an offer, in which one icon serves both the coupon and its terms, and
 * empty terms are reported as not available.
 */
import { type ApiRequest } from '../http/request';
import { type Coupon } from '../world';
import { pictureAddress } from './pictures';

export function offerRecord(request: ApiRequest, coupon: Coupon) {
  const icon = pictureAddress(request, `icon/${coupon.icon}.svg`);
  return {
    code: coupon.code,
    category: coupon.category,
    prepaidOnly: coupon.prepaidOnly ?? false,
    couponIconUrl: icon,
    offerHeading: coupon.heading,
    offerSubHeading: coupon.subHeading,
    offerDescription: coupon.terms,
    tncIconUrl: icon,
    tncAvailable: coupon.terms !== '',
  };
}
