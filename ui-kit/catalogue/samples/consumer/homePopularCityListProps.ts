import { type ComponentProps } from 'react';
import { type PopularCityList } from '../../../consumer-app/home/PopularCityList';
import { writesWith } from '../../log';
import { picture } from '../../pictures';

const cities = [
  'Goa',
  'Bangalore',
  'New Delhi',
  'Mumbai',
  'Pune',
  'Chennai',
  'Hyderabad',
  'Jaipur',
  'Gurgaon',
];

const popularCities = [
  { name: 'Near You', icon: 'near-you.svg' },
  ...cities.map((name) => ({ name, icon: picture(`city/${name.toLowerCase()}`) })),
];

export const homePopularCityListProps: ComponentProps<typeof PopularCityList> = {
  title: 'Quick hotel search',
  subTitle: `${popularCities.length} Hotels`,
  popularCities,
  onPress: writesWith('city card pressed'),
};
