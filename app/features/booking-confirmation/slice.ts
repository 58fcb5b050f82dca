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
    /**
     * Changes no state, so that the page shows the old booking until the new booking has loaded.
     */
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
     * Subtracts a payment from the amount due. Loading the booking again may take long, and until
     * then the page would ask for the same money again.
     */
    notePaidLink({ data, rawData }, { payload }: PayloadAction<PaymentLink>) {
      data.pendingPayment = [];
      if (!rawData) return;
      rawData.amountPaid = (rawData.amountPaid ?? 0) + payload.amount;
      rawData.amountToBePaid = payload.remainingAmount;
    },
    /** Lets the guest pay with one of the payment links of this booking. */
    callPayNowAfterPayAtHotel(_, __: PayloadAction<PaymentLink>) {},
  },
  extraReducers: (builder) => {
    // Keep the booking when the guest signs in, because they may have booked while they were signed
    // out.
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
