import { type Fitted, flag, id, maybe, needed, text } from '#/lib/api/fit';

const named = { id, name: text };

/** What one number of stars means, and what the guest is asked then. */
const star = {
  value: text,
  text,
  reviewCategories: [
    {
      ...named,
      /** Stands above the sub-categories. */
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
    /** A star that is not described still counts, so none of them may move up. */
    rating: { 1: star, 2: star, 3: star, 4: star, 5: star },
  }),
};

export const savedReview = { title: text, subTitle: text, imageUrl: text };

export type StarEntry = Fitted<typeof star>;
export type RatedStay = Fitted<typeof stay>;
export type RatingDetails = Fitted<typeof ratingDetails>;
export type SavedReview = Fitted<typeof savedReview>;

/** Of a category or of one of its parts. */
export type Id = StarEntry['reviewCategories'][number]['id'];

/** The guest's choices, just as they are sent. */
export interface ReviewForm {
  hash: string;
  rating: number | null;
  review: string;
  categories: { id: Id; subcategories: { id: Id }[] }[];
}
