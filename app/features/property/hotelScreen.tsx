import { lazyScreen } from '#/core/lazyScreen';
import { selectPropertyId } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';

/**
 * A screen about the hotel on show. The browser's forward button may open it while the state still
 * holds another hotel, so it starts anew with each.
 */
export function hotelScreen(load: Parameters<typeof lazyScreen>[0]) {
  const Screen = lazyScreen(load);
  return function HotelScreen() {
    return <Screen key={useAppSelector(selectPropertyId)} />;
  };
}
