/*
 * Shows two lists of cities from the home state, the popular ones and all of them. Both go through
 * one list component, and differ only in the constants and the selector that they pass to it. A
 * pressed city is tracked, becomes the place of the search, and closes the page.
 */
import { useDeferredValue } from 'react';
import { AllCitiesSearchClicked, PopularSearchCityClicked } from '#/core/analytics';
import { Strings } from '#/core/constants';
import { type SearchCity } from '#/state/home/types';
import { updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { PlaceBlock } from './PlaceBlock';
import { PlaceRow } from './PlaceRow';

const { ALL_CITIES, HOTELS, POPULAR_CITIES } = Strings.CALENDAR;

const popular = {
  heading: POPULAR_CITIES,
  label: 'Popular Cities',
  track: PopularSearchCityClicked,
  testIDs: { block: 'popularCities', row: 'popularCity', hotels: 'popularCity-hotel' },
};

/**
 * Has the type of `popular`, so a field that is added there is also required here.
 */
const all: typeof popular = {
  heading: ALL_CITIES,
  label: 'All Cities',
  track: AllCitiesSearchClicked,
  testIDs: { block: 'allCities', row: 'allCities', hotels: 'allCities-hotels' },
};

interface CategoriesProps {
  handleClose: () => void;
}

export function PopularCitySearchCategories(props: CategoriesProps) {
  const cities = useAppSelector(({ homeReducer }) => homeReducer.searchPopularCities);
  return <CityList {...props} {...popular} cities={cities} />;
}

export function AllCitySearchCategories(props: CategoriesProps) {
  const cities = useAppSelector(({ homeReducer }) => homeReducer.searchAllCities);
  return <CityList {...props} {...all} cities={cities} />;
}

type CityListProps = CategoriesProps & typeof popular & { cities?: SearchCity[] };

/**
 * One shared array for missing cities. A new `[]` in each render would look like a changed value
 * to useDeferredValue and cause needless extra renders.
 */
const none: SearchCity[] = [];

function CityList({ cities = none, heading, label, track, testIDs, handleClose }: CityListProps) {
  const dispatch = useAppDispatch();
  // The hundreds of rows render later, so that the page can slide in first.
  const rows = useDeferredValue(cities, none);
  // True in the first render even if the store has cities, because the deferred value starts as
  // `none`. An empty list shows no heading either.
  if (rows.length === 0) return null;

  function choose(city: SearchCity) {
    // The label joins city and list, for example "Goa|Popular Cities".
    track({ label: `${city.name}|${label}` });
    dispatch(updateSearchData({ type: ProductSearchType.CITY, _city: city }));
    handleClose();
  }

  // The name is the key, so it must be unique within a list. A city with 0 hotels gets no note,
  // instead of "0" and the word for hotels.
  return (
    <PlaceBlock heading={heading} name={testIDs.block}>
      {rows.map((city, index) => (
        <PlaceRow
          key={city.name}
          icon="map-marker"
          title={city.name}
          note={city.hotels ? `${city.hotels} ${HOTELS}` : undefined}
          onPress={() => choose(city)}
          testIDs={{
            row: `button-${testIDs.row}-${index}`,
            icon: 'icon-location',
            title: `value-${testIDs.row}-${index}`,
            note: `value-${testIDs.hotels}-${index}`,
          }}
        />
      ))}
    </PlaceBlock>
  );
}
