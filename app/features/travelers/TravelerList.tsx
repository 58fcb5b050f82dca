/*
 * Connects the saved travellers in the store to `SavedListScreen`, which is given all that is
 * specific to travellers: texts, the content of a row, and the form with its reader. `valuesOf`
 * turns a saved record into form values. `picking` is passed through untouched, so the same list
 * serves for managing travellers and for choosing one.
 */
import {
  TravellersDetailsAddPressed,
  TravellersDetailsDeletePressed,
  TravellersDetailsEditPressed,
} from '#/core/analytics/profileEvents';
import { ImageConst, Strings, Utils } from '#/core/constants';
import { getTravellerForm, readTravellerForm } from '#/core/saved-details/formData';
import { type Picking, SavedListScreen } from '#/core/saved-details/SavedListScreen';
import { countries } from '#/core/sign-in/countries';
import { useAppSelector } from '#/state/store/hooks';
import { type SavedTraveller } from './api';
import { savedTravellers } from './savedTravellers';

const texts = Strings.TRAVELER_SCREEN;

/**
 * The keys are the values that `onSheet` passes as `type`, so a new kind of sheet needs an entry
 * here.
 */
const reports = {
  ADD: TravellersDetailsAddPressed,
  EDIT: TravellersDetailsEditPressed,
  DELETE: TravellersDetailsDeletePressed,
};

/**
 * `getForm` may be called without a traveller; then `undefined` goes on to `getTravellerForm`
 * instead of the values of a record.
 */
export default function TravelerList({ picking }: { picking?: Picking<SavedTraveller> }) {
  const state = useAppSelector(({ travelerReducer }) => travelerReducer);
  return (
    <SavedListScreen
      state={state}
      actions={savedTravellers.actions}
      picture={ImageConst.emptyTraveler()}
      texts={{
        loading: texts.LOADER_TITLE,
        empty: texts.EMPTY_TRAVELER,
        tip: texts.TRAVELER_TIP_TEXT,
        add: texts.ADD_TRAVELER_BUTTON_TEXT,
        addHeading: texts.ADD_TRAVELER_MODAL_HEADING,
        editHeading: texts.EDIT_TRAVELER_MODAL_HEADING,
      }}
      describe={(traveller) => ({
        title: nameOf(traveller),
        subTitle: traveller.email ?? '',
        text: traveller.mobile ?? '',
      })}
      getForm={(traveller) => getTravellerForm(traveller && valuesOf(traveller))}
      readForm={readTravellerForm}
      nameDeleted={nameOf}
      onSheet={(type) => reports[type]({ category: 'Traveler' })}
      picking={picking}
    />
  );
}

/**
 * Declared below the component, but set by the time it is first drawn, because the whole module
 * has run by then.
 */
const nameOf = ({ firstName, lastName }: SavedTraveller) => Utils.joinNames(firstName, lastName);

function valuesOf(traveller: SavedTraveller) {
  // Worked out first, because both the phone number and the country below depend on it. If the
  // record has no `isoCode` and no country matches, `isoCode` stays undefined.
  const countryCode = Utils.toDialCode(traveller.countryCode);
  return {
    fullName: nameOf(traveller),
    email: traveller.email,
    mobile: Utils.readPhoneNumber(countryCode, traveller.mobile ?? ''),
    countryCode,
    // Several countries have the same calling code, so the traveller's own country comes first.
    isoCode: traveller.isoCode || countries.find((row) => row.countryCode === countryCode)?.code,
  };
}
