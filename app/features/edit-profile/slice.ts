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

/**
 * The fields that the form sends to the server. A field that is missing in the profile is not sent.
 */
export type EditedUser = Pick<UserData, (typeof edited)[number]> & { fullName: string };

export interface EditProfileState {
  user: EditedUser;
  /** The fields that the guest has changed. A newer record replaces only the other fields. */
  typed: Partial<EditedUser>;
  /** The name in the guest's profile. The form accepts this name even if newer rules forbid it. */
  savedName: string;
  error: { fullNameError: string; emailError: string };
  /** How often the guest has tried to save the form while it had errors. */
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

/** The state of the form. Each open form has its own store. */
export const editProfileSlice = createSlice({
  name: 'editProfile',
  initialState,
  reducers: {
    /**
     * Fills in the guest's profile. Also dispatched when a newer record has loaded, because it may
     * contain fields that were missing.
     */
    initialize(state, { payload }: PayloadAction<UserData>) {
      const { fullName, email } = state.user;
      const known = Object.fromEntries(edited.map((field) => [field, payload[field]]));
      state.savedName = Utils.joinNames(payload.firstName, payload.lastName);
      state.user = { fullName: state.savedName, ...known, ...state.typed };
      if (state.user.fullName !== fullName) state.error.fullNameError = '';
      if (state.user.email !== email) state.error.emailError = '';
    },
    /** Also clears the errors of the changed fields. */
    updateUser({ user, typed, error }, { payload }: PayloadAction<Partial<EditedUser>>) {
      Object.assign(user, payload);
      Object.assign(typed, payload);
      if ('fullName' in payload) error.fullNameError = '';
      if ('email' in payload) error.emailError = '';
    },
    /** Checks the form. If there are no errors, the saga saves the form. */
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

/**
 * The percentage that each field adds. It is rounded up, so that seven fields fill the whole bar.
 */
const SHARE = 14.4;

/** How much of the profile is filled in, in per cent. */
export const getCompleteness = (user: EditedUser) =>
  counted.filter((field) => user[field]).length * SHARE;
