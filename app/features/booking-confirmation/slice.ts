import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type PaymentLink } from '#/state/booking/types';
import { toggleLoggedIn } from '#/state/profile/slice';
import { type Booking, type BookingConfirmationDetail, type BookingData } from './types';

interface BookingConfirmationState {
  data: BookingData;
  rawData?: BookingConfirmationDetail;
}

declare module '#/state/store/rootState' {
  interface RootState {
    BookingConfirmationReducer: BookingConfirmationState;
  }
}

const initialState: BookingConfirmationState = { data: { bookingId: '', isPayAtHotel: false } };

const BookingConfirmationSlice = createSlice({
  name: 'BookingConfirmation',
  initialState,
  reducers: {
    /** The page keeps showing the old booking until the new one has loaded. */
    fetchBookingConfirmationData(_, __: PayloadAction<Booking>) {},
    fetchBookingConfirmationDataSuccess(
      state,
      { payload }: PayloadAction<Booking & { detail: BookingConfirmationDetail; status: string }>,
    ) {
      const { bookingId, detail, isPayAtHotel, status } = payload;
      state.rawData = detail;
      Object.assign(state.data, {
        bookingId,
        isPayAtHotel,
        status,
        checkInDate: detail.checkInDate,
        checkOutDate: detail.checkOutDate,
        guests: detail.guests,
        roomCount: detail.rooms,
        nightsCount: detail.nights,
        hotelName: detail.hotelName,
        hotelImage: detail.hotelImage,
        mapLink: detail.map,
        ratePlanSummary: detail.ratePlanSummary,
        pendingPayment: detail.bucketedPaymentLinks,
        bannerDetails: {
          bannerReferral: detail.bannerReferral,
          bannerDisruptionAlert: detail.bannerDisruptionAlert,
          bannerServiceGuaranteeProgram: detail.bannerServiceGuaranteeProgram,
        },
      });
    },
    travelWhatsAppStatusSuccess(
      { data },
      { payload }: PayloadAction<{ optInStatus: boolean; optOutStatus: boolean }>,
    ) {
      data.whatsAppStatus = { optIn: payload.optInStatus, optOut: payload.optOutStatus };
    },
    /**
     * Subtracts a payment at once: loading the booking again may take long, and until then it must
     * not look unpaid.
     */
    notePaidLink({ data, rawData }, { payload }: PayloadAction<PaymentLink>) {
      data.pendingPayment = [];
      if (!rawData) return;
      rawData.amountPaid = (rawData.amountPaid ?? 0) + payload.amount;
      rawData.amountToBePaid = payload.remainingAmount;
    },
    /** Pays one of the open payment links of this booking. */
    callPayNowAfterPayAtHotel(_, __: PayloadAction<PaymentLink>) {},
  },
  extraReducers: (builder) => {
    // A guest who has booked without signing in may sign in on this page, so keep the booking.
    builder.addCase(toggleLoggedIn, (state, { payload: isLoggedIn }) =>
      isLoggedIn ? state : initialState,
    );
  },
});

export const {
  callPayNowAfterPayAtHotel,
  fetchBookingConfirmationData,
  fetchBookingConfirmationDataSuccess,
  notePaidLink,
  travelWhatsAppStatusSuccess,
} = BookingConfirmationSlice.actions;

export const BookingConfirmationReducer = BookingConfirmationSlice.reducer;
