import { type Action } from '@reduxjs/toolkit';
import { ApiResponseError, NetworkLayer, Toast } from '@tarvilo/base';
import { openPropertyLink } from '#/core/navigation/propertyLink';
import { appReducer, forgetGuest } from '#/state/app/slice';
import { homeReducer } from '#/state/home/slice';
import { guestSignedIn, profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { FromScreen, OfferType } from '#/state/property/constants';
import {
  callApiForPdp,
  couponUpdate,
  fetchNearByHotels,
  navigateBackToPdp,
  pdpReducer,
  pushPdpScreen,
  selectRooms,
  updateCredits,
  updateRoomData,
  updateStateDetails,
} from '#/state/property/slice';
import { searchReducer, updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { openStore } from '#test/store';
import { searchWatcher } from '../search';
import { watchPDPSaga } from './saga';

interface PriceRequest {
  propertyId: number;
  checkIn: string;
  guests: number;
  couponCode: string;
  pointsApplied: boolean;
  roomTypeMeta?: { occupancy: number; ratePlan: string }[];
}

/** Price requests without an answer so far. */
let waiting: { request: PriceRequest; answer: () => void; fail: (error?: Error) => void }[];
let asked: PriceRequest[];
/** True once another room type has become free. */
let hasTerrace: boolean;
/** The rate plan that the hotel chooses if the guest has not chosen any. */
let offeredPlan: string;
let isFull: boolean;

const settle = () => jest.advanceTimersByTimeAsync(0);
const hotel = (name: string) => ({
  from: FromScreen.SRP,
  itemData: { city: 'madhuvanta', hotelName: name, link: `/hotels-in-madhuvanta/${name}.html` },
  extraData: {},
});

const ids: Record<string, number> = { amrai: 1, lotus: 2 };

/** The server's answer: the price, and the request that it is for. */
function price({ checkIn, guests, couponCode, pointsApplied, ...rest }: PriceRequest) {
  const offer = isFull ? [] : [{ occupancy: guests, ratePlan: offeredPlan }];
  const rooms = rest.roomTypeMeta ?? offer;
  const plans = ['EP', 'CP'].map((ratePlanCode) => ({
    ratePlanCode,
    description: ratePlanCode === 'EP' ? 'Room only' : 'With breakfast',
    details: [],
    occupancy: rooms
      .filter(({ ratePlan }) => ratePlan === ratePlanCode)
      .map((room) => room.occupancy),
  }));
  return {
    id: rest.propertyId,
    checkIn,
    available: !isFull,
    totalOccupancy: rooms.reduce((sum, { occupancy }) => sum + occupancy, 0),
    couponDetails: { code: couponCode.replace('XYMGPFUO', ''), couponApplied: true },
    redeemedPoints: Number(pointsApplied),
    roomTypeMeta: {
      ...(hasTerrace && { room_7: { roomTypeId: 7, roomTypeTitle: 'Terrace', ratePlans: [] } }),
      room_5: { roomTypeId: 5, roomTypeTitle: 'Garden', ratePlans: plans },
    },
    userDetails: { userId: 7 },
  };
}

async function openPage() {
  const { store } = openStore(
    { appReducer, homeReducer, pdpReducer, profileReducer, searchReducer },
    watchPDPSaga,
    searchWatcher,
  );
  const stay = { checkIn: '2026-08-14', checkOut: '2026-08-15', guests: 2 };
  store.dispatch(updateSearchCardData(stay));
  store.dispatch(updateLastSearchData(stay));
  store.dispatch(pushPdpScreen(hotel('amrai')));
  store.dispatch(callApiForPdp());
  await settle();
  const { dispatch, getState } = store;

  return {
    dispatch,
    getState,
    /** Answers the newest request first, as may happen on a slow connection. */
    async answerAll() {
      while (waiting.length > 0) {
        waiting.pop()!.answer();
        await settle();
      }
    },
    /** Undefined while the page hides its price. */
    readPage() {
      const { data, uiState } = getState().pdpReducer;
      const { checkIn, guests } = getState().searchReducer.lastSearchedData;
      if (uiState.showPriceLoader) return undefined;
      return {
        searched: { checkIn, guests, credits: uiState.isCreditApplied },
        priced: {
          checkIn: data.checkIn,
          guests: data.totalOccupancy,
          credits: data.redeemedPoints === 1,
        },
        coupon: data.couponDetails?.code,
      };
    },
  };
}

type Page = Awaited<ReturnType<typeof openPage>>;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 7, 1) });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  waiting = [];
  asked = [];
  hasTerrace = false;
  offeredPlan = 'EP';
  isFull = false;
  jest.spyOn(NetworkLayer, 'get').mockImplementation(async ({ service }) => {
    const name = /property=(\w+)/.exec(service)?.[1] ?? '';
    return {
      data: { id: ids[name], propertyName: name, description: 'Quiet', roomTypeMeta: {} },
    } as never;
  });
  jest.spyOn(NetworkLayer, 'post').mockImplementation(({ data }) => {
    const request = data as PriceRequest;
    asked.push(request);
    return new Promise<never>((resolve, reject) =>
      waiting.push({
        request,
        answer: () => resolve({ data: price(request) } as never),
        fail: (error = new Error('Line lost')) => reject(error),
      }),
    );
  });
});

