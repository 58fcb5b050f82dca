import { NetworkLayer } from '@tarvilo/base';
import { callOnce } from '#/lib/api/callOnce';
import { fit } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { ratingDetails, type ReviewForm, savedReview } from './types';

const fetchForm = async (service: string) =>
  fit({ data: ratingDetails }, await NetworkLayer.get({ service }));

export const RatingReviewApi = {
  /** The hash comes from a link, and must not be able to change the path of the request. */
  async fetchFormOfLink(hash: string) {
    if (/^\.\.?$/.test(hash)) throw new Error('The link names no stay');
    return fetchForm(Urls.reviewApiWithHash(encodeURIComponent(hash)));
  },

  /** Loads the form from a path that the server itself has sent. */
  fetchForm,

  /** `callOnce` sends the review, because a stay can be reviewed only once. */
  saveReview(form: ReviewForm) {
    const service = Urls.submitReview;
    return callOnce([service, form], async (options) =>
      fit({ data: savedReview }, await NetworkLayer.post({ service, data: form, options })),
    );
  },
};
