import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { guestSignedIn } from '../profile/slice';

/**
 * Who stays, and who the invoice goes to. A saved traveller or the guest's own record brings more
 * fields of its own along; `id` marks a saved traveller as picked.
 */
export interface Traveller {
  id?: number | string;
  firstName: string;
  lastName: string;
  /** "+91" at first; digits alone once a country or a saved traveller was picked. */
  countryCode: string;
  mobile: string;
  email: string;
  title?: string;
  haveGSTIN: boolean;
  saveGSTIN: boolean;
  gstin?: string;
  gstCompName?: string;
  gstAdd?: string;
  /** The saved GSTIN that the three fields were taken from. */
  gstId?: number | string;
  /** The guest's own details have been filled in, which happens once. */
  isUpdated: boolean;
}

/** What stands under each field. An empty text means that nothing is wrong. */
export interface TravellerErrors {
  mobileNumberError: string;
  travellerName: string;
  email: string;
  gstin: string;
  gstAdd: string;
  gstCompName: string;
}

interface TravellerDetailsState {
  traveller: Traveller;
  errors: TravellerErrors;
  /** What has become of the traveller or GSTIN that the open form adds to the guest's account. */
  addition?: 'under way' | 'saved';
}

declare module '../store/rootState' {
  interface RootState {
    travellerDetailsReducer: TravellerDetailsState;
  }
}

const noErrors: TravellerErrors = {
  mobileNumberError: '',
  travellerName: '',
  email: '',
  gstin: '',
  gstAdd: '',
  gstCompName: '',
};

const initialState: TravellerDetailsState = {
  traveller: {
    firstName: '',
    lastName: '',
    countryCode: '+91',
    mobile: '',
    email: '',
    haveGSTIN: false,
    saveGSTIN: false,
    isUpdated: false,
  },
  errors: noErrors,
};

const travellerDetailsSlice = createSlice({
  name: 'travellerDetails',
  initialState,
  reducers: {
    updateGst({ traveller }, { payload }: PayloadAction<string>) {
      traveller.gstin = payload;
    },
    updateGstAdd({ traveller }, { payload }: PayloadAction<string>) {
      traveller.gstAdd = payload;
    },
    updateHaveGst({ traveller }, { payload }: PayloadAction<boolean>) {
      traveller.haveGSTIN = payload;
    },
    updateGstCompName({ traveller }, { payload }: PayloadAction<string>) {
      traveller.gstCompName = payload;
    },
    updateCountryCode({ traveller }, { payload }: PayloadAction<string>) {
      traveller.countryCode = payload.replaceAll('+', '');
    },
    updateMobileNumber({ traveller }, { payload }: PayloadAction<string>) {
      traveller.mobile = payload;
    },
    updateTravellerName(
      { traveller },
      { payload }: PayloadAction<Pick<Traveller, 'firstName' | 'lastName'>>,
    ) {
      Object.assign(traveller, payload);
    },
    updateTravellerEmail({ traveller }, { payload }: PayloadAction<string>) {
      traveller.email = payload;
    },
    updateTravellersError({ errors }, { payload }: PayloadAction<Partial<TravellerErrors>>) {
      Object.assign(errors, payload);
    },
    updateSaveGstToProfile({ traveller }, { payload }: PayloadAction<boolean>) {
      traveller.saveGSTIN = payload;
    },
    /** The guest has gone on to somebody else: nobody waits for what an earlier form has sent. */
    forgetAddition(state) {
      state.addition = undefined;
    },
    /** Without a payload it was refused, and the guest can mend it. */
    noteAddition(state, { payload }: PayloadAction<TravellerDetailsState['addition']>) {
      state.addition = payload;
    },
    initTravellerDetails(state, { payload }: PayloadAction<Partial<Traveller>>) {
      Object.assign(state.traveller, payload);
      state.errors = noErrors;
    },
  },
  // Whoever signs in books with details of their own.
  extraReducers: (builder) => builder.addCase(guestSignedIn, () => initialState),
});

export const {
  forgetAddition,
  initTravellerDetails,
  noteAddition,
  updateCountryCode,
  updateGst,
  updateGstAdd,
  updateGstCompName,
  updateHaveGst,
  updateMobileNumber,
  updateSaveGstToProfile,
  updateTravellerEmail,
  updateTravellerName,
  updateTravellersError,
} = travellerDetailsSlice.actions;

export const travellerDetailsReducer = travellerDetailsSlice.reducer;
