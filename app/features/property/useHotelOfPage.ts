import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FromScreen } from '#/state/property/constants';
import { selectPdpStackData, selectShownHotel } from '#/state/property/selectors';
import { type PdpStackEntry } from '#/state/property/types';
import { useAppSelector, useAppStore } from '#/state/store/hooks';

/** By the key of the route, which the browser's forward button brings back after the page was closed. */
const hotels = new Map<string, PdpStackEntry | undefined>();

/** The hotel that a page stands for. The state on show may be that of a page above it. */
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

/** What the opening screen calls the hotel. A link knows no more than the hotel's web address. */
export const getKnownName = (hotel?: PdpStackEntry) =>
  hotel?.from === FromScreen.DEEPLINK ? undefined : hotel?.itemData.name;
