export { SearchProduct } from './placeSearch/SearchProduct';
export { type PickedLocation, YOUR_LOCATION } from './placeSearch/useDirectionPick';
export { searchWatcher } from './saga';
export { SearchCard } from './searchCard/SearchCard';
export { SearchLayer } from './searchCard/SearchLayer';
