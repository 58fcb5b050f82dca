import { createAction } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { call, put, takeLatest } from 'typed-redux-saga';
import { ERROR_CONSTANTS } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import {
  type GstinFormData,
  readGstinForm,
  readTravellerForm,
  type SavedForm,
  type TravellerFormData,
} from '#/core/saved-details/formData';
import { initTravellerDetails, type Traveller } from '#/state/traveller/slice';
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
  yield* takeLatest(createAndAddTraveller, addTraveller);
  yield* takeLatest(createAndAddGst, addGstin);
}

function* addTraveller({ payload }: ReturnType<typeof createAndAddTraveller>) {
  try {
    const draft = readTravellerForm(payload.data);
    const { data, message } = yield* call(TravelerAPI.createTraveler, draft);
    yield* book(data, message || ERROR_CONSTANTS.TRAVELER_CREATED_SUCCESSFULLY);
  } catch (error) {
    tellFailure(error, 'Something went wrong');
  }
}

function* addGstin({ payload }: ReturnType<typeof createAndAddGst>) {
  try {
    const { data, message } = yield* call(GstInAPI.createGstIn, readGstinForm(payload.data));
    yield* book(toTravellerGstin(data), message || 'Gst created successfully');
  } catch (error) {
    tellFailure(error, 'Something went wrong');
  }
}

function* book(details: Partial<Traveller>, message: string) {
  yield* put(initTravellerDetails(details));
  Toast.show(message);
}

export const toTravellerGstin = ({ id, gstin, companyName, address }: SavedGstin) => ({
  gstin,
  gstCompName: companyName,
  gstAdd: address,
  gstId: id,
});
