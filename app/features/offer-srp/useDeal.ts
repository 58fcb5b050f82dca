import { useRoute } from '@react-navigation/native';
import { useAppSelector } from '#/state/store/hooks';
import { noDeal } from './slice';

/** The deal of this page. Pages on top of it may show other deals. */
export function useDeal() {
  const { key } = useRoute();
  return useAppSelector(({ offerSrpReducer }) => offerSrpReducer[key] ?? noDeal);
}
