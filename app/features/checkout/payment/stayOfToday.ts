import { Toast } from '@tarvilo/base';
import { Strings } from '#/core/constants';
import { updatePaymentStatus, updateStateDetails } from '#/state/property/slice';
import { selectHasStayPassed } from '#/state/property/stay';
import { type useAppStore } from '#/state/store/hooks';

/** Prices the stay for today if its first night has gone by while the page was open. */
export function moveStayOn({ dispatch, getState }: ReturnType<typeof useAppStore>) {
  const hasPassed = selectHasStayPassed(getState());
  if (hasPassed) {
    const reason = Strings.PAYMENT.STAY_MOVED_ON;
    Toast.show(reason, true);
    dispatch(updatePaymentStatus({ isOver: true }));
    dispatch(updateStateDetails({ reason }));
  }
  return hasPassed;
}
