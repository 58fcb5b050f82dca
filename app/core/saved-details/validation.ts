import { GST_SCREEN } from '#/lib/texts/literals/gstScreen';
import { TRAVELER_SCREEN } from '#/lib/texts/literals/travelerScreen';
import { EMAIL_REGEX, phoneNumberIndia, phoneNumberOther } from '#/lib/utils/validation';

/** What a sheet for a traveller or a GSTIN is open for. */
export enum SheetType {
  ADD = 'ADD',
  EDIT = 'EDIT',
  DELETE = 'DELETE',
}

const gstin = /^\d{2}[A-Z]{5}\d{4}[A-Z][1-9A-Z]Z[0-9A-Z]$/;

/** Whether the text, without a digit, has a first word that ends in a letter, and a last one too. */
function isFullName(name: string) {
  return !/\d/.test(name) && /\w\s+\S/.test(name) && /\w$/.test(name);
}

function check(isFine: (text: string) => boolean, message: string) {
  return (text?: string) => {
    const trimmed = text?.trim();
    return trimmed && isFine(trimmed) ? '' : message;
  };
}

/** Each rule takes a field's text and gives what stands under the field: nothing when it is fine. */
export const ValidateForm = {
  /** The code comes with its plus sign. */
  handlePhoneNumberCheck(countryCode?: string, phone?: string) {
    if (!countryCode || !phone?.trim()) return TRAVELER_SCREEN.MOBILE_NUMBER_ERROR_MESSAGE;
    return countryCode === '+91' ? phoneNumberIndia(phone) : phoneNumberOther(phone);
  },
  handleEmailCheck: check((text) => EMAIL_REGEX.test(text), TRAVELER_SCREEN.EMAIL_ERROR_MESSAGE),
  handleFullNameCheck: check(isFullName, TRAVELER_SCREEN.TRAVELER_ERROR_MESSAGE),
  handleGstInCheck: check((text) => gstin.test(text), GST_SCREEN.GST_NUMBER_ERROR_MESSAGE),
  handleGstCompanyNameCheck: check(() => true, GST_SCREEN.GST_COMPANY_NAME_ERROR_MESSAGE),
  handleGstCompanyAddressCheck: check(() => true, GST_SCREEN.GST_COMPANY_ADDRESS_ERROR_MESSAGE),
};
