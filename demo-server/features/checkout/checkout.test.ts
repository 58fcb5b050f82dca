import { type bookingRecord } from '../../records/booking';
import { type hotelRecord } from '../../records/hotel';
import { type Client, startClient } from '../../testing/client';
import { type Transaction } from '../../world/wallet';
import { type priceRecord } from './price-record';

type Bill = ReturnType<typeof priceRecord>;
type Hotel = ReturnType<typeof hotelRecord>;
type Booking = ReturnType<typeof bookingRecord>;

const [v1, v3, mapi] = ['/consumer/v1/ios', '/consumer/v3/ios', '/mapi/ios'];
const stay = { checkIn: '2026-08-11', checkOut: '2026-08-13', guests: 2 };
const amraiHouse = { propertyId: 50179, ...stay };
const noWishes = { couponCode: '', giftVoucher: '', pointsApplied: false, redeemedPoints: 0 };
/** The other fields of an order: no company, no chosen rooms, no codes and no credits. */
const form = {
  ...{ gstin: null, gstCompanyName: null, gstAddress: null, userSource: 'ios' },
  ...{ roomTypeMeta: [], couponCode: '', giftVoucher: '', isAppliedPoints: 0 },
};
const traveller = {
  firstName: 'Kavya',
  lastName: 'Menon',
  email: 'kavya@example.in',
  mobile: '9000000101',
  countryCode: '+91',
};
const [payNow, partPay, payAtHotel] = [
  { ctaType: 'FULL', ctaId: 1 },
  { ctaType: 'PART', ctaId: 2 },
  { ctaType: 'PAH', ctaId: 3 },
];

let client: Client;
let now: string;
beforeEach(async () => {
  now = '2026-07-20T09:00:00Z';
  client = await startClient({ now: () => new Date(now) });
});
afterEach(() => client.close());

async function price(wishes: object = {}): Promise<Bill> {
  const { status, body } = await client.post(`${v3}/checkout/details`, {
    ...amraiHouse,
    ...noWishes,
    ...wishes,
  });
  expect([status, body.message]).toEqual([200, undefined]);
  return body.data;
}

const order = (details: object) =>
  client.post(`${v3}/checkout/payment`, { ...amraiHouse, ...traveller, ...form, ...details });

const askForPassword = () =>
  client.post(`${v1}/checkout/payathotel`, {
    ...{ ...amraiHouse, ...traveller, ...payAtHotel, userSource: 'CONSUMER_IOS' },
  });

const charge = async (gatewayOrderId: string) => {
  const { body } = await client.post('/demo/gateway/pay', { order_id: gatewayOrderId });
  return {
    gatewayOrderId: body.razorpay_order_id,
    gatewayPaymentId: body.razorpay_payment_id,
    gatewaySignature: body.razorpay_signature,
  };
};

async function pay({ gatewayOrderId, tempBookingId }: Record<string, string>) {
  const payment = { ...(await charge(gatewayOrderId!)), tempBookingId };
  const verify = () => client.post(`${v1}/payment/verify`, payment);
  const [first, second] = [await verify(), await verify()];
  expect(second).toMatchObject({ status: 200, body: first.body });
  return first.body.data as string;
}

const booking = async (bookingId: string, path = 'user/booking/details') =>
  (await client.get(`${v1}/${path}`, { bookingId })).body.data;

const room = (roomTypeId: number, occupancy: number, ratePlan = 'EP') => ({
  roomTypeId,
  occupancy,
  ratePlan,
});

