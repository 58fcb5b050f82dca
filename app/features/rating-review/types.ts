interface Named {
  id: number;
  name: string;
}

interface ReviewCategory extends Named {
  /** Stands above the sub-categories. */
  subHeading: string;
  subcategories: Named[];
}

/** What one number of stars means, and what the guest is asked then. */
export interface StarEntry {
  value: string;
  text: string;
  reviewCategories?: ReviewCategory[];
}

/** The stay as the server describes it; any of it may be missing. */
export interface RatedStay {
  traveller?: { firstName?: string };
  property?: { city?: string; name?: string };
  checkIn?: string;
  checkOut?: string;
}

export interface RatingDetails {
  isReviewAlreadySaved: boolean;
  ratingData: {
    hash: string;
    booking?: RatedStay;
    /** By number of stars, from "1". */
    rating?: Record<string, StarEntry>;
  };
}

/** The guest's choices, just as they are sent. */
export interface ReviewForm {
  hash: string;
  rating: number | null;
  review: string;
  categories: { id: number; subcategories: { id: number }[] }[];
}

export interface SavedReview {
  title: string;
  subTitle: string;
  imageUrl: string;
}
