import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fit, type Fitted, id, maybe, text } from '#/lib/api/fit';
import { checkPhoneNumber, readPhoneNumber } from '#/lib/utils/phone';
import { readGstin } from '#/lib/utils/validation';
import { handleUnauthorizedAccess } from '../app/slice';

/**
 * The person who travels. The data comes from the guest's own record, or from a saved traveller,
 * who has an `id`.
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
/**
 * A person with all fields. A missing value is undefined, so that it replaces the value of the
 * previous traveller.
 */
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
 * Each key is the name of an error. Its function returns the fields that share this error. A
 * country code without a number is ignored.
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

/**
 * Updates the fields that came from the record. Does not change fields in which the guest has
 * typed.
 */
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
    /**
     * The guest has chosen another traveller, so ignore the result of a form that is still being
     * saved.
     */
    forgetAddition(state) {
      state.addition = undefined;
    },
    /** The payload is undefined if saving has failed. Then the guest can correct the form. */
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
     * Updates the form from a newer version of its record. Does not change fields in which the
     * guest has typed.
     */
    followTraveller(state, { payload }: PayloadAction<object>) {
      const latest = readPerson(payload);
      if (String(latest.id) === String(state.traveller.id)) followRecord(state, latest);
    },
    pickGstin: fillInCompany,
    /**
     * Updates the form after a saved GSTIN has changed. Does nothing if the form now contains
     * another GSTIN.
     */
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
    // The session has ended. Remove the data of the guest's record from the form, because somebody
    // else may continue with this form.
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