test.each<[string, object]>([
  ['the hotel’s own choice', {}],
  ['rooms and plans of the guest', { roomTypeMeta: [room(5, 3, 'CP'), room(6, 1, 'SAVER')] }],
  ['a percentage off', { couponCode: 'nights20', checkOut: '2026-08-20' }],
  [
    'credits, a coupon and a voucher',
    { pointsApplied: true, redeemedPoints: 1, couponCode: 'MEMBER500', giftVoucher: 'GIFT1500' },
  ],
  ['a voucher for everything', { giftVoucher: 'GIFTALL', redeemedPoints: 1 }],
])('a price with %s adds up', async (_, wishes) => {
  await client.signIn();
  const bill = await price(wishes);
  const chosen = Object.values(bill.roomTypeMeta).flatMap(({ ratePlans }) =>
    ratePlans.flatMap(({ occupancy, sumPriceDetails }) =>
      occupancy.map((guests) => sumPriceDetails[guests] ?? NaN),
    ),
  );
  expect(chosen).toHaveLength(bill.rooms);
  expect(chosen.reduce((sum, each) => sum + each, 0) * bill.nights).toBe(bill.markupSubTotal);
  expect(bill.markupSubTotal - bill.discount.amount).toBe(bill.markupDiscountedPrice);
  expect(bill.basePrice - bill.markupDiscountedPrice).toBe(bill.totalSaving);
  expect(
    bill.markupDiscountedPrice +
      bill.markupFees +
      bill.tax -
      bill.redeemedPoints -
      bill.giftVoucher.amount,
  ).toBe(bill.grandTotal);
  expect(bill.paymentMode[0]?.amount).toBe(bill.grandTotal);
});

test('a hotel has the same price on its page as in the results, also for members', async () => {
  const query = { ...stay, city: 'Namunapur', page: 1, size: 20 };
  const cards = async () =>
    (await client.get(`${v3}/search/details`, query)).body.data.properties.filter(
      ({ soldOut }: Hotel) => !soldOut,
    );
  const asStranger = await cards();
  for (const { id, price: shown, name } of asStranger) {
    const { status, body } = await client.post(`${v3}/checkout/details`, {
      ...{ ...stay, ...noWishes, propertyId: id },
    });
    if (status === 200) expect([name, body.data.totalMarkupPrice]).toEqual([name, shown]);
  }
  await client.signIn();
  const saved = (await cards()).map(
    (hotel: Hotel, index: number) => asStranger[index].price - hotel.price,
  );
  expect(Math.min(...saved)).toBe(0);
  expect(Math.max(...saved)).toBeGreaterThan(0);
});

test.each([
  ['coupon', { couponCode: 'NIGHTS20' }, 'NIGHTS20 is for stays of 3 nights or more.'],
  ['coupon', { couponCode: 'MEMBER500' }, 'Please sign in to use MEMBER500.'],
  ['coupon', { couponCode: 'NOWORDS' }, ''],
  ['voucher', { giftVoucher: 'constructor' }, 'There is no gift voucher CONSTRUCTOR.'],
])(
  'a refused %s, as in %j, is reported, leaves the price as it is, and is refused in an order',
  async (_, code, reason) => {
    const usual = await price({ couponCode: 'XYMGPFUO' });
    const { couponDetails, giftVoucher, grandTotal } = await price(code);
    expect([couponDetails.msg, giftVoucher.msg]).toContain(reason);
    expect([couponDetails.couponApplied, giftVoucher.voucherApplied]).toContain(false);
    expect([couponDetails.code, giftVoucher.voucherCode, grandTotal]).toEqual([
      'MANGO10',
      '',
      usual.grandTotal,
    ]);
    expect((await order({ ...payNow, ...code })).status).toBe(400);
  },
);

test('every page shows a paid stay as one booking, and later as cancelled', async () => {
  await client.signIn();
  const { body } = await order({ ...partPay, isAppliedPoints: 1 });
  const orderNo = await pay(body.data);

  const list = async (tab: string) => {
    const pages = await Promise.all(
      [1, 2, 3].map((page) => client.get(`${mapi}/user/bookings`, { tab, page, limit: 10 })),
    );
    return pages.flatMap((page) => page.body.data.bookings.map((one: Booking) => one.orderNo));
  };
  const credits = async () => (await client.get(`${v1}/user/detail`)).body.data.totalPoints;

  const made = await booking(orderNo);
  expect(made).toMatchObject({ redeemedPoints: 300, labelSubText: 'Part paid', guestStatus: 0 });
  expect(made.amountPaid + made.amountToBePaid).toBe(made.totalAmount);
  expect((await list('current')).filter((one) => one === orderNo)).toHaveLength(1);
  expect(await credits()).toBe(950);

  const cancel = (number: string) =>
    client.get(`${mapi}/user/cancelBooking`, { orderNo: number, cancelReason: 'Change of plans' });
  expect((await cancel(orderNo)).body.success).toBe(true);
  expect((await cancel(orderNo)).body.success).toBe(false);
  expect(await booking(orderNo)).toMatchObject({
    guestStatus: 3,
    isCancellable: false,
    paymentLinks: [],
  });
  expect(await list('current')).not.toContain(orderNo);
  expect(await list('past')).toContain(orderNo);
  expect(await credits()).toBe(1250);
  const wallet = await client.get(`${v1}/user/wallet/transactions/ALL`, { page: 0, limit: 50 });
  const statuses = wallet.body.data.transactions.map(({ status }: Transaction) => status);
  // The two upcoming transactions are listed before all others.
  expect(statuses.filter((status: string) => status === 'UPCOMING')).toEqual(statuses.slice(0, 2));
});

