import { NetworkLayer } from '@tarvilo/base';
import { isOfThisSession } from '#/core/sign-in/session';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { bannerTerms } from '#/state/home/types';
import { citiesMapper, type HomeReply } from './mappers';

const get = <Data>(service: string) => NetworkLayer.get<{ data: Data }>({ service });

const fetchHome = () => get<HomeReply>(Urls.homeData);

let askedAhead: { answer: ReturnType<typeof fetchHome>; sentAt: number } | undefined;

/** Asks for the home page before anything is drawn. The first `fetchHomeApi` takes the answer over. */
export function askForHome() {
  askedAhead = { answer: fetchHome(), sentAt: performance.now() };
  // Whoever takes the answer over also tells of a failure.
  askedAhead.answer.catch(() => {});
}

export const HomeAPI = {
  fetchHomeApi() {
    const ahead = askedAhead;
    askedAhead = undefined;
    // Whoever has signed in since has a page of their own.
    return ahead && isOfThisSession(ahead.sentAt) ? ahead.answer : fetchHome();
  },

  async fetchCitiesData() {
    const { data } = await get<unknown>(Urls.citiesData);
    return data ? citiesMapper(data) : {};
  },

  /** The server writes the path as one of its website. */
  fetchHomeBannerData: async (url: string) =>
    fit({ data: needed(bannerTerms) }, await get(url.replace(/^\//, ''))),

  /** Takes the path behind the button of a booking. */
  getApiResponse: <Reply>(service: string) => NetworkLayer.get<Reply>({ service }),
};
