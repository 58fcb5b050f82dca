import { Button, ConsumerComps } from '@tarvilo/ui-kit';
import { Fragment, useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { log, useAnswer } from '../answers';
import { type Samples } from '../sample';
import { State } from '../State';

type Hotel = ConsumerComps.HotelSearchResult;

interface SearchAnswer {
  properties: Hotel[];
  filters: ConsumerComps.FilterRecord;
  totalProperties: number;
}

const useSearch = (query: string) =>
  useAnswer<SearchAnswer>(
    `/consumer/v3/android/search/details?checkIn=2026-08-14&checkOut=2026-08-16&guests=2&page=1&size=20&${query}`,
  );

const Card = (props: ComponentProps<typeof ConsumerComps.HotelSearchResultCard>) => (
  <ConsumerComps.HotelSearchResultCard
    imageDimension=":w-450"
    formattedCheckinDate="14 Aug"
    onPress={log('Hotel pressed')}
    toggleBrandModal={log('Brand')}
    runOnGalleryScroll={log('Swiped')}
    loginPressed={log('Log in')}
    containerStyle={styles.card}
    {...props}
  />
);

const home = { propertyTag: 'BRAND_CATEGORY_HOME', title: 'Tarvilo Home', text: 'A home for you' };
const longTexts: Partial<Hotel> = {
  name: 'Tarvilo Grand Heritage Residency and Convention Centre at the Old Clock Tower Gardens',
  location: {
    locality: 'Sector 44, beside the Old Clock Tower Gardens, Madhuvanta East Extension',
    distance: '12.4 km from the International Convention and Exhibition Centre, Gate 3',
  },
  admissionInfo: ['Free Cancellation until a day before', 'Pay @ Hotel', 'Couple Friendly'],
  rackPrice: 123456,
  price: 112345,
  primaryPersuasion: {
    propertyTag: 'FILLING_FAST',
    title: 'Filling fast',
    text: 'Only 2 rooms left for your dates, and 14 people are looking',
  },
  secondaryPersuasion: { propertyTag: 'PEOPLE_LOOKING', text: 'Many people looking' },
  pointsMsg: 'Get 5617+ credits',
};

/** Returns a copy of a hotel in which most data is missing or malformed. */
const withGaps = ({ id, name, city, url, imageUrl }: Hotel) =>
  ({
    ...{ id, name, city, url, imageUrl },
    images: { list: ['1.jpg'] },
    rating: {},
    location: { locality: null, distance: {} },
    admissionInfo: [null, 'Pay @ Hotel', {}],
    price: null,
    priceMsg: {},
    primaryPersuasion: { title: {} },
    secondaryPersuasion: null,
  }) as unknown as Hotel;

function HotelCards() {
  const [hotel] = useSearch('city=Madhuvanta')?.properties ?? [];
  if (!hotel) return null;
  const { id, name, address, city, url, brandType, price, imageUrl } = hotel;
  const states: [string, Partial<ComponentProps<typeof Card>>][] = [
    ['As the server sends it', {}],
    ['For a guest who can log in', { membersDiscount: 10 }],
    [
      'A home, whose line tells about the brand',
      { data: { ...hotel, primaryPersuasion: home, secondaryPersuasion: home } },
    ],
    ['Long texts', { data: { ...hotel, ...longTexts } }],
    [
      'What no hotel lacks',
      { data: { id, name, address, city, url, brandType, price, imageUrl, soldOut: false } },
    ],
    ['With gaps', { data: withGaps(hotel) }],
    ['Sold out', { data: { ...hotel, soldOut: true } }],
    [
      'Sold out, among the available ones',
      { data: { ...hotel, soldOut: true, soldOutInterjected: true } },
    ],
  ];
  return (
    <View style={styles.page}>
      {states.map(([state, inputs]) => (
        <State key={state} name={state}>
          <Card data={hotel} {...inputs} />
        </State>
      ))}
    </View>
  );
}

const quickLinks = [
  { key: 'policies', placeholder: 'Policies', value: '' },
  { key: 'locality', placeholder: 'Locality', value: '' },
  { key: 'sortBy', placeholder: 'Sort', value: '' },
];

export const consumer: Samples = {
  'ConsumerComps.HotelSearchResultCard': HotelCards,

  'ConsumerComps.FilterScreen': function FilterScreenSample() {
    const screen = useRef<ConsumerComps.FilterScreenHandle>(null);
    const answer = useSearch('city=Suryanagar');
    const [price, setPrice] = useState<number>();
    if (!answer) return null;
    return (
      <>
        <ConsumerComps.FilterScreen
          ref={screen}
          filters={answer.filters}
          sortData={[
            { name: 'Recommended', value: null },
            { name: 'Price (High to low)', value: 'price_desc' },
            { name: 'Price (Low to high)', value: 'price_asc' },
          ]}
          onItemSelect={(type, value) => {
            console.log(type, value);
            if (type === 'price') setPrice(Number(value));
          }}
          knowMoreBrands={log('Brands')}
          onPressDone={log('Done')}
          propertyCount={price === answer.filters.price?.minPrice ? 0 : answer.totalProperties}
        />
        <State name="From outside">
          <Button onPress={() => screen.current?.scrollToLocality()}>To the localities</Button>
          <Button onPress={() => screen.current?.scrollToSortOrder()}>To the sort orders</Button>
        </State>
      </>
    );
  },

  'ConsumerComps.ETAFilterStrip': function FilterStripSample() {
    const [locality, setLocality] = useState('Karol Bagh + 2');
    const strip = {
      onFilterTagPress: () => setLocality('Karol Bagh + 2'),
      clearTagFilter: () => setLocality(''),
      onPressFilterIcon: log('All filters'),
    };
    const withLocality = quickLinks.map((link) =>
      link.key === 'locality' ? { ...link, value: locality } : link,
    );
    return (
      <>
        <State name="Nothing chosen" />
        <ConsumerComps.ETAFilterStrip {...strip} quickLinks={quickLinks} />
        <State name="A locality chosen" />
        <ConsumerComps.ETAFilterStrip
          {...strip}
          quickLinks={withLocality}
          isFilterApplied={locality !== ''}
        />
      </>
    );
  },

  'ConsumerComps.SearchStrip': () =>
    [true, false].map((isLight) => (
      <Fragment key={String(isLight)}>
        <State name={isLight ? 'Light' : 'In a page header'} />
        <ConsumerComps.SearchStrip
          checkInDateFormatted="Mon, 30 May"
          checkOutDateFormatted="Tue, 31 May"
          guest={2}
          useDefaultVariant={isLight}
          handleCheckInDatePress={log('Check-in')}
          handleCheckOutDatePress={log('Check-out')}
          handleGuestPress={log('Guests')}
        />
      </Fragment>
    )),

  'ConsumerComps.SrpCardLoading': () => (
    <State name="The next page of hotels">
      <ConsumerComps.SrpCardLoading />
    </State>
  ),

  'ConsumerComps.SrpScreenLoading': () => <ConsumerComps.SrpScreenLoading />,
};

const styles = StyleSheet.create({
  page: { backgroundColor: '#f0f3f7' },
  // On the results page, the card has the same distance from the edges.
  card: { marginHorizontal: -8 },
});
