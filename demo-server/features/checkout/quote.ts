import { bodyText } from '../../http/fields';
import { readHotel } from '../../http/hotel';
import { ApiError } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { readStay } from '../../http/stay';
import { type DemoState } from '../../state';
import {
  chooseRooms,
  type ChosenRoom,
  couponRefusal,
  dayAfter,
  findCoupon,
  giftVouchers,
  hasRooms,
  type Hotel,
  paymentModes,
  priceOf,
  redeemable,
  standingCoupon,
  sum,
} from '../../world';

/** Callers send one of these coupon codes if the guest has chosen no coupon. */
const noCoupon = ['', 'XYMGPFUO', 'DEZURARI'];

export type Quote = ReturnType<typeof quote>;

/** Calculates the price for a request. If a code is refused, the price is without its discount. */
export function quote({ sessions, bookings, now }: DemoState, request: ApiRequest) {
  const guest = sessions.find(request);
  const asked = readStay(request, { isMember: guest !== undefined });
  const hotel = bookings.leftOf(readHotel(request), asked);
  // Shortly after midnight, guests can still book the night that began the evening before.
  if (asked.checkIn < dayAfter(now(), -1)) {
    throw new ApiError(416, 'These dates can no longer be booked. Please choose others.');
  }
  if (hotel.trouble) throw new ApiError(hotel.trouble.status, hotel.trouble.message);

  const chosen = readRooms(request, hotel);
  const rooms = chosen ?? chooseRooms(hotel, asked.guests);
  // Count the guests in the chosen rooms, because the guest may have changed the rooms after the
  // number in the request.
  const stay = { ...asked, guests: sum(rooms.map(({ guests }) => guests)) };

  const couponCode = bodyText(request, 'couponCode').toUpperCase();
  const wish = noCoupon.includes(couponCode) ? undefined : findCoupon(couponCode);
  const couponProblem = wish
    ? couponRefusal(wish, hotel, stay)
    : noCoupon.includes(couponCode)
      ? undefined
      : `There is no coupon ${couponCode}.`;
  const coupon = wish && couponProblem === undefined ? wish : standingCoupon(hotel);

  const voucherCode = bodyText(request, 'giftVoucher').toUpperCase();
  const voucherProblem = findVoucherProblem(voucherCode, bookings.isVoucherSpent(voucherCode));

  const wantsCredits = [1, true].includes(
    (request.body['isAppliedPoints'] ?? request.body['redeemedPoints']) as number | boolean,
  );
  const order = {
    hotel,
    stay,
    rooms,
    coupon,
    credits: wantsCredits ? redeemable(guest?.points) : 0,
    voucher: voucherProblem === undefined ? (giftVouchers[voucherCode] ?? 0) : 0,
  };
  const price = priceOf(order);
  return {
    ...order,
    guest,
    price,
    modes: paymentModes(order, price),
    couponProblem,
    voucherCode: order.voucher > 0 ? voucherCode : '',
    voucherProblem,
  };
}

function findVoucherProblem(code: string, isSpent: boolean): string | undefined {
  if (code === '') return undefined;
  if (!Object.hasOwn(giftVouchers, code)) return `There is no gift voucher ${code}.`;
  return isSpent ? `The gift voucher ${code} has been used.` : undefined;
}

/** Returns undefined if the guest has not chosen rooms. Then `quote` chooses them. */
function readRooms(request: ApiRequest, hotel: Hotel): ChosenRoom[] | undefined {
  const list = request.body['roomTypeMeta'];
  if (list === undefined || list === null) return undefined;
  if (!Array.isArray(list)) throw new ApiError(400, '"roomTypeMeta" must be a list.');
  if (list.length === 0) return undefined;

  const rooms = (list as Record<string, unknown>[]).map((room) => {
    const type = hotel.roomTypes.find(({ id }) => id === Number(room?.['roomTypeId']));
    const plan = type?.ratePlans.find(({ code }) => code === room['ratePlan']);
    const guests = Number(room?.['occupancy']);
    if (!type || !plan) throw new ApiError(416, 'This room is no longer offered.');
    if (!Number.isInteger(guests) || guests < 1 || guests > hotel.roomCapacity) {
      throw new ApiError(400, `${type.title} takes up to ${hotel.roomCapacity} guests.`);
    }
    return { type, plan, guests };
  });
  if (!hasRooms(hotel, rooms) || rooms.length > hotel.roomLimit) {
    throw new ApiError(416, 'There are not enough rooms left. Please choose other dates.');
  }
  return rooms;
}
