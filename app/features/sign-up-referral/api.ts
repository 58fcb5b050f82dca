import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';

/** What a friend offers. */
export interface InviteDetails {
  /** Of the friend. */
  name: string;
  referralCode: string;
  /** In rupees. */
  discount: string | number;
  detailsTitle: string;
  details: string[];
}

/** A link may bring any text as its code. */
const withCode = (path: string, code: string) =>
  Utils.generateURL(path, { code: encodeURIComponent(code) });

export const Api = {
  fetchInviteDetails: (code: string) =>
    NetworkLayer.get<{ data: InviteDetails }>({ service: withCode(Urls.referralSignUp, code) }),

  createReferral: (code: string) =>
    NetworkLayer.get<{ data: { showWelcomeScreen: boolean; referralError?: string } }>({
      service: withCode(Urls.createRefferal, code),
    }),
};
