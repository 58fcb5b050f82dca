import { NetworkLayer } from '@tarvilo/base';

export interface City {
  name: string;
  hotels: number;
}

export async function fetchCities(): Promise<City[]> {
  const { data } = await NetworkLayer.get<{ data: { popularCities: City[] } }>({
    service: 'consumer/v1/android/search/cities',
  });
  return data.popularCities;
}
