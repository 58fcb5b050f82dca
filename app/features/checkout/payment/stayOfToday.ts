import { Toast } from '@tarvilo/base';
import { Strings } from '#/core/constants';
import { updatePaymentStatus, updateStateDetails } from '#/state/property/slice';
import { selectHasStayPassed } from '#/state/property/stay';
import { type useAppStore } from '#/state/store/hooks';

/**
 * If the first night has passed while the page was open, moves the stay to today and loads its
 * price. Returns true if so.
 */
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
