import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fit, type Fitted, id, maybe, text } from '#/lib/api/fit';
import { checkPhoneNumber, readPhoneNumber } from '#/lib/utils/phone';
import { readGstin } from '#/lib/utils/validation';
import { handleUnauthorizedAccess } from '../app/slice';

/**
 * The traveller's part of a booking, from the guest's own record or from a saved traveller with an
 * `id`.
 */
const person = {
  id: maybe(id),
  title: maybe(text),
  firstName: text,
  lastName: text,
  /** With or without "+", as the server sent it. */
  countryCode: text,
  mobile: text,
  email: text,
};
type Person = Fitted<typeof person>;
/** All fields are required, even if undefined, so that none keeps a value of the last traveller. */
type WholePerson = { [Field in keyof Required<Person>]: Person[Field] };

/** The traveller, and the company for the invoice. */
export interface Traveller extends Person {
  haveGSTIN: boolean;
  saveGSTIN: boolean;
  gstin?: string;
  gstCompName?: string;
  gstAdd?: string;
  /** The id of the saved GSTIN that filled the three fields above. */
  gstId?: number | string;
}

/** The error below each field. Empty if there is none. */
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
  /** The record from which the form was filled. If a field differs, the guest has typed in it. */
  record: Person;
  errors: TravellerErrors;
  /** Whether the traveller or GSTIN of the open form is being saved in the guest's account. */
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

const nobody = readPerson({});

const initialState: TravellerDetailsState = {
  traveller: { ...nobody, haveGSTIN: false, saveGSTIN: false },
  record: nobody,
  errors: noErrors,
};

function readPerson(given: object): WholePerson {
  const { id, title, firstName, lastName, email, ...phone } = fit(person, given);
  const countryCode = phone.countryCode || '+91';
  const mobile = readPhoneNumber(countryCode, phone.mobile);
  return { id, title, firstName, lastName, email, countryCode, mobile };
}

/**
 * Fields that share an error, by the name of the error. A country code without a number is ignored.
 */
const parts = {
  travellerName: ({ title, firstName, lastName }: Person) => ({ title, firstName, lastName }),
  mobileNumberError: ({ countryCode, mobile }: Person) =>
    mobile ? { countryCode, mobile } : { mobile },
  email: ({ email }: Person) => ({ email }),
};
type Part = [keyof typeof parts, (from: Person) => Partial<Person>];

const holds = (one: Person, values: Partial<Person>) =>
  Object.entries(values).every(([field, value]) => one[field as keyof Person] === value);

/** The parts of the form in which the guest has typed. */
export const getTypedParts = ({ record, traveller }: TravellerDetailsState) =>
  (Object.entries(parts) as Part[])
    .filter(([, read]) => !holds(traveller, read(record)))
    .map(([name]) => name);

/** Updates the fields that came from the record, except for those that the guest has typed in. */
function followRecord(state: TravellerDetailsState, latest: Person) {
  const { traveller, errors } = state;
  const typed = getTypedParts(state);
  for (const [name, read] of Object.entries(parts) as Part[]) {
    if (typed.includes(name) || holds(traveller, read(latest))) continue;
    Object.assign(traveller, read(latest));
    errors[name] = '';
  }
  state.record = latest;
}

/** A company in the guest's account. */
interface Company {
  id?: number | string;
  gstin?: string;
  companyName?: string;
  address?: string;
}

function fillInCompany(
  { traveller, errors }: TravellerDetailsState,
  { payload }: { payload: Company },
) {
  const { id: gstId, gstin, companyName: gstCompName, address: gstAdd } = payload;
  Object.assign(traveller, { gstId, gstin, gstCompName, gstAdd });
  Object.assign(errors, { gstin: '', gstCompName: '', gstAdd: '' });
}

const travellerDetailsSlice = createSlice({
  name: 'travellerDetails',
  initialState,
  reducers: {
    // A saved GSTIN that the guest edits is a new GSTIN, so remove its id.
    updateGst({ traveller }, { payload }: PayloadAction<string>) {
      Object.assign(traveller, { gstin: readGstin(payload), gstId: undefined });
    },
    updateGstAdd({ traveller }, { payload }: PayloadAction<string>) {
      Object.assign(traveller, { gstAdd: payload, gstId: undefined });
    },
    updateGstCompName({ traveller }, { payload }: PayloadAction<string>) {
      Object.assign(traveller, { gstCompName: payload, gstId: undefined });
    },
    updateHaveGst({ traveller }, { payload }: PayloadAction<boolean>) {
      traveller.haveGSTIN = payload;
    },
    updateCountryCode({ traveller, errors }, { payload }: PayloadAction<string>) {
      const mobile = readPhoneNumber(payload, traveller.mobile);
      Object.assign(traveller, { countryCode: payload.replaceAll('+', ''), mobile });
      errors.mobileNumberError = mobile && checkPhoneNumber(payload, mobile);
    },
    updateMobileNumber({ traveller }, { payload }: PayloadAction<string>) {
      traveller.mobile = readPhoneNumber(traveller.countryCode, payload);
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
    /** The guest has chosen somebody else, so ignore what an earlier form is still saving. */
    forgetAddition(state) {
      state.addition = undefined;
    },
    /** Without a payload: saving has failed, and the guest can correct the form. */
    noteAddition(state, { payload }: PayloadAction<TravellerDetailsState['addition']>) {
      state.addition = payload;
    },
    /** Fills the form from another traveller. Fields that the record lacks become empty. */
    pickTraveller(state, { payload }: PayloadAction<object>) {
      state.record = readPerson(payload);
      Object.assign(state.traveller, state.record);
      Object.assign(state.errors, { travellerName: '', mobileNumberError: '', email: '' });
    },
    /**
     * Updates the form from a newer version of its record, except for fields that the guest has
     * typed in.
     */
    followTraveller(state, { payload }: PayloadAction<object>) {
      const latest = readPerson(payload);
      if (String(latest.id) === String(state.traveller.id)) followRecord(state, latest);
    },
    pickGstin: fillInCompany,
    /** Updates the form from a changed GSTIN, unless the guest has typed another one since. */
    followGstin(state, action: PayloadAction<Company>) {
      if (action.payload.id === state.traveller.gstId) fillInCompany(state, action);
    },
    /** The GSTIN of the last booking has been saved in the guest's account. */
    gstinSaved({ traveller }, { payload }: PayloadAction<Company>) {
      if (traveller.gstin === payload.gstin) traveller.gstId = payload.id;
    },
    initTravellerDetails(state, { payload }: PayloadAction<Partial<Traveller>>) {
      Object.assign(state.traveller, payload);
      state.errors = noErrors;
    },
  },
  extraReducers: (builder) => {
    // The session has ended, and somebody else may continue with this form.
    builder.addCase(handleUnauthorizedAccess, (state) => {
      followRecord(state, nobody);
      const { traveller } = state;
      traveller.id = undefined;
      // Otherwise the next number would keep the last guest's country code.
      if (!traveller.mobile) traveller.countryCode = nobody.countryCode;
      if (traveller.gstId) fillInCompany(state, { payload: {} });
    });
  },
});

export const {
  followGstin,
  followTraveller,
  forgetAddition,
  gstinSaved,
  initTravellerDetails,
  noteAddition,
  pickGstin,
  pickTraveller,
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
