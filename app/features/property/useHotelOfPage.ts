import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FromScreen } from '#/state/property/constants';
import { selectPdpStackData, selectShownHotel } from '#/state/property/selectors';
import { type PdpStackEntry } from '#/state/property/types';
import { useAppSelector, useAppStore } from '#/state/store/hooks';

/**
 * The hotel of each page by its route key. Closed pages stay, because the browser's forward button
 * opens them again under the same key.
 */
const hotels = new Map<string, PdpStackEntry | undefined>();

/** The hotel of this page. The store may hold the hotel of a page on top. */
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

/** The hotel's name. Undefined for a link, which contains only the name in the hotel's URL. */
export const getKnownName = (hotel?: PdpStackEntry) =>
  hotel?.from === FromScreen.DEEPLINK ? undefined : hotel?.itemData.name;
