import { type PaymentOffer } from '#/state/property/types';
import { type PaymentOfferCategory } from './api';
import { type ListedOffer } from './slice';

type Categories = Record<string, PaymentOfferCategory>;

/**
 * Returns the offers, grouped by the title of their category. Adds the coupons that came with the
 * hotel's price, because the server's list may not contain them.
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
  // If the price has no coupon, the server sends an empty record.
  if (!coupon?.category) return categories;
  const { category, code } = coupon;
  const { coupons, ...texts } = categories[category] ?? { title: category, coupons: {} };
  return { ...categories, [category]: { ...texts, coupons: { ...coupons, [code]: coupon } } };
}
