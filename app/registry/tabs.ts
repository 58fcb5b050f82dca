/*
 * Pairs each of five tab names with a screen; every name but Search shares one component that
 * loads lazily.
 */
import { lazyScreen } from '../core/lazyScreen';
import { HomeScreen } from '../features/home';

const comingLater = lazyScreen(() => import('../core/ComingLater'));

export const tabs = [
  { name: 'Search', screen: HomeScreen },
  { name: 'Trips', screen: comingLater },
  { name: 'Offers', screen: comingLater },
  { name: 'Discover', screen: comingLater },
  { name: 'Profile', screen: comingLater },
];
