import { type Fitted, flag, id, maybe, needed, text } from '#/lib/api/fit';

const named = { id, name: text };

/** What a number of stars means, and the categories that the guest can then choose. */
const star = {
  value: text,
  text,
  reviewCategories: [
    {
      ...named,
      /** Heading above the sub-categories. */
      subHeading: text,
      subcategories: [named],
    },
  ],
};

const stay = {
  traveller: { firstName: text },
  property: { city: text, name: text },
  checkIn: maybe(text),
  checkOut: maybe(text),
};

export const ratingDetails = {
  isReviewAlreadySaved: flag,
  ratingData: needed({
    hash: text,
    booking: maybe(stay),
    /**
     * The key is the number of stars. In a list, a missing description would move all later
     * descriptions to the wrong number.
     */
    rating: { 1: star, 2: star, 3: star, 4: star, 5: star },
  }),
};

export const savedReview = { title: text, subTitle: text, imageUrl: text };

export type StarEntry = Fitted<typeof star>;
export type RatedStay = Fitted<typeof stay>;
export type RatingDetails = Fitted<typeof ratingDetails>;
export type SavedReview = Fitted<typeof savedReview>;

/** Id of a category or sub-category. */
export type Id = StarEntry['reviewCategories'][number]['id'];

/** The guest's choices, in the form in which they are sent. */
export interface ReviewForm {
  hash: string;
  rating: number | null;
  review: string;
  categories: { id: Id; subcategories: { id: Id }[] }[];
}
