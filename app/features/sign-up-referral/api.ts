import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { callOnce } from '#/lib/api/callOnce';
import { amount, fit, type Fitted, flag, needed, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';

/** The invitation of a friend. */
const invitation = {
  /** Name of the friend. */
  name: needed(text),
  referralCode: needed(text),
  /** In rupees. */
  discount: needed(amount),
  detailsTitle: text,
  details: [text],
};
export type InviteDetails = Fitted<typeof invitation>;

const claim = { showWelcomeScreen: flag, referralError: text };

export const Api = {
  async fetchInviteDetails(code: string) {
    const service = Utils.withQuery(Urls.referralSignUp, { code });
    return fit({ data: needed(invitation) }, await NetworkLayer.get({ service }));
  },

  /**
   * `callOnce` sends the code only once, because only the first request brings credits and the
   * greeting.
   */
  createReferral(code: string) {
    const service = Utils.withQuery(Urls.createRefferal, { code });
    return callOnce([service], async (options) =>
      fit({ data: claim }, await NetworkLayer.get({ service, options })),
    );
  },
};