const changes = {
  days({ dispatch, getState }: Page) {
    const { lastSearchedData } = getState().searchReducer;
    const days = { checkIn: '2026-08-20', checkOut: '2026-08-22' };
    dispatch(updateSearchCardData(days));
    dispatch(updateLastSearchData({ ...lastSearchedData, ...days }));
    dispatch(updateStateDetails());
  },
  rooms({ dispatch }: Page) {
    const room = { roomTypeId: 5, ratePlan: 'EP', occupancy: [2], rooms: 1, prices: {} };
    dispatch(selectRooms({ ...room, maxOccupancy: 3 }));
    dispatch(updateRoomData([2, 3]));
  },
  coupon: ({ dispatch }: Page) => dispatch(code('MANGO10', OfferType.COUPON)),
  credits: ({ dispatch }: Page) => dispatch(updateCredits(true)),
};

const code = (code: string, type: OfferType) => couponUpdate({ code, type, userInput: true });

type Change = keyof typeof changes;
const allChanges = Object.keys(changes) as Change[];
const pairs = allChanges.flatMap((first) =>
  allChanges.filter((second) => second !== first).map((second) => [first, second] as const),
);

test.each([...pairs, allChanges, allChanges.toReversed()])(
  'the page never shows a price for another stay: %s, %s …',
  async (...wished: Change[]) => {
    const page = await openPage();
    await page.answerAll();

    for (const change of wished) {
      changes[change](page);
      const seen = page.readPage();
      expect(seen?.priced).toEqual(seen?.searched);
    }
    await settle();
    while (waiting.length > 0) {
      waiting.pop()!.answer();
      await settle();
      const seen = page.readPage();
      expect(seen?.priced).toEqual(seen?.searched);
    }

    const has = (change: Change) => wished.includes(change);
    // For new dates, the hotel chooses the rooms. The number of guests does not change.
    expect(page.readPage()).toMatchObject({
      priced: {
        checkIn: has('days') ? '2026-08-20' : '2026-08-14',
        guests: has('rooms') ? 5 : 2,
        credits: has('credits'),
      },
      coupon: has('coupon') ? 'MANGO10' : '',
    });
  },
);

test.each<[string, Action[], string | undefined]>([
  ['opened', [pushPdpScreen(hotel('lotus')), callApiForPdp()], 'lotus'],
  ['returned to', [navigateBackToPdp()], undefined],
])('a late price is not shown for a hotel that the guest has %s since', async (_, moves, top) => {
  const page = await openPage();
  await page.answerAll();
  changes.coupon(page);
  await settle();
  const [late] = waiting.splice(0);
  for (const move of moves) page.dispatch(move);
  await settle();
  late!.answer();
  await settle();
  expect(page.getState().pdpReducer.data.couponDetails?.code).not.toBe('MANGO10');
  await page.answerAll();
  if (top)
    expect(page.getState().pdpReducer.data).toMatchObject({ id: ids[top], checkIn: '2026-08-14' });
});

test.each([FromScreen.DEEPLINK, FromScreen.SEARCH, FromScreen.DEALS])(
  'a hotel opened by %s is shared with its own URL',
  async (from) => {
    const page = await openPage();
    const itemData = { city: 'madhuvanta', hotelName: 'lotus' };
    page.dispatch(pushPdpScreen({ from, itemData, extraData: {} }));
    page.dispatch(callApiForPdp());
    const { shareUrl } = page.getState().pdpReducer.uiState;
    expect(shareUrl).toMatch(/[^/]\/hotels-in-madhuvanta\/lotus\.html$/);
  },
);

