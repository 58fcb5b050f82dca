export { RadioGroup } from '../choices/RadioGroup';
export { ConsumerStackHeader as StackHeader } from '../scaffolding/ConsumerStackHeader';
export { FilterScreen, type FilterScreenHandle } from './filter-screen/FilterScreen';
export { type FilterType } from './filter-screen/filterTypes';
export { PopularCityList } from './home/PopularCityList';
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
