import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type RatingDetails, type ReviewForm, type SavedReview } from './types';

interface RatingReply {
  data?: Partial<RatingDetails>;
}

export const RatingReviewApi = {
  /** The key comes with a link, and must not lead to another address. */
  async hitReviewApiWithHash(hash: string) {
    if (/^\.\.?$/.test(hash)) throw new Error('The link names no stay');
    const service = Urls.reviewApiWithHash(encodeURIComponent(hash));
    return NetworkLayer.get<RatingReply>({ service });
  },

  /** The server itself has named this path. */
  hitReviewApiWithBookingId: (url: string) => NetworkLayer.get<RatingReply>({ service: url }),

  submitReviewApi: (form: ReviewForm) =>
    NetworkLayer.post<{ data?: SavedReview }>({ service: Urls.submitReview, data: form }),
};
