import { type ComponentProps } from 'react';
import { type HotelFilter } from '../../../planning/filters/HotelFilter';
import { priceData } from '../../filters';
import { writesWith } from '../../log';

const localities = [
  { id: '250', name: 'Harbour Road' },
  { id: '125', name: 'Mill Lane' },
  { id: '142', name: 'Old Fort' },
  { id: '135', name: 'Lake View Gardens' },
  { id: '112', name: 'Station East' },
  { id: '129', name: 'Flower Market' },
  { id: '131', name: 'University Quarter' },
  { id: '4799', name: 'Airport Terminal 2' },
].map((locality) => ({ ...locality, selected: locality.id === '129' }));

export const hotelFilterProps: ComponentProps<typeof HotelFilter> = {
  filterData: {
    recommendedOnly: true,
    priceData,
    localities: [...localities, ...localities],
    starRatings: ['1', '2', '3', '4', '5'].map((id) => ({
      id,
      name: `${id} Star`,
      selected: false,
    })),
    hotelChains: [
      { id: 'Tarvdune', name: 'Tarvdune', selected: false },
      ...Array.from({ length: 11 }, () => ({ id: 'Tarvilo', name: 'Tarvilo', selected: true })),
    ],
    mealPlans: [
      { id: 'MAP', name: 'Breakfast or Lunch/Dinner', selected: true },
      { id: 'EP', name: 'No Meal', selected: true },
      { id: 'CP', name: 'Breakfast', selected: true },
      { id: 'AP', name: 'Breakfast, Lunch & Dinner', selected: false },
    ],
    outOfPolicyHotels: true,
  },
  onApply: writesWith('on filter apply'),
};
