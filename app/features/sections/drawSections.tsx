/*
 * Turns the record of a page into a list of React elements, one for each key that has a drawing
 * function and something to show. The key selects the function through `findSection`, and the
 * function picks its own data out of the whole page and connects it to the handlers in `presses`.
 * Keys that are no sections, such as `subscribed`, go through the same loop and are dropped there.
 * To support a new section, add a function to `COMPONENTS_MAPPING` under the server's name for it.
 */
import { AppSourceAndTag, ConsumerComps } from '@tarvilo/ui-kit';
import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PartBoundary } from '#/core/components';
import { DP, Strings, Utils } from '#/core/constants';
import { describeSearch } from '#/core/recentSearches';
import { nearYou } from '#/state/home/slice';
import { type Banner, type PageSections } from '#/state/home/types';
import { useAppSelector } from '#/state/store/hooks';
import { leadsOn, type SectionPresses } from './useSectionPresses';

interface Page {
  page: PageSections;
  /** A value of `AppSourceAndTag`. */
  source: string;
  isLoggedIn: boolean;
  presses: SectionPresses;
}

/**
 * `name` is the full key of the page, such as `bannerOne`, and not the family that selected the
 * function. Banners and carousels need it to find their own record.
 */
interface SectionProps extends Page {
  name: string;
  containerStyle: object;
}

type DrawSection = (section: SectionProps) => ReactNode;

/**
 * The keys are exact section names, except for the prefixes listed in `families`. `Partial` makes
 * a lookup possibly undefined, so the caller has to handle unknown names.
 */
const COMPONENTS_MAPPING: Partial<Record<string, DrawSection>> = {
  banner: ({ name, page, presses, containerStyle }) => (
    <ConsumerComps.RenderBanner
      data={page[name] as Banner}
      tag={name}
      testKey={name}
      source={AppSourceAndTag.HOME_PAGE_200}
      onBannerPress={presses.onBannerPress}
      isPicture={!leadsOn(page[name] as Banner)}
      containerStyle={containerStyle}
    />
  ),

  quickSearch({ page: { quickSearch = {} }, presses, containerStyle }) {
    // `nearYou` is an entry of the app, not a city from the server. With `nearMe` and the city Goa
    // the list is [nearYou, Goa]; `handlePopularCityListPress` later recognises the first one by
    // its name.
    const { title, subTitle, nearMe, cities = [] } = quickSearch;
    return (
      <ConsumerComps.PopularCityList
        title={title}
        subTitle={subTitle}
        popularCities={nearMe ? [nearYou, ...cities] : cities}
        onPress={presses.handlePopularCityListPress}
        containerStyle={containerStyle}
      />
    );
  },

  bookings: ({ page, presses, containerStyle }) => (
    <ConsumerComps.BookingOnHome
      booking={page.bookings}
      _bookingCtaCallback={presses.bookingCtaCallback}
      containerStyle={containerStyle}
    />
  ),

  deals({ page: { deals, subscribed }, source, presses, containerStyle }) {
    // A record with a title but no deals is not empty for `drawSections`, so it has to be caught
    // here.
    if (!deals?.data?.length) return null;
    return (
      <ConsumerComps.DealsOnHome
        data={deals.data}
        title={deals.title}
        source={source}
        subscribed={subscribed}
        handleDealPress={presses.handleDealPress}
        onViewAllClick={presses.handleNavigateToOffer}
        handleSubscribeDeals={presses.handleSubscribeDeals}
        containerStyle={containerStyle}
      />
    );
  },

  // The server sends a single deal here, not a list. It is wrapped in an array for the shared
  // component, and its own title doubles as the heading.
  heroDeals: ({ page: { heroDeals }, source, presses, containerStyle }) =>
    heroDeals && (
      <ConsumerComps.DealsOnHome
        data={[heroDeals]}
        title={heroDeals.title}
        source={source}
        tag={AppSourceAndTag.HERO_DEALS}
        handleDealPress={presses.handleDealPress}
        onViewAllClick={presses.handleNavigateToOffer}
        containerStyle={containerStyle}
      />
    ),

  brands: ({ page, containerStyle }) => (
    <ConsumerComps.ZedoVederaVuZivo
      title={Strings.HOME.OUR_BRANDS}
      data={page.brands?.data ?? []}
      containerStyle={containerStyle}
    />
  ),

  // Stories and brands open nothing when pressed.
  carousel: ({ name, page, containerStyle }) => (
    <ConsumerComps.RenderCarousel
      blogs={page[name] as ConsumerComps.BlogSection}
      containerStyle={containerStyle}
    />
  ),

  // The searches are stored on this phone. The server only decides where the section is.
  recentSearches: (section) =>
    section.source === AppSourceAndTag.HOME && <RecentSearches {...section} />,
};

/**
 * Reads the store itself, so a search made while the page is open shows up without new page data.
 * It is a component because it uses a hook, which must not run conditionally.
 */
function RecentSearches({ presses, containerStyle }: SectionProps) {
  const searches = useAppSelector(({ searchReducer }) => searchReducer.recentSearches);
  if (searches.length === 0) return null;
  return (
    <ConsumerComps.RecentSearch
      title={Strings.HOME.RECENT_SEARCHES}
      recentSearches={searches.map(describeSearch)}
      fnPressRecentItem={presses.handleRecentSearchItemClick}
      containerStyle={containerStyle}
    />
  );
}

/** A page can have several banners and carousels. Their names begin with these words. */
const families = ['banner', 'carousel'];

function findSection(name: string) {
  // `carouselWidget1` becomes `carousel`, but `imageCarousel` keeps its name and finds nothing,
  // because just the beginning counts. `brandsOfMonth` is not taken for `brands` either, since
  // that is no family.
  const family = families.find((prefix) => name.startsWith(prefix)) ?? name;
  // `hasOwn` keeps a name such as `constructor` from finding a function that objects inherit.
  return Object.hasOwn(COMPONENTS_MAPPING, family) ? COMPONENTS_MAPPING[family] : undefined;
}

const isSignUp = (name: string) => name.toLowerCase() === AppSourceAndTag.BANNER_SIGN_UP;

/** Each section is a component of its own, so that a malformed record breaks only this section. */
const Section = ({ draw, ...section }: SectionProps & { draw: DrawSection }) => draw(section);

/** Renders the sections in the server's order, and skips those that this version does not know. */
export const drawSections = (props: Page) =>
  Object.keys(props.page).map((name) => {
    const draw = findSection(name);
    // Drops `brands: {}` but keeps `brands: { data: [] }`. The value `true`, which is all that
    // `recentSearches` carries, must count as not empty, or that section would disappear.
    if (!draw || Utils.isEmpty(props.page[name])) return null;
    if (props.isLoggedIn && isSignUp(name)) return null;
    const containerStyle = name === 'brands' ? styles.brands : styles.section;
    return (
      <PartBoundary key={name} of={props.page[name]}>
        <Section draw={draw} {...props} name={name} containerStyle={containerStyle} />
      </PartBoundary>
    );
  });

const styles = StyleSheet.create({
  section: { paddingVertical: DP._8 },
  brands: { paddingTop: DP._8 },
});
