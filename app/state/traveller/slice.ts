import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fit, type Fitted, id, maybe, text } from '#/lib/api/fit';
import { checkPhoneNumber, readPhoneNumber } from '#/lib/utils/phone';
import { readGstin } from '#/lib/utils/validation';
import { handleUnauthorizedAccess } from '../app/slice';

/** What a booking takes of the guest's own record, or of a saved traveller, who has an `id`. */
const person = {
  id: maybe(id),
  title: maybe(text),
  firstName: text,
  lastName: text,
  /** With its plus sign or without, as it came. */
  countryCode: text,
  mobile: text,
  email: text,
};
type Person = Fitted<typeof person>;

/** Who stays, and who the invoice goes to. */
export interface Traveller extends Person {
  haveGSTIN: boolean;
  saveGSTIN: boolean;
  gstin?: string;
  gstCompName?: string;
  gstAdd?: string;
  /** The saved GSTIN that the three fields were taken from. */
  gstId?: number | string;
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
  /** The record behind the form. What differs from it was typed by the guest. */
  record: Person;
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

const nobody = readPerson({});

const initialState: TravellerDetailsState = {
  traveller: { ...nobody, haveGSTIN: false, saveGSTIN: false },
  record: nobody,
  errors: noErrors,
};

function readPerson(given: object): Person {
  const { id, title, firstName, lastName, email, ...phone } = fit(person, given);
  const countryCode = phone.countryCode || '+91';
  const mobile = readPhoneNumber(countryCode, phone.mobile);
  return { id, title, firstName, lastName, email, countryCode, mobile };
}

/** What changes together, by its place among the errors. A country alone is no number yet. */
const parts = {
  travellerName: ({ title, firstName, lastName }: Person) => ({ title, firstName, lastName }),
  mobileNumberError: ({ countryCode, mobile }: Person) =>
    mobile ? { countryCode, mobile } : { mobile },
  email: ({ email }: Person) => ({ email }),
};
type Part = [keyof typeof parts, (from: Person) => Partial<Person>];

const holds = (one: Person, values: Partial<Person>) =>
  Object.entries(values).every(([field, value]) => one[field as keyof Person] === value);

/** What the guest has typed, and not taken from a record. */
export const getTypedParts = ({ record, traveller }: TravellerDetailsState) =>
  (Object.entries(parts) as Part[])
    .filter(([, read]) => !holds(traveller, read(record)))
    .map(([name]) => name);

/** Changes the fields that came from the record behind the form, but none that the guest has typed in. */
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

/** A company as the guest's account keeps it. */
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
    // What is typed over a saved GSTIN makes another one.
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
    /** The guest has gone on to somebody else: nobody waits for what an earlier form has sent. */
    forgetAddition(state) {
      state.addition = undefined;
    },
    /** Without a payload the addition was refused, and the guest can mend it. */
    noteAddition(state, { payload }: PayloadAction<TravellerDetailsState['addition']>) {
      state.addition = payload;
    },
    /** Books for somebody else. What the record lacks is empty. */
    pickTraveller(state, { payload }: PayloadAction<object>) {
      state.record = readPerson(payload);
      Object.assign(state.traveller, state.record);
      Object.assign(state.errors, { travellerName: '', mobileNumberError: '', email: '' });
    },
    /** The record behind the form may be new: fields that the guest has not typed in follow it. */
    followTraveller(state, { payload }: PayloadAction<object>) {
      const latest = readPerson(payload);
      if (String(latest.id) === String(state.traveller.id)) followRecord(state, latest);
    },
    pickGstin: fillInCompany,
    /** The saved GSTIN has changed. Whoever has typed over it since has another one. */
    followGstin(state, action: PayloadAction<Company>) {
      if (action.payload.id === state.traveller.gstId) fillInCompany(state, action);
    },
    /** The GSTIN of the last booking is in the guest's account now. */
    gstinSaved({ traveller }, { payload }: PayloadAction<Company>) {
      if (traveller.gstin === payload.gstin) traveller.gstId = payload.id;
    },
    initTravellerDetails(state, { payload }: PayloadAction<Partial<Traveller>>) {
      Object.assign(state.traveller, payload);
      state.errors = noErrors;
    },
  },
  extraReducers: (builder) => {
    // The session has ended, and somebody else may go on with the form.
    builder.addCase(handleUnauthorizedAccess, (state) => {
      followRecord(state, nobody);
      const { traveller } = state;
      traveller.id = undefined;
      // The next number would get the country of the last one.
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
