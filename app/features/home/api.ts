import { NetworkLayer } from '@tarvilo/base';
import { isOfThisSession } from '#/core/sign-in/session';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { bannerTerms } from '#/state/home/types';
import { citiesMapper, type HomeReply } from './mappers';

const get = <Data>(service: string) => NetworkLayer.get<{ data: Data }>({ service });

const fetchHome = () => get<HomeReply>(Urls.homeData);

let askedAhead: { answer: ReturnType<typeof fetchHome>; sentAt: number } | undefined;

/** Requests the home page before anything renders. The first `fetchHomeApi` uses this answer. */
export function askForHome() {
  askedAhead = { answer: fetchHome(), sentAt: performance.now() };
  // Ignore an error here, because the first `fetchHomeApi` handles it.
  askedAhead.answer.catch(() => {});
}

export const HomeAPI = {
  fetchHomeApi() {
    const ahead = askedAhead;
    askedAhead = undefined;
    // If the guest has signed in since the early request, load the page again, because its content
    // depends on the guest.
    return ahead && isOfThisSession(ahead.sentAt) ? ahead.answer : fetchHome();
  },

  async fetchCitiesData() {
    const { data } = await get<unknown>(Urls.citiesData);
    return data ? citiesMapper(data) : {};
  },

  /**
   * `url` is a path on the server's website. Its first slash is removed, because the paths of
   * requests have none.
   */
  fetchHomeBannerData: async (url: string) =>
    fit({ data: needed(bannerTerms) }, await get(url.replace(/^\//, ''))),

  /** `service` is the path that the server gives for the button of a booking. */
  getApiResponse: <Reply>(service: string) => NetworkLayer.get<Reply>({ service }),
};
