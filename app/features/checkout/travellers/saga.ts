import { createAction } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { call, fork, put, type SagaGenerator } from 'typed-redux-saga';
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
import { forgetAddition, initTravellerDetails, noteAddition } from '#/state/traveller/slice';
import { GstInAPI, type SavedGstin } from '../../gst-in';
import { TravelerAPI } from '../../travelers';

export const createAndAddTraveller = createAction<SavedForm<TravellerFormData>>(
  'travellerDetails/createAndAddTraveller',
);
export const createAndAddGst = createAction<SavedForm<GstinFormData>>(
  'travellerDetails/createAndAddGst',
);

/** Keeps what was added while booking in the guest's account, and books with it. */
export function* travellerDetailsWatcher() {
  yield* fork(firstUntil, createAndAddTraveller, forgetAddition, addTraveller);
  yield* fork(firstUntil, createAndAddGst, forgetAddition, addGstin);
}

function* addTraveller({ payload }: ReturnType<typeof createAndAddTraveller>) {
  yield* add(function* () {
    const draft = readTravellerForm(payload.data);
    const { data, message } = yield* call(TravelerAPI.createTraveler, draft);
    yield* put(initTravellerDetails(data));
    return message || ERROR_CONSTANTS.TRAVELER_CREATED_SUCCESSFULLY;
  });
}

function* addGstin({ payload }: ReturnType<typeof createAndAddGst>) {
  yield* add(function* () {
    const { data, message } = yield* call(GstInAPI.createGstIn, readGstinForm(payload.data));
    yield* put(initTravellerDetails(toTravellerGstin(data)));
    return message || 'Gst created successfully';
  });
}

/** After a failure the form stays open with what was typed. */
function* add(save: () => SagaGenerator<string>) {
  yield* put(noteAddition('under way'));
  try {
    Toast.show(yield* save());
    yield* put(noteAddition('saved'));
  } catch (error) {
    yield* put(noteAddition());
    tellFailure(error, 'Something went wrong');
  }
}

export const toTravellerGstin = ({ id, gstin, companyName, address }: SavedGstin) => ({
  gstin,
  gstCompName: companyName,
  gstAdd: address,
  gstId: id,
});
