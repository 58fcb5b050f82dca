import { type ComponentProps } from 'react';
import { type FilterScreen } from '../../../consumer-app/filter-screen/FilterScreen';
import { writesWith } from '../../log';
import { picture } from '../../pictures';

const free = { isAvailable: true, isSelected: false };

/** Fields of the record that the sheet does not show. */
const unshown = {
  starRating: [1, 2, 3, 4, 5].map((id) => ({ id, name: `${id} Star`, ...free })),
  isDrivingDistance: false,
};

export const filterScreenProps: ComponentProps<typeof FilterScreen> = {
  filters: {
    ...unshown,
    policies: [
      {
        id: 'couple_friendly',
        name: 'Couple Friendly',
        description: 'Unmarried couples can stay with the papers of any place',
        shortDescription: 'Couples are welcome',
        ...free,
      },
    ],
    localities: [
      ['Green Park', 2],
      ['Lake View', 4],
      ['Old Fort', 2],
      ['Silk Market', 4],
      ['Airport Road', 8],
      ['River Bank', 35],
      ['University', 47],
    ].map(([name, propertiesCount], index) => ({
      id: index + 1,
      name: String(name),
      propertiesCount,
      filterUrl: '',
      landingUrl: '',
      ...free,
    })),
    brands: [
      ['Tarvmont', 'Large rooms for long stays'],
      ['Tarvilo', 'A good night everywhere'],
      ['Tarvlane', 'Small houses in old streets'],
      ['Tarvdune', 'Quiet places by the sea'],
    ].map(([name = '', description]) => ({
      id: name,
      name,
      description,
      icon: picture(`brand/${name.toLowerCase()}`),
      isNew: false,
      ...free,
    })),
    amenities: [
      { id: 11, name: 'Swimming Pool', ...free, isSelected: true },
      { id: 5, name: 'Lift', ...free },
      { id: 9, name: 'Gym', ...free },
      { id: 83, name: 'Study Table', ...free, isAvailable: false },
      { id: 84, name: 'Electric Kettle', ...free, isAvailable: false },
    ].map((amenity) => ({ ...amenity, icon: picture('icon/amenity') })),
    occupancies: [{ id: 3, name: 'Triple', value: 3, ...free }],
    hotelTypes: [
      'Business',
      'Leisure',
      'Family Hotels',
      'Hotels with Great Rooms',
      'Hotels Rooms with Great View',
    ].map((name) => ({ id: name, name, ...free })),
    price: {
      initialMinPrice: 1900,
      initialMaxPrice: 5354,
      minPrice: 1900,
      maxPrice: 5354,
      isFilterApplied: false,
    },
  },
  sortData: [
    { name: 'Recommended', value: '' },
    { name: 'Price (High to low)', value: 'price_desc' },
    { name: 'Price (Low to high)', value: 'price_asc' },
    { name: 'Distance', value: 'distance' },
  ],
  propertyCount: 1550,
  isLoading: false,
  onItemSelect: writesWith(),
};
