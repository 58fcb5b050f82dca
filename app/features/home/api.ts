import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '../../core/api/urls';
import { type CitiesData } from '../../core/home/types';

export async function fetchCities() {
  const { data } = await NetworkLayer.get<{ data: CitiesData }>({ service: Urls.citiesData });
  return data;
}
