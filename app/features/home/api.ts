import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type BannerModalData } from '#/state/home/types';
import { citiesMapper, type CitiesReply, type HomeReply } from './mappers';

const get = <Data>(service: string) => NetworkLayer.get<{ data: Data }>({ service });

const fetchHome = () => get<HomeReply>(Urls.homeData);

let askedAhead: ReturnType<typeof fetchHome> | undefined;

/** Asks for the home page before anything is drawn. Its first load takes the answer over. */
export function askForHome() {
  askedAhead = fetchHome();
  // That load also tells of a failure.
  askedAhead.catch(() => {});
}

export const HomeAPI = {
  fetchHomeApi() {
    const answer = askedAhead ?? fetchHome();
    askedAhead = undefined;
    return answer;
  },

  async fetchCitiesData() {
    const { data } = await get<CitiesReply | null>(Urls.citiesData);
    return data ? citiesMapper(data) : {};
  },

  /** The server writes the path as one of its website. */
  fetchHomeBannerData: (url: string) => get<BannerModalData>(url.replace(/^\//, '')),

  /** Takes the path behind the button of a booking. */
  getApiResponse: <Reply>(service: string) => NetworkLayer.get<Reply>({ service }),
};
