import { useRoute } from '@react-navigation/native';
import { useAppSelector } from '#/state/store/hooks';
import { noDeal } from './slice';

/** The deal of this page. That of one of its towns may lie above it. */
export function useDeal() {
  const { key } = useRoute();
  return useAppSelector(({ offerSrpReducer }) => offerSrpReducer[key] ?? noDeal);
}
