import { lazyScreen } from '#/core/lazyScreen';
import { selectPropertyId } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';

/**
 * A screen about the open hotel. React mounts the screen again when the hotel changes, because the
 * browser's forward button may open the screen while the store still holds another hotel.
 */
export function hotelScreen(load: Parameters<typeof lazyScreen>[0]) {
  const Screen = lazyScreen(load);
  return function HotelScreen() {
    return <Screen key={useAppSelector(selectPropertyId)} />;
  };
}