test('nothing paid for a non-refundable room comes back, not even credits', async () => {
  await client.signIn();
  const saver = { roomTypeMeta: [room(5, 2, 'SAVER')], isAppliedPoints: 1 };
  const orderNo = await pay((await order({ ...payNow, ...saver })).body.data);
  const cancelled = { orderNo, cancelReason: 'Change of plans' };
  expect((await client.get(`${mapi}/user/cancelBooking`, cancelled)).body.success).toBe(true);
  expect((await booking(orderNo)).labelSubText).toBe('Not refunded');
  expect((await client.get(`${v1}/user/detail`)).body.data.totalPoints).toBe(950);
});

test('the results, the hotel, the booking and the wallet promise the same credits', async () => {
  await client.signIn();
  const soon = { ...stay, checkIn: '2026-07-22', checkOut: '2026-07-24' };
  const { body } = await client.get(`${v3}/search/details`, {
    ...{ ...soon, city: 'Madhuvanta', page: 1, size: 40 },
  });
  const card = body.data.properties.find(({ id }: Hotel) => id === amraiHouse.propertyId);
  const { pointsToCredit } = await price(soon);
  const made = await booking(await pay((await order({ ...payNow, ...soon })).body.data));
  const wallet = await client.get(`${v1}/user/wallet/transactions/ALL`, { page: 0, limit: 1 });
  const numberIn = (text: string) => Number(/\d+/.exec(text));
  const promised = numberIn(pointsToCredit.message);
  expect([
    numberIn(card.pointsMsg),
    numberIn(made.points_to_credit.message),
    wallet.body.data.transactions[0].amount,
  ]).toEqual([promised, promised, promised]);
});

test("a stay is over at check-out time in the hotel's time zone", async () => {
  await client.signIn();
  // This trip ends on 28 July at 11 AM, which is 5:30 in UTC.
  now = '2026-07-28T05:29:00Z';
  expect((await booking('TV240801')).guestStatus).toBe(0);
  now = '2026-07-28T05:30:00Z';
  expect((await booking('TV240801')).guestStatus).toBe(2);
});

test('refuses unsigned payments, and reports of failed payments with missing fields', async () => {
  const { data } = (await order(payNow)).body;
  const payment = { ...(await charge(data.gatewayOrderId)), tempBookingId: data.tempBookingId };
  const forged = payment.gatewaySignature.replace(/.$/, (last: string) =>
    last === '0' ? '1' : '0',
  );
  for (const wrong of [
    { gatewaySignature: forged },
    { tempBookingId: 'tmp-1' },
    { gatewayPaymentId: 'pay_1' },
  ]) {
    expect((await client.post(`${v1}/payment/verify`, { ...payment, ...wrong })).status).toBe(400);
  }

  const { attempt, ...incomplete } = (await order(payNow)).body.data;
  expect((await client.post('/payment/sync/failure', incomplete)).status).toBe(400);
  expect((await client.post('/payment/sync/failure', { ...incomplete, attempt })).status).toBe(200);
});

