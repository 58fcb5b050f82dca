import { type Action, createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { mergeRoomTypeMeta } from '#/lib/utils/roomTypes';
import { forgetGuest } from '../app/slice';
import { type HotelSearchResult } from '../search/types';
import { OfferType, PDPBottomSheetType } from './constants';
import {
  type OfferState,
  type PaymentState,
  type PdpStackEntry,
  type PropertyDetailsData,
  type PropertyPrice,
  type PropertyRequestItem,
  type PropertyUiState,
  type RoomSelection,
  type RoomUpdate,
} from './types';

interface PdpState {
  /**
   * The hotel whose page is on top, with the latest price. All hotel pages in `stack` share this
   * field.
   */
  data: PropertyDetailsData;
  /**
   * The hotel as the server first sent it. The slice adds the room types of this record to each new
   * price.
   */
  propertyData: PropertyDetailsData;
  nearByHotels: HotelSearchResult[];
  nearByImageDimension: string;
  extraData: {
    /** The keys of the room types, in the order in which they are shown. */
    roomsOrder: string[];
    roomUpdate: RoomUpdate;
  };
  uiState: PropertyUiState;
  /** The hotel that was opened last. Not read anywhere yet. */
  currentPDP: Partial<PdpStackEntry>;
  /** The open hotel pages. The last one is on top. */
  stack: PdpStackEntry[];
}

declare module '../store/rootState' {
  interface RootState {
    pdpReducer: PdpState;
  }
}

const noOffer: OfferState = {
  toBeOfferCode: '',
  toBeVoucherCode: '',
  type: OfferType.NONE,
  manual: false,
  loading: false,
  error: '',
};

/** The state that each new page resets. */
const freshPage = {
  nearByHotels: [],
  extraData: {
    roomsOrder: [],
    roomUpdate: {
      roomTypeId: '',
      ratePlan: '',
      isRefundable: false,
      occupancy: [],
      maxOccupancyOnRoom: 0,
      rooms: 0,
      prices: { 1: 0, 2: 0, 3: 0 },
    },
  },
  uiState: {
    otpError: '',
    shareUrl: '',
    initialHotelRoomShowOnPDP: 2,
    isCreditApplied: false,
    customPDPSheet: { open: false, type: PDPBottomSheetType.NONE },
    offerState: noOffer,
    isFetching: false,
    showPriceLoader: false,
    isMetaDataAvailable: false,
    isNearByFetched: false,
    isNearByFetching: false,
    error: null,
    errorStatus: null,
    payment: {},
    isPhoneDoubted: false,
  },
} satisfies Partial<PdpState>;

const initialState: PdpState = {
  ...freshPage,
  data: {},
  propertyData: {},
  nearByImageDimension: '',
  currentPDP: {},
  stack: [],
};

const noError = { error: null, errorStatus: null };

const pdpSlice = createSlice({
  name: 'pdp',
  initialState,
  reducers: {
    pushPdpScreen(state, { payload }: PayloadAction<PdpStackEntry>) {
      state.stack.push(payload);
      state.currentPDP = payload;
      Object.assign(state, freshPage);
    },
    navigateBackToPdp(state) {
      if (!state.stack.pop()) return;
      state.currentPDP = state.stack.at(-1) ?? state.currentPDP;
      Object.assign(state, freshPage);
    },
    /** Empties the stack after Android has closed the window with the hotel pages. */
    dropPdpScreens(state) {
      state.stack = [];
    },
    /** Makes the saga load the hotel whose page is on top. */
    callApiForPdp() {},
    getPropertyDetailsData(
      { uiState },
      _: PayloadAction<{
        shouldHitAvailability: boolean;
        _params: PropertyRequestItem;
      }>,
    ) {
      Object.assign(uiState, noError, { isFetching: true, showPriceLoader: true });
    },
    getPDPDataSuccess(state, { payload }: PayloadAction<PropertyDetailsData>) {
      state.data = payload;
      state.propertyData = payload;
      Object.assign(state.uiState, noError, { isFetching: true, isMetaDataAvailable: true });
    },
    updateOrderOfRooms(state, { payload }: PayloadAction<string[]>) {
      state.extraData.roomsOrder = payload;
    },
    getAvailabilitySuccess(state, { payload }: PayloadAction<PropertyPrice>) {
      const { extraData, propertyData, uiState } = state;
      Object.assign(state.data, payload, {
        totalOccupancy: payload.totalOccupancy ?? state.data.totalOccupancy,
        roomTypeMeta: mergeRoomTypeMeta(
          payload.roomTypeMeta ?? {},
          propertyData.roomTypeMeta ?? {},
          extraData.roomsOrder,
        ),
      });
      if (payload.redeemedPoints && payload.redeemedPoints > 0) uiState.isCreditApplied = true;
      // The server may now accept a code that it refused for the previous price.
      Object.assign(uiState.offerState, { loading: false, error: '' });
      Object.assign(uiState, noError, { showPriceLoader: false, isMetaDataAvailable: true });
    },
    updateRedeemableCredits(
      { data },
      { payload }: PayloadAction<PropertyDetailsData['zezeVodode']>,
    ) {
      data.zezeVodode = payload;
    },
    noRoomSelected(state, { payload }: PayloadAction<PropertyDetailsData>) {
      state.data = payload;
      state.uiState.showPriceLoader = false;
    },
    updatePdpError(
      { uiState },
      { payload }: PayloadAction<{ status: number; message: string; failedAction: Action }>,
    ) {
      uiState.error = payload.message;
      uiState.errorStatus = payload.status;
      uiState.failedAction = payload.failedAction;
      uiState.showPriceLoader = false;
    },
    updateUiState({ uiState }, { payload }: PayloadAction<Partial<PropertyUiState>>) {
      Object.assign(uiState, payload);
    },
    updatePDPSheet({ uiState }, { payload }: PayloadAction<PropertyUiState['customPDPSheet']>) {
      uiState.customPDPSheet = payload;
    },
    updateInitRoomShow({ uiState }, { payload }: PayloadAction<number | undefined>) {
      if (payload) uiState.initialHotelRoomShowOnPDP = payload;
    },
    selectRooms({ extraData }, { payload }: PayloadAction<RoomSelection>) {
      const { maxOccupancy, occupancy, prices, ratePlan, rooms, roomTypeId } = payload;
      Object.assign(extraData.roomUpdate, {
        maxOccupancyOnRoom: maxOccupancy,
        occupancy,
        prices,
        ratePlan,
        rooms,
        roomTypeId,
      });
    },
    updateRoomData({ uiState }, _: PayloadAction<number[]>) {
      uiState.showPriceLoader = true;
    },
    /**
     * Loads the price of the current stay. `reason` is a message that the guest is reading. A toast
     * about replaced rooms would hide this message, so the toast repeats it.
     */
    updateStateDetails({ data, uiState }, _: PayloadAction<{ reason: string } | undefined>) {
      // Remove this text, because it contains the number of free rooms on the previous dates.
      data.availabilityText = undefined;
      uiState.showPriceLoader = true;
      uiState.areRoomsReplaced = false;
    },
    updateCredits({ uiState }, { payload }: PayloadAction<boolean>) {
      uiState.isCreditApplied = payload;
      uiState.showPriceLoader = true;
    },
    couponUpdate(
      { uiState: { offerState } },
      { payload }: PayloadAction<{ code: string; type: OfferType; userInput: boolean }>,
    ) {
      const { code, type, userInput } = payload;
      offerState[type === OfferType.COUPON ? 'toBeOfferCode' : 'toBeVoucherCode'] = code;
      Object.assign(offerState, { type, manual: userInput, error: '', loading: true });
    },
    /**
     * The payload is the reason why the last code was refused. When the guest types another code,
     * an empty payload removes the old reason.
     */
    setOfferError({ uiState }, { payload }: PayloadAction<string>) {
      uiState.offerState.loading = false;
      uiState.offerState.error = payload;
    },
    resetCouponState({ uiState }) {
      uiState.offerState = noOffer;
    },
    fetchNearByHotels({ uiState }) {
      uiState.isNearByFetched = false;
      uiState.isNearByFetching = true;
    },
    fetchNearByHotelsSuccess(
      state,
      { payload }: PayloadAction<{ properties: HotelSearchResult[]; imageDimension: string }>,
    ) {
      state.nearByHotels = payload.properties;
      state.nearByImageDimension = payload.imageDimension;
      state.uiState.isNearByFetched = true;
      state.uiState.isNearByFetching = false;
    },
    fetchNearByHotelsFailure(state) {
      // Remove the old hotels, because their prices are for another stay.
      state.nearByHotels = [];
      state.uiState.isNearByFetched = true;
      state.uiState.isNearByFetching = false;
    },
    /** The payment saga handles this action. */
    initPayment(
      _state,
      _: PayloadAction<{
        isPayAtHotel: boolean;
        paymentModeType: string;
        paymentModeId: number | string;
        otp?: string;
      }>,
    ) {},
    updatePaymentStatus({ uiState }, { payload }: PayloadAction<PaymentState>) {
      uiState.payment = payload;
    },
  },
  extraReducers: (builder) => {
    // Keep the stack, because the hotel pages stay on the screen. They load their data again for
    // the next guest.
    builder.addCase(forgetGuest, ({ currentPDP, stack }) => ({
      ...initialState,
      currentPDP,
      stack,
    }));
  },
});

export const {
  callApiForPdp,
  couponUpdate,
  dropPdpScreens,
  setOfferError,
  fetchNearByHotels,
  fetchNearByHotelsFailure,
  fetchNearByHotelsSuccess,
  getAvailabilitySuccess,
  getPDPDataSuccess,
  getPropertyDetailsData,
  initPayment,
  navigateBackToPdp,
  noRoomSelected,
  pushPdpScreen,
  resetCouponState,
  selectRooms,
  updateCredits,
  updateInitRoomShow,
  updateOrderOfRooms,
  updatePaymentStatus,
  updatePdpError,
  updatePDPSheet,
  updateRedeemableCredits,
  updateRoomData,
  updateStateDetails,
  updateUiState,
} = pdpSlice.actions;

export const pushCheckoutAnalytics = createAction(
  'pdp/pushCheckoutAnalytics',
  (paymentType: string, userDetailsError = false) => ({
    payload: { paymentType, userDetailsError },
  }),
);

export const pdpReducer = pdpSlice.reducer;
