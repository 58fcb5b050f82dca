import { type Action, createAction } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { call, fork, put, type SagaGenerator, select } from 'typed-redux-saga';
import { ERROR_CONSTANTS } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import { firstUntil } from '#/core/sagas';
import {
  type GstinFormData,
  readGstinForm,
  readTravellerForm,
  type SavedForm,
  type TravellerFormData,
} from '#/core/saved-details/formData';
import {
  forgetAddition,
  noteAddition,
  pickGstin,
  pickTraveller,
  type Traveller,
} from '#/state/traveller/slice';
import { GstInAPI } from '../../gst-in';
import { TravelerAPI } from '../../travelers';
import { selectTraveller } from '../payment/selectors';

export const createAndAddTraveller = createAction<SavedForm<TravellerFormData>>(
  'travellerDetails/createAndAddTraveller',
);
export const createAndAddGst = createAction<SavedForm<GstinFormData>>(
  'travellerDetails/createAndAddGst',
);

/** Saves a new traveller or GSTIN in the guest's account, and uses it for this booking. */
export function* travellerDetailsWatcher() {
  yield* fork(firstUntil, createAndAddTraveller, forgetAddition, addTraveller);
  yield* fork(firstUntil, createAndAddGst, forgetAddition, addGstin);
}

function* addTraveller({ payload }: ReturnType<typeof createAndAddTraveller>) {
  yield* add(['firstName', 'lastName', 'countryCode', 'mobile', 'email'], function* () {
    const draft = readTravellerForm(payload.data);
    const { data = draft, message } = yield* call(TravelerAPI.createTraveler, draft);
    return [pickTraveller(data), message || ERROR_CONSTANTS.TRAVELER_CREATED_SUCCESSFULLY];
  });
}

function* addGstin({ payload }: ReturnType<typeof createAndAddGst>) {
  yield* add(['gstin', 'gstCompName', 'gstAdd'], function* () {
    const draft = readGstinForm(payload.data);
    const { data = draft, message } = yield* call(GstInAPI.createGstIn, draft);
    return [pickGstin(data), message || 'Gst created successfully'];
  });
}

/**
 * Saves a new entry and fills it into the booking. If saving fails, the form remains open with its
 * content.
 */
function* add(
  fields: (keyof Traveller)[],
  save: () => SagaGenerator<[fillIn: Action, message: string]>,
) {
  const before = yield* select(selectTraveller);
  yield* put(noteAddition('under way'));
  try {
    const [fillIn, message] = yield* save();
    const now = yield* select(selectTraveller);
    // The guest may have closed the sheet and typed another traveller meanwhile. Then keep the
    // typed text.
    if (fields.every((field) => now[field] === before[field])) yield* put(fillIn);
    Toast.show(message);
    yield* put(noteAddition('saved'));
  } catch (error) {
    yield* put(noteAddition());
    tellFailure(error, 'Something went wrong');
  }
}
