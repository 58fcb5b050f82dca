import { processRooms } from '#/lib/utils/roomTypes';
import { type RootState } from '../store/rootState';
import {
  selectCouponCode,
  selectGiftVoucher,
  selectIsCreditApplied,
  selectPropertyId,
  selectRoomTypeMeta,
} from './selectors';
import { selectStay } from './stay';

/** Everything that the current price depends on. */
export const readPriceRequest = (state: RootState) => ({
  propertyId: selectPropertyId(state),
  ...selectStay(state),
  couponCode: selectCouponCode(state),
  voucherCode: selectGiftVoucher(state)?.voucherCode,
  pointsApplied: selectIsCreditApplied(state),
  roomTypeMeta: processRooms(selectRoomTypeMeta(state) ?? {}),
});