test('the rooms of a link set the number of guests, and are used only once, even if the page opens again', async () => {
  const page = await openPage();
  const rooms = { 'occupancy%5B%5D': '2,1', 'roomType%5B%5D': '5,5', 'ratePlan%5B%5D': 'CP,' };
  const given = { couponCode: 'MONSOON12', utm_source: 'mail', utm_medium: 'july' };
  const query = { guests: '2', ...given, ...rooms };
  openPropertyLink('hotels-in-madhuvanta/lotus.html', query, page.dispatch);
  const linked = page.getState().pdpReducer.stack.at(-1)!;
  const load = callApiForPdp();
  for (const move of [load, navigateBackToPdp(), pushPdpScreen(linked), load]) {
    page.dispatch(move);
    await settle();
    await page.answerAll();
  }
  const [first, again] = asked.filter(({ propertyId }) => propertyId === ids['lotus']);
  const linkedRooms = [
    { occupancy: 2, ratePlan: 'CP' },
    { occupancy: 1, ratePlan: 'EP' },
  ];
  expect(first).toMatchObject({ ...given, guests: 3, roomTypeMeta: linkedRooms });
  expect(again).toMatchObject({ guests: 3 });
  expect(again?.roomTypeMeta).toBeUndefined();
});

test('if the room of a link has gone, the hotel offers what is left', async () => {
  const toast = jest.spyOn(Toast, 'show').mockReset();
  const page = await openPage();
  const query = { couponCode: 'MONSOON12', 'occupancy%5B%5D': '3', 'roomType%5B%5D': '9' };
  openPropertyLink('hotels-in-madhuvanta/lotus.html', query, page.dispatch);
  page.dispatch(callApiForPdp());
  await settle();
  waiting.pop()!.fail(new ApiResponseError('This room has gone', null, 416));
  await settle();
  await page.answerAll();
  expect(toast.mock.calls).toEqual([['This room has gone', true]]);
  expect(page.readPage()).toMatchObject({ priced: { guests: 3 }, coupon: 'MONSOON12' });
});

test.each(['days', 'rooms', 'credits', 'price for members'] as const)(
  '"Try again" repeats the request that failed: %s',
  async (change) => {
    const page = await openPage();
    await page.answerAll();
    if (change === 'price for members') page.dispatch(guestSignedIn({ showWelcomeScreen: false }));
    else changes[change](page);
    await settle();
    const { request, fail } = waiting.pop()!;
    fail();
    await settle();
    page.dispatch(page.getState().pdpReducer.uiState.failedAction!);
    await settle();
    expect(waiting).toMatchObject([{ request }]);
  },
);

test.each<[string, Action, object]>([
  ['credits', updateCredits(true), { pointsApplied: true, redeemedPoints: 1 }],
  ['a coupon', code('MANGO10', OfferType.COUPON), { couponCode: 'MANGO10' }],
  ["a member's voucher", code('GIFT500', OfferType.VOUCHER), { giftVoucher: 'GIFT500', userId: 7 }],
])('the server gets a request for a price with %s', async (_, change, wish) => {
  const page = await openPage();
  page.dispatch(toggleLoggedIn(true));
  await page.answerAll();
  page.dispatch(change);
  await settle();
  expect(asked.at(-1)).toMatchObject(wish);
});

test('a room type that becomes free later is last in the list', async () => {
  const page = await openPage();
  await page.answerAll();
  changes.credits(page);
  await settle();
  hasTerrace = true;
  await page.answerAll();
  const { roomTypeMeta = {} } = page.getState().pdpReducer.data;
  expect(Object.keys(roomTypeMeta)).toEqual(['room_5', 'room_7']);
});

test('other rooms for the same number of guests do not change the search', async () => {
  const page = await openPage();
  await page.answerAll();
  const { lastSearchedData } = page.getState().searchReducer;
  const room = { roomTypeId: 5, ratePlan: 'EP', occupancy: [2], rooms: 1, prices: {} };
  page.dispatch(selectRooms({ ...room, maxOccupancy: 3 }));
  page.dispatch(updateRoomData([1, 1]));
  await settle();
  await page.answerAll();
  expect(asked.at(-1)?.roomTypeMeta).toHaveLength(2);
  expect(page.getState().searchReducer.lastSearchedData).toBe(lastSearchedData);
});

