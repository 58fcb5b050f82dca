import { useRoute } from '@react-navigation/native';
import { useAppSelector } from '#/state/store/hooks';
import { noDeal } from './slice';

/** Returns the deal of this page. Other open pages may show other deals. */
export function useDeal() {
  const { key } = useRoute();
  return useAppSelector(({ offerSrpReducer }) => offerSrpReducer[key] ?? noDeal);
}
