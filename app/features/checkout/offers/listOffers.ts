import { type PaymentOffer } from '#/state/property/types';
import { type PaymentOfferCategory } from './api';
import { type ListedOffer } from './slice';

type Categories = Record<string, PaymentOfferCategory>;

/**
 * Returns the offers by the title of their category. Adds the coupons of the hotel's price, which
 * may be missing in the list.
 */
export function listOffers(categories: Categories, coupons: (PaymentOffer | undefined)[]) {
  const all = coupons.reduce<Categories>(addCoupon, categories);
  return Object.fromEntries(
    Object.values(all).map(({ title, subTitle, coupons: offers }): [string, ListedOffer[]] => [
      title,
      Object.values(offers).map((offer) => ({ ...offer, categorySubTitle: subTitle })),
    ]),
  );
}

function addCoupon(categories: Categories, coupon?: PaymentOffer): Categories {
  // Without a coupon, the server sends an empty record.
  if (!coupon?.category) return categories;
  const { category, code } = coupon;
  const { coupons, ...texts } = categories[category] ?? { title: category, coupons: {} };
  return { ...categories, [category]: { ...texts, coupons: { ...coupons, [code]: coupon } } };
}
