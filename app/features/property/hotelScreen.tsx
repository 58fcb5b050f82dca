import { lazyScreen } from '#/core/lazyScreen';
import { selectPropertyId } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';

/**
 * A screen about the open hotel. The browser's forward button may open it while the store still
 * holds another hotel. So it is mounted again when the hotel changes.
 */
export function hotelScreen(load: Parameters<typeof lazyScreen>[0]) {
  const Screen = lazyScreen(load);
  return function HotelScreen() {
    return <Screen key={useAppSelector(selectPropertyId)} />;
  };
}
