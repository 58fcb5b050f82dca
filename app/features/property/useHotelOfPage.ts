import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { SCREENS } from '#/core/navigation';
import { selectPdpStackData } from '#/state/property/selectors';
import { useAppSelector, useAppStore } from '#/state/store/hooks';

/** Which of the open hotels a page stands for. The state on show may be that of a page above it. */
export function useHotelOfPage() {
  const { getState } = useAppStore();
  const navigation = useNavigation();
  const { key } = useRoute();
  const [{ place, hotel }] = useState(() => {
    const routes = navigation.getState()?.routes ?? [];
    const pages = routes.filter(({ name }) => name === SCREENS.PDP);
    const index = pages.findIndex((page) => page.key === key);
    return { place: index, hotel: selectPdpStackData(getState())[index] };
  });
  const isOnShow = useAppSelector((state) => selectPdpStackData(state).length === place + 1);
  return { hotel, isOnShow };
}
