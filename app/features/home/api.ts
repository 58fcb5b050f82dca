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
  // The first `fetchHomeApi` handles a failure.
  askedAhead.answer.catch(() => {});
}

export const HomeAPI = {
  fetchHomeApi() {
    const ahead = askedAhead;
    askedAhead = undefined;
    // A guest who has signed in since then needs their own page.
    return ahead && isOfThisSession(ahead.sentAt) ? ahead.answer : fetchHome();
  },

  async fetchCitiesData() {
    const { data } = await get<unknown>(Urls.citiesData);
    return data ? citiesMapper(data) : {};
  },

  /** The server sends a path of its website, which begins with a slash. */
  fetchHomeBannerData: async (url: string) =>
    fit({ data: needed(bannerTerms) }, await get(url.replace(/^\//, ''))),

  /** `service` is the path that the server gives for the button of a booking. */
  getApiResponse: <Reply>(service: string) => NetworkLayer.get<Reply>({ service }),
};
