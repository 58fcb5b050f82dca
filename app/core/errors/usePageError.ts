import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { selectPageErrors } from '#/state/app/selectors';
import { dropPageError } from '#/state/app/slice';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';

/** Returns the error of this page, if there is one. Deletes it when the page closes. */
export function usePageError() {
  const { name } = useRoute();
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(dropPageError(name));
    },
    [dispatch, name],
  );
  return useAppSelector(selectPageErrors)[name];
}