test('a guest who removes all rooms chooses again for the original number of guests', async () => {
  const page = await openPage();
  await page.answerAll();
  page.dispatch(selectRooms({ roomTypeId: '5', ratePlan: 'EP' } as never));
  const guests = [];
  for (const rooms of [[1], []]) {
    page.dispatch(updateRoomData(rooms));
    await settle();
    await page.answerAll();
    guests.push(page.getState().searchReducer.lastSearchedData.guests);
  }
  expect(guests).toEqual([1, 2]);
  // Without a room, no price is requested.
  expect(asked).toHaveLength(2);
  const { data } = page.getState().pdpReducer;
  expect(data).toMatchObject({ totalOccupancy: 0, rooms: 0 });
  expect(data.roomTypeMeta?.['room_5']?.ratePlans[0]?.occupancy).toEqual([]);
});

test('if a new room has just gone, the guest is told and nothing else changes', async () => {
  const toast = jest.spyOn(Toast, 'show').mockReset();
  const page = await openPage();
  await page.answerAll();
  const before = page.readPage();
  changes.rooms(page);
  await settle();
  waiting.pop()!.fail(new ApiResponseError('This room has gone', null, 416));
  await settle();
  expect(page.readPage()).toEqual(before);
  expect(page.getState().pdpReducer.uiState.errorStatus).toBeNull();
  expect(toast).toHaveBeenCalledWith('This room has gone', true);
});

const otherRooms = 'Your rooms have changed with your stay.\nNow chosen: 1 × Garden, Room only';

type Rooms = [ratePlan: string, occupancy: number[]][];
const breakfast: Rooms = [
  ['CP', [2]],
  ['EP', []],
];
const roomForEach: Rooms = [['EP', [1, 1]]];

async function chooseRooms(page: Page, choice: Rooms) {
  const room = { roomTypeId: 5, occupancy: [], rooms: 1, prices: {}, maxOccupancy: 3 };
  for (const [ratePlan, occupancy] of choice) {
    page.dispatch(selectRooms({ ...room, ratePlan }));
    page.dispatch(updateRoomData(occupancy));
    await settle();
    await page.answerAll();
  }
}

test.each<[string, string, Rooms, string | undefined, string | undefined]>([
  ['breakfast', 'for new dates', breakfast, undefined, otherRooms],
  ['a room for each', 'for new dates', roomForEach, undefined, otherRooms],
  ["the hotel's choice", 'for new dates', [], undefined, undefined],
  [
    "the hotel's choice",
    'when the guest wants to pay',
    [],
    'Gone.',
    'Gone.\nNow chosen: 1 × Garden, With breakfast',
  ],
])('%s is replaced %s: %j', async (_, __, choice, reason, message) => {
  const toast = jest.spyOn(Toast, 'show').mockReset();
  const page = await openPage();
  await page.answerAll();
  await chooseRooms(page, choice);
  if (choice.length === 0) offeredPlan = 'CP';
  if (reason) page.dispatch(updateStateDetails({ reason }));
  else changes.days(page);
  await settle();
  await page.answerAll();
  expect(toast.mock.lastCall?.[0]).toBe(message);
  expect(page.getState().pdpReducer.uiState.areRoomsReplaced).toBe(!!message);
});

test('if lost rooms cannot be replaced at once, the guest is told when the hotel has others', async () => {
  const toast = jest.spyOn(Toast, 'show').mockReset();
  const page = await openPage();
  await page.answerAll();
  await chooseRooms(page, breakfast);
  isFull = true;
  changes.days(page);
  await settle();
  await page.answerAll();
  expect(toast).not.toHaveBeenCalled();
  isFull = false;
  page.dispatch(updateStateDetails());
  await settle();
  await page.answerAll();
  expect(toast.mock.lastCall?.[0]).toBe(otherRooms);

  await chooseRooms(page, breakfast);
  page.dispatch(pushPdpScreen(hotel('lotus')));
  page.dispatch(callApiForPdp());
  await settle();
  await page.answerAll();
  page.dispatch(
    updateLastSearchData({ ...page.getState().searchReducer.lastSearchedData, guests: 3 }),
  );
  page.dispatch(navigateBackToPdp());
  await settle();
  await page.answerAll();
  expect(toast.mock.lastCall?.[0]).toBe(
    'Your rooms could not be kept.\nNow chosen: 1 × Garden, Room only',
  );
});

