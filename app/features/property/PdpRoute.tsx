import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { lazyScreen } from '#/core/lazyScreen';
import { callApiForPdp, navigateBackToPdp } from '#/state/property/slice';
import { initTravellerDetails } from '#/state/traveller/slice';
import { useAppDispatch } from '#/state/store/hooks';

const Page = lazyScreen(() => import('./PdpPage'), true);

/**
 * Keeps the open hotels in step with the open pages. It stands before what is fetched, so that the
 * hotel loads meanwhile, and a guest who doesn't wait for it leaves nothing behind.
 */
export function PdpScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  useEffect(() => {
    dispatch(callApiForPdp());
    dispatch(initTravellerDetails({ haveGSTIN: false, saveGSTIN: false }));
    return navigation.addListener('beforeRemove', () => {
      dispatch(navigateBackToPdp());
    });
  }, [dispatch, navigation]);

  return <Page />;
}
