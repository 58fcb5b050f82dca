import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Strings, Utils } from '#/core/constants';
import { type UserData } from '#/state/profile/types';

const edited = [
  'firstName',
  'lastName',
  'email',
  'birthDate',
  'gender',
  'anniversaryDate',
  'relationshipType',
  'nativeCity',
  'partnerCity',
  'enableRelationshipMode',
  'residenceCity',
  'preferredCity',
  'travelType',
] as const satisfies (keyof UserData)[];

/** What the server is told. A field that the profile never had stays out. */
export type EditedUser = Pick<UserData, (typeof edited)[number]> & { fullName: string };

export interface EditProfileState {
  user: EditedUser;
  /** What the guest has entered. Whatever else the record holds may still change. */
  typed: Partial<EditedUser>;
  /** The name as it was saved before, which may follow other rules than a new one. */
  savedName: string;
  error: { fullNameError: string; emailError: string };
  /** How often the form was not fit to be saved. */
  refusals: number;
  isSaving: boolean;
}

const initialState: EditProfileState = {
  user: { fullName: '' },
  typed: {},
  savedName: '',
  error: { fullNameError: '', emailError: '' },
  refusals: 0,
  isSaving: false,
};

/** The state of one open form. */
export const editProfileSlice = createSlice({
  name: 'editProfile',
  initialState,
  reducers: {
    /** Also sent when the record comes anew, which may fill in what was missing. */
    initialize(state, { payload }: PayloadAction<UserData>) {
      const { fullName, email } = state.user;
      const known = Object.fromEntries(edited.map((field) => [field, payload[field]]));
      state.savedName = Utils.joinNames(payload.firstName, payload.lastName);
      state.user = { fullName: state.savedName, ...known, ...state.typed };
      if (state.user.fullName !== fullName) state.error.fullNameError = '';
      if (state.user.email !== email) state.error.emailError = '';
    },
    /** Also takes away what was wrong with the field. */
    updateUser({ user, typed, error }, { payload }: PayloadAction<Partial<EditedUser>>) {
      Object.assign(user, payload);
      Object.assign(typed, payload);
      if ('fullName' in payload) error.fullNameError = '';
      if ('email' in payload) error.emailError = '';
    },
    /** Saves the form, if it is valid. */
    editProfile(state) {
      const { user, error, savedName } = state;
      const isNew = !savedName || user.fullName !== savedName;
      error.fullNameError = isNew ? Utils.validateFullName(user.fullName) : '';
      if (!error.fullNameError) Object.assign(user, Utils.splitFullName(user.fullName));

      user.email = user.email?.trim();
      if (!user.email) error.emailError = Strings.ERROR.EMPTY_EMAIL_ERROR;
      else {
        const isFine = Utils.EMAIL_REGEX.test(user.email);
        error.emailError = isFine ? '' : Strings.ERROR.INVALID_EMAIL_ERROR;
      }
      if (!isValid(state)) {
        state.refusals += 1;
        return;
      }
      state.isSaving = true;
      if (!user.enableRelationshipMode) Object.assign(user, { nativeCity: '', partnerCity: '' });
    },
    editProfileFailed(state) {
      state.isSaving = false;
    },
  },
});

export const { editProfile, editProfileFailed, initialize, updateUser } = editProfileSlice.actions;

export const isValid = ({ error }: EditProfileState) => !error.fullNameError && !error.emailError;

const counted = [
  'fullName',
  'email',
  'birthDate',
  'gender',
  'residenceCity',
  'preferredCity',
  'travelType',
] as const;

/** In per cent, for each field. Seven of them fill the bar to its very end. */
const SHARE = 14.4;

/** How much of the profile is filled in, in per cent. */
export const getCompleteness = (user: EditedUser) =>
  counted.filter((field) => user[field]).length * SHARE;