test('rooms, codes and credits stay while the guest looks at another hotel', async () => {
  const page = await openPage();
  await page.answerAll();
  for (const change of [changes.coupon, changes.credits, changes.rooms]) {
    change(page);
    await settle();
    await page.answerAll();
  }
  const left = page.readPage();
  const lookAtLotus = async () => {
    for (const move of [pushPdpScreen(hotel('lotus')), callApiForPdp(), navigateBackToPdp()]) {
      page.dispatch(move);
      await settle();
      await page.answerAll();
    }
  };
  await lookAtLotus();
  expect(page.readPage()).toEqual(left);
  expect(asked.at(-1)?.roomTypeMeta).toMatchObject([{ occupancy: 2 }, { occupancy: 3 }]);

  // The page must load even if the chosen rooms are no longer free.
  jest.mocked(NetworkLayer.post).mockImplementation(async ({ data }) => {
    const request = data as PriceRequest;
    if (request.roomTypeMeta) throw new ApiResponseError('This room has gone', null, 416);
    return { data: price(request) } as never;
  });
  await lookAtLotus();
  expect(page.readPage()).toMatchObject({
    priced: { guests: 5, credits: true },
    coupon: 'MANGO10',
  });
});

test.each([
  ['a list', FromScreen.SRP, ''],
  ['a deal', FromScreen.DEALS, 'MONSOON12'],
])(
  'after the session has ended, a hotel opened by %s keeps its rooms, but no codes and credits of the guest',
  async (_, from, couponCode) => {
    const page = await openPage();
    const { itemData } = hotel('lotus');
    page.dispatch(pushPdpScreen({ from, itemData: { ...itemData, couponCode }, extraData: {} }));
    page.dispatch(callApiForPdp());
    await settle();
    await page.answerAll();
    for (const change of [changes.coupon, changes.credits, changes.rooms]) {
      change(page);
      await settle();
      await page.answerAll();
    }
    page.dispatch(forgetGuest());
    await settle();
    await page.answerAll();
    expect(asked.at(-1)?.roomTypeMeta).toMatchObject([{ occupancy: 2 }, { occupancy: 3 }]);
    expect(page.readPage()).toMatchObject({
      priced: { guests: 5, credits: false },
      coupon: couponCode,
    });
  },
);

test("after signing in on the page, the guest sees the members' price and their credits", async () => {
  const page = await openPage();
  await page.answerAll();
  const credits = { points: 100, msg: 'Use 100 credits' };
  let tellCredits = (_: object) => {};
  const record = new Promise<never>((resolve) => (tellCredits = resolve as typeof tellCredits));
  jest.mocked(NetworkLayer.get).mockReturnValueOnce(record);
  page.dispatch(guestSignedIn({ showWelcomeScreen: false }));
  await settle();
  expect(page.readPage()).toBeUndefined();
  await page.answerAll();
  // The price must not wait for the credits.
  expect(page.readPage()).toBeDefined();
  tellCredits({ data: { id: 1, zezeVodode: credits } });
  await settle();
  expect(page.getState().pdpReducer.data).toMatchObject({
    description: 'Quiet',
    zezeVodode: credits,
  });
  expect(asked).toHaveLength(2);
  expect(asked[1]).toMatchObject({ roomTypeMeta: [{ occupancy: 2 }] });
});

test.each([
  ['other days', changes.days],
  ['a sign-in', ({ dispatch }: Page) => dispatch(guestSignedIn({ showWelcomeScreen: false }))],
])('after a hotel failed to load, %s loads that hotel, not the one before', async (_, change) => {
  const page = await openPage();
  await page.answerAll();
  jest.mocked(NetworkLayer.get).mockRejectedValueOnce({ status: 416, message: 'Full' });
  page.dispatch(pushPdpScreen(hotel('lotus')));
  page.dispatch(callApiForPdp());
  await settle();
  expect(page.getState().pdpReducer.uiState.errorStatus).toBe(416);

  change(page);
  await settle();
  await page.answerAll();
  const { data, uiState } = page.getState().pdpReducer;
  expect(data).toMatchObject({ id: ids['lotus'], propertyName: 'lotus' });
  expect(uiState).toMatchObject({ errorStatus: null, showPriceLoader: false });
});

test.each([
  ['days', /checkIn=2026-08-20.*nearbySearch/],
  ['rooms', /guests=5.*nearbySearch/],
] as const)('if the %s change while nearby hotels load, they load again', async (change, query) => {
  const page = await openPage();
  await page.answerAll();
  const get = jest.mocked(NetworkLayer.get).mockReturnValueOnce(new Promise<never>(() => {}));
  page.dispatch(fetchNearByHotels());
  changes[change](page);
  await settle();
  await page.answerAll();
  expect(get.mock.lastCall?.[0].service).toMatch(query);
});
