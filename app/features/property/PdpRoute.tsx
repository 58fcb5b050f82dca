import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { lazyScreen } from '#/core/lazyScreen';
import { selectPdpStackData } from '#/state/property/selectors';
import { callApiForPdp, navigateBackToPdp, pushPdpScreen } from '#/state/property/slice';
import { useAppStore } from '#/state/store/hooks';
import { initTravellerDetails } from '#/state/traveller/slice';
import { useHotelOfPage } from './useHotelOfPage';

const Page = lazyScreen(() => import('./PdpPage'), 'soon');

/**
 * Keeps the open hotels in step with the open pages. It stands before what is fetched, so that the
 * hotel loads meanwhile, and a guest who doesn't wait for it leaves nothing behind.
 */
export function PdpScreen() {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  const { hotel } = useHotelOfPage();

  useEffect(() => {
    // The browser's forward button has opened the page again.
    if (hotel && !selectPdpStackData(getState()).includes(hotel)) dispatch(pushPdpScreen(hotel));
    dispatch(callApiForPdp());
    dispatch(initTravellerDetails({ haveGSTIN: false, saveGSTIN: false }));
    return navigation.addListener('beforeRemove', () => {
      dispatch(navigateBackToPdp());
    });
  }, [dispatch, getState, hotel, navigation]);

  return <Page />;
}
