import { Toast } from '@tarvilo/base';
import { Strings } from '#/core/constants';
import { updatePaymentStatus, updateStateDetails } from '#/state/property/slice';
import { selectHasStayPassed } from '#/state/property/stay';
import { type useAppStore } from '#/state/store/hooks';

/**
 * If the first night of the stay is over, moves the stay to today, loads the new price and returns
 * true.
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
