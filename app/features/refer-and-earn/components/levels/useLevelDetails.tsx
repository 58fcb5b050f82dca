import { useRef } from 'react';
import { type SheetHandle } from '#/core/components';
import { useAppDispatch } from '#/state/store/hooks';
import { getReferralLevelDetails } from '../../slice';
import { type ReferralLevel } from '../../types';
import { UserLevelDetailSheet } from './UserLevelDetailSheet';

/** Returns one sheet that all cards of a list share, and a function that opens it. */
export function useLevelDetails() {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  return {
    openDetails({ levelId }: ReferralLevel) {
      sheet.current?.present();
      dispatch(getReferralLevelDetails({ levelId }));
    },
    detailSheet: <UserLevelDetailSheet ref={sheet} />,
  };
}
