import { Utils } from '#/core/constants';
import { ValidateForm } from '#/core/saved-details/validation';
import { type Traveller, type TravellerErrors } from '#/state/traveller/slice';

interface Field {
  value?: string;
  /** Returns the error that is shown below the field, or "" if the text is valid. */
  rule: (text?: string) => string;
}

/** Returns the fields of the form. Each key is the name of the field's error in the store. */
export const readFields = (traveller: Traveller): Record<keyof TravellerErrors, Field> => ({
  mobileNumberError: {
    value: traveller.mobile,
    rule: (text) => Utils.checkPhoneNumber(traveller.countryCode, text),
  },
  travellerName: {
    value: Utils.joinNames(traveller.firstName, traveller.lastName),
    rule: ValidateForm.handleFullNameCheck,
  },
  email: { value: traveller.email, rule: ValidateForm.handleEmailCheck },
  gstin: { value: traveller.gstin, rule: ValidateForm.handleGstInCheck },
  gstCompName: { value: traveller.gstCompName, rule: ValidateForm.handleGstCompanyNameCheck },
  gstAdd: { value: traveller.gstAdd, rule: ValidateForm.handleGstCompanyAddressCheck },
});