test('booked rooms are not available for their nights, until the booking is cancelled', async () => {
  await client.signIn();
  const allRooms = { roomTypeMeta: [room(5, 2), room(5, 2), room(6, 2)] };
  const begin = async () => (await order({ ...payNow, ...allRooms })).body.data;
  const [first, second] = [await begin(), await begin()];
  const orderNo = await pay(first);
  const late = await client.post('/demo/gateway/pay', { order_id: second.gatewayOrderId });
  expect(late.status).toBe(400);

  const nextDays = { checkIn: stay.checkOut, checkOut: '2026-08-15' };
  const isSoldOut = async (days = {}) => (await price(days)).soldOut;
  expect([await isSoldOut(), await isSoldOut(nextDays)]).toEqual([true, false]);
  const query = { ...stay, city: 'Madhuvanta', page: 1, size: 40 };
  const { body } = await client.get(`${v3}/search/details`, query);
  const card = body.data.properties.find(({ id }: Hotel) => id === amraiHouse.propertyId);
  expect(card.soldOut).toBe(true);

  await client.get(`${mapi}/user/cancelBooking`, { orderNo, cancelReason: 'Change of plans' });
  expect(await isSoldOut()).toBe(false);
});

test('a voucher pays for one booking only, even if the guest began two with it', async () => {
  const begin = async () => (await order({ ...payNow, giftVoucher: 'GIFT500' })).body.data;
  const [first, second] = [await begin(), await begin()];
  await pay(first);
  const late = await client.post('/demo/gateway/pay', { order_id: second.gatewayOrderId });
  expect(late.status).toBe(400);
  expect((await price({ giftVoucher: 'GIFT500' })).giftVoucher.msg).toContain('has been used');
});

test('paying at the hotel needs the password, unless the guest has signed in with that number', async () => {
  expect((await order(payAtHotel)).status).toBe(400);
  await askForPassword();
  const otp = client.lastPassword();
  expect((await order({ ...payAtHotel, otp: '000000' })).status).toBe(400);
  const { body } = await order({ ...payAtHotel, otp });
  expect(await booking(body.data.bookingId, 'user/booking/confirmation')).toMatchObject({
    amountPaid: 0,
    amountToBePaid: (await price()).grandTotal + 50,
  });

  const guest = await client.signIn(traveller.mobile);
  expect(guest.totalPoints).toBe(1500);
  expect((await booking(body.data.bookingId)).hotelName).toBe('Tarvilo Amrai House');
  expect((await order(payAtHotel)).body.data.bookingId).toMatch(/^TV/);
});

test('payment links pay what is due, each of them once', async () => {
  await askForPassword();
  const made = await order({ ...payAtHotel, otp: client.lastPassword() });
  const { bookingId } = made.body.data;
  const confirmation = () => booking(bookingId, 'user/booking/confirmation');
  const begin = ({ link }: { link: string }) =>
    client.post(`${v1}/payment/initiate/partial?link=${link}`, undefined);

  const [full, part] = (await confirmation()).bucketedPaymentLinks;
  const fullOrder = (await begin(full)).body.data;
  expect(await pay((await begin(part)).body.data)).toBe(bookingId);
  const late = await client.post('/demo/gateway/pay', { order_id: fullOrder.gatewayOrderId });
  expect([late.status, (await begin(part)).status]).toEqual([400, 404]);

  const [rest] = (await confirmation()).bucketedPaymentLinks;
  await pay((await begin(rest)).body.data);
  const { amountPaid, amountToBePaid, bucketedPaymentLinks } = await confirmation();
  expect([amountPaid, amountToBePaid, bucketedPaymentLinks]).toEqual([
    (await price()).grandTotal,
    0,
    [],
  ]);
});

test('the balance of the wallet is the sum of its transactions', async () => {
  const { totalPoints } = await client.signIn();
  const { body } = await client.get(`${v1}/user/wallet/transactions/ALL`, { page: 0, limit: 50 });
  const effects: Record<string, number> = { CREDIT: 1, DEBIT: -1, EXPIRED: -1, UPCOMING: 0 };
  const balance = body.data.transactions.reduce(
    (sum: number, { status, amount }: Transaction) => sum + effects[status]! * amount,
    0,
  );
  expect([body.data.totalPoints, balance]).toEqual([totalPoints, totalPoints]);
});
