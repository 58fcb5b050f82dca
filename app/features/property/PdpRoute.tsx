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
 * Keeps `pdpReducer.stack` in step with the open hotel pages. This component is not part of the
 * lazy page, so that the hotel and the page's script load at the same time. The hotel also leaves
 * the stack if the guest goes back before the script has loaded.
 */
export function PdpScreen() {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  const { hotel } = useHotelOfPage();

  useEffect(() => {
    // The browser's forward button has opened a closed page again.
    if (hotel && !selectPdpStackData(getState()).includes(hotel)) dispatch(pushPdpScreen(hotel));
    dispatch(callApiForPdp());
    dispatch(initTravellerDetails({ haveGSTIN: false, saveGSTIN: false }));
    return navigation.addListener('beforeRemove', () => {
      dispatch(navigateBackToPdp());
    });
  }, [dispatch, getState, hotel, navigation]);

  return <Page />;
}
