import {
  AppSourceAndTag,
  type CTA_TYPES,
  ConsumerComps,
  FText,
  ScalableImage,
  type BookingProps,
} from '@tarvilo/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../../ui-kit/theme/color';
import { log, useAnswer } from '../answers';
import { type Samples } from '../sample';
import { State } from '../State';

interface HomeAnswer {
  quickSearch: { title: string; subTitle: string; cities: ConsumerComps.QuickSearchCity[] };
  brands: { data: ConsumerComps.BrandCard[] };
}

const useHome = () => useAnswer<HomeAnswer>('/consumer/v4/android/home/details');

/**
 * Returns the URL of a picture with text. `room` is the width of a transparent margin, because the
 * real pictures have such a margin.
 */
function draw(words: string, width: number, height: number, room = 0): string {
  const face = `<rect x="${room}" y="${room}" width="${width - 2 * room}" height="${height - 2 * room}" rx="${room}" fill="#202c60"/>`;
  const text = `<text x="50%" y="54%" fill="#fddc2c" font-family="sans-serif" font-size="${height / 7}" text-anchor="middle">${words}</text>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${face}${text}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

const deals = ['Monsoon', 'Old towns', 'Hills', 'Weekends', 'Lakes'].map((words) => ({
  img: draw(words, 400, 300, 16),
  url: `/deals/${words.toLowerCase().replace(' ', '-')}`,
}));

const action = (name: string, type: keyof typeof CTA_TYPES) => ({ name, type, endpoint: 'demo' });

const stay = {
  bookingId: 'TV240801',
  city: 'Madhuvanta',
  paymentMode: 'Pay at hotel',
  property: 'Tarvilo Amrai House',
  displayCheckIn: 'Fri, 14 Aug',
  displayCheckOut: 'Sun, 16 Aug',
  actions: [action('Pay 1500 now', 'PART_PAYMENT'), action('Directions', 'MAP_LINK')],
};

const stays: BookingProps['data'] = [
  stay,
  {
    ...stay,
    city: 'Kesarpur, beside the Old Clock Tower Gardens',
    property: 'Tarvilo Grand Heritage Residency and Convention Centre',
    actions: [
      action('Pay 12500 and confirm', 'FULL_PAYMENT'),
      action('Pay 2500 now', 'PART_PAYMENT'),
    ],
  },
  {
    ...stay,
    paymentMode: '',
    actions: [action('Rate your stay', 'SUBMIT_REVIEW'), action('Send invoice', 'SEND_INVOICE')],
  },
  { ...stay, actions: [action('Helpline', 'HELPLINE')] },
];

const story: ConsumerComps.BlogEntry = {
  image: '/pictures/banner/madhuvanta.svg',
  url: 'https://example.org/stories/two-days',
  title: 'Two days in Madhuvanta',
  subTitle: 'By Ishani Tolani',
  tags: ['City', 'Food'],
};

const stories: ConsumerComps.BlogEntry[] = [
  story,
  { ...story, image: '/pictures/banner/kesarpur.svg', title: '', tags: [] },
  { ...story, image: '', title: 'A picture that never comes', tags: ['Hills', 'Lakes', 'Walks'] },
];

/** Returns records with missing or malformed data, and one complete record at the end. */
function withGaps<Whole extends object>(records: Whole[]): Whole[] {
  const [first = {}] = records;
  const empty = Object.fromEntries(Object.keys(first).map((key) => [key, null]));
  const nested = Object.fromEntries(Object.keys(first).map((key) => [key, { text: 'odd' }]));
  return [null, {}, empty, nested, ...records.slice(0, 1)] as Whole[];
}

export const consumerHome: Samples = {
  'ConsumerComps.GuestGreeting': () => (
    <View style={styles.band}>
      <ConsumerComps.GuestGreeting firstName="ishani" />
      <ConsumerComps.GuestGreeting />
    </View>
  ),

  'ConsumerComps.PopularCityList': function CitiesSample() {
    const { quickSearch } = useHome() ?? {};
    return quickSearch ? (
      <>
        <ConsumerComps.PopularCityList
          {...quickSearch}
          popularCities={[{ name: 'Near You' }, ...quickSearch.cities]}
          onPress={log('City')}
        />
        <State name="With gaps" />
        <ConsumerComps.PopularCityList
          {...quickSearch}
          popularCities={withGaps(quickSearch.cities)}
          onPress={log('City')}
        />
      </>
    ) : null;
  },

  'ConsumerComps.ZedoVederaVuZivo': function BrandsSample() {
    const { brands } = useHome() ?? {};
    return brands ? (
      <>
        <ConsumerComps.ZedoVederaVuZivo
          title="Our brands"
          data={brands.data}
          onPress={log('Brand')}
        />
        <State name="With gaps" />
        <ConsumerComps.ZedoVederaVuZivo title="Our brands" data={withGaps(brands.data)} />
      </>
    ) : null;
  },

  'ConsumerComps.RenderBanner': () => {
    const { HOME_PAGE_200, BANNER_SIGN_UP, BANNER_WHATSAPP } = AppSourceAndTag;
    const banner = (width: number, height: number, fullWidth = false) => ({
      img: draw(`${width} : ${height}`, width, height),
      fullWidth,
    });
    return (
      <View style={styles.page}>
        <State name="In the proportions of its tag" />
        <ConsumerComps.RenderBanner
          data={banner(480, 100, true)}
          source={HOME_PAGE_200}
          tag={BANNER_SIGN_UP}
          onBannerPress={log('Banner')}
        />
        <ConsumerComps.RenderBanner
          data={banner(416, 148)}
          source={HOME_PAGE_200}
          tag={BANNER_WHATSAPP}
          onBannerPress={log('Banner')}
        />
        <ConsumerComps.RenderBanner
          data={banner(390, 110)}
          source={HOME_PAGE_200}
          onBannerPress={log('Banner')}
        />
        <State name="In a band" />
        <ConsumerComps.RenderBanner
          data={{ img: '/pictures/banner/kesarpur.svg' }}
          onBannerPress={log('Banner')}
        />
      </View>
    );
  },

  'ConsumerComps.BannersOnHome': () => (
    <ConsumerComps.BannersOnHome
      data={['madhuvanta', 'kesarpur'].map((name) => ({
        data: { img: `/pictures/banner/${name}.svg` },
        containerStyle: styles.banner,
      }))}
      onBannerPress={log('Banner')}
    />
  ),

  'ConsumerComps.DealsOnHome': function DealsSample() {
    const section = {
      title: 'Deals',
      handleDealPress: log('Deal'),
      onViewAllClick: log('View all'),
      handleSubscribeDeals: log('Subscribe'),
    };
    return (
      <>
        <ConsumerComps.DealsOnHome {...section} data={deals} />
        <State name="On the page of the offers" />
        <ConsumerComps.DealsOnHome {...section} data={deals} source={AppSourceAndTag.OFFER} />
        <State name="A deal that stands alone" />
        <ConsumerComps.DealsOnHome
          {...section}
          title="Deal of the week"
          tag={AppSourceAndTag.HERO_DEALS}
          data={[{ img: draw('Deal of the week', 800, 400), url: '/deals/week' }]}
        />
        <State name="With gaps" />
        <ConsumerComps.DealsOnHome
          {...section}
          data={[...withGaps(deals), { url: '/deals/new' }]}
        />
      </>
    );
  },

  'ConsumerComps.RecentSearch': () => {
    const search = {
      cardSearchTitle: 'Madhuvanta',
      displayCheckIn: '14 Aug',
      displayCheckOut: '16 Aug',
      guests: 2,
    };
    const recentSearches = [
      search,
      { ...search, cardSearchTitle: 'Old Clock Tower Gardens, Madhuvanta East', guests: 1 },
    ];
    return (
      <>
        <ConsumerComps.RecentSearch
          recentSearches={recentSearches}
          fnPressRecentItem={log('Search')}
        />
        <State name="With gaps" />
        <ConsumerComps.RecentSearch
          recentSearches={[...withGaps(recentSearches), { cardSearchTitle: 'Kesarpur' }]}
          fnPressRecentItem={log('Search')}
        />
      </>
    );
  },

  'ConsumerComps.RenderCarousel': () => {
    const section = { title: 'Travel stories', link: { name: 'All stories', url: '/stories' } };
    const presses = { fnOpenTravelBlogs: log('All'), onTravelBlogPress: log('Story') };
    return [undefined, 'MEDIUM', 'SMALL'].map((size) => (
      <ConsumerComps.RenderCarousel
        key={String(size)}
        blogs={{ ...section, size, data: size === 'SMALL' ? withGaps(stories) : stories }}
        containerStyle={styles.banner}
        {...presses}
      />
    ));
  },

  'ConsumerComps.BookingOnHome': () => (
    <>
      <ConsumerComps.BookingOnHome
        booking={{ title: 'Your Trips', data: stays }}
        _bookingCtaCallback={log('Booking')}
      />
      <State name="A stay alone" />
      <ConsumerComps.BookingOnHome
        booking={{ title: '', data: [stay] }}
        _bookingCtaCallback={log('Booking')}
      />
      <State name="With gaps" />
      <ConsumerComps.BookingOnHome
        booking={{ title: '', data: withGaps(stays) }}
        _bookingCtaCallback={log('Booking')}
      />
    </>
  ),

  ScalableImage: function ScalableImageSample() {
    const [size, setSize] = useState('');
    const source = { uri: draw('600 : 400', 600, 400) };
    return (
      <State name="Fitted into 300, and into 300 by 100">
        <ScalableImage
          source={source}
          width={300}
          onPress={log('Picture')}
          onSize={({ width, height }) => setSize(`${width} by ${height}`)}
        />
        <FText>{size}</FText>
        <ScalableImage source={source} width={300} height={100} background />
      </State>
    );
  },
};

const styles = StyleSheet.create({
  page: { gap: 8, paddingBottom: 16, backgroundColor: '#f0f3f7' },
  band: { paddingHorizontal: 16, backgroundColor: Color.THEME_BLUE },
  banner: { marginVertical: 8 },
});
