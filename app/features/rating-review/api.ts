import { NetworkLayer } from '@tarvilo/base';
import { callOnce } from '#/lib/api/callOnce';
import { fit } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { ratingDetails, type ReviewForm, savedReview } from './types';

const fetchForm = async (service: string) =>
  fit({ data: ratingDetails }, await NetworkLayer.get({ service }));

export const RatingReviewApi = {
  /** The key comes with a link, and must not lead to another address. */
  async fetchFormOfLink(hash: string) {
    if (/^\.\.?$/.test(hash)) throw new Error('The link names no stay');
    return fetchForm(Urls.reviewApiWithHash(encodeURIComponent(hash)));
  },

  /** The server itself has named this path. */
  fetchForm,

  /** A stay is reviewed once. */
  saveReview(form: ReviewForm) {
    const service = Urls.submitReview;
    return callOnce([service, form], async (options) =>
      fit({ data: savedReview }, await NetworkLayer.post({ service, data: form, options })),
    );
  },
};
