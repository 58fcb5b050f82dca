export { RadioGroup } from '../choices/RadioGroup';
export { ConsumerStackHeader as StackHeader } from '../scaffolding/ConsumerStackHeader';
export { FilterScreen, type FilterScreenHandle } from './filter-screen/FilterScreen';
export { type FilterType } from './filter-screen/filterTypes';
export { BannersOnHome } from './home/BannersOnHome';
export { type BlogEntry } from './home/BlogItem';
export { BookingOnHome } from './home/BookingOnHome';
export { type DealCard } from './home/DealRow';
export { DealsOnHome } from './home/DealsOnHome';
export { GuestGreeting } from './home/GuestGreeting';
export { pictureName } from './home/pictureName';
export { PopularCityList } from './home/PopularCityList';
export { RecentSearch } from './home/RecentSearch';
export { type RecentSearchEntry } from './home/RecentSearchItem';
export { RenderBanner, type BannerRecord } from './home/RenderBanner';
export { RenderCarousel, type BlogSection } from './home/RenderCarousel';
export { type QuickSearchCity } from './home/RenderPopularCity';
export { type BrandCard } from './home/RenderTarvBrand';
export { ZedoVederaVuZivo } from './home/ZedoVederaVuZivo';
export { ConsumerHotelSearchResultCard as HotelSearchResultCard } from './hotel-card/ConsumerHotelSearchResultCard';
export { SrpCardLoading } from './loading/SrpCardLoading';
export { SrpScreenLoading } from './loading/SrpScreenLoading';
export { ETAFilterStrip, type QuickLinkItem } from './strips/ETAFilterStrip';
export { SearchStrip } from './strips/SearchStrip';
export {
  type FilterItem,
  type FilterRecord,
  type HotelSearchResult,
  type PriceFilter,
  type SortOption,
} from './types';
