import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FromScreen } from '#/state/property/constants';
import { selectPdpStackData, selectShownHotel } from '#/state/property/selectors';
import { type PdpStackEntry } from '#/state/property/types';
import { useAppSelector, useAppStore } from '#/state/store/hooks';

/**
 * The hotel of each page, by the key of its route. The map also keeps the hotels of closed pages,
 * because the browser's forward button opens these pages again under the same key.
 */
const hotels = new Map<string, PdpStackEntry | undefined>();

/**
 * Returns the hotel of this page. The store may hold another hotel, because another page may be on
 * top of this one.
 */
export function useHotelOfPage() {
  const { getState } = useAppStore();
  const { key } = useRoute();
  const [hotel] = useState(() => {
    if (!hotels.has(key)) {
      const taken = new Set(hotels.values());
      hotels.set(
        key,
        selectPdpStackData(getState()).find((entry) => !taken.has(entry)),
      );
    }
    return hotels.get(key);
  });
  const isOnShow = useAppSelector((state) => selectShownHotel(state) === hotel);
  return { hotel, isOnShow };
}

/**
 * Returns the hotel's name. If a link has opened the hotel, the name is undefined, because a link
 * contains only the name from the hotel's URL.
 */
export const getKnownName = (hotel?: PdpStackEntry) =>
  hotel?.from === FromScreen.DEEPLINK ? undefined : hotel?.itemData.name;
