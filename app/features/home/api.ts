import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type CitiesData, type HomeData } from '#/state/home/types';

const fetchData = async <Data>(service: string) => {
  const { data } = await NetworkLayer.get<{ data: Data }>({ service });
  return data;
};

export const HomeAPI = {
  fetchHomeApi: () => fetchData<HomeData>(Urls.homeData),
  fetchCitiesData: () => fetchData<CitiesData>(Urls.citiesData),
};
