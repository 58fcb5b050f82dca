import { GST_SCREEN } from '#/lib/texts/literals/gstScreen';
import { TRAVELER_SCREEN } from '#/lib/texts/literals/travelerScreen';
import { EMAIL_REGEX } from '#/lib/utils/validation';

/** What the guest does in the sheet of a traveller or a GSTIN. */
export enum SheetType {
  ADD = 'ADD',
  EDIT = 'EDIT',
  DELETE = 'DELETE',
}

const gstin = /^\d{2}[A-Z]{5}\d{4}[A-Z][1-9A-Z]Z[0-9A-Z]$/;

/**
 * True for at least two words with letters of any alphabet. Dots, hyphens and the like are allowed,
 * digits are not.
 */
function isFullName(name: string) {
  return (
    !/\p{Nd}/u.test(name) && name.split(/\s+/).filter((word) => /\p{L}/u.test(word)).length > 1
  );
}

function check(isFine: (text: string) => boolean, message: string) {
  return (text?: string) => {
    const trimmed = text?.trim();
    return trimmed && isFine(trimmed) ? '' : message;
  };
}

/**
 * Each check takes the text of a field and returns an error message, or an empty text if it is
 * valid.
 */
export const ValidateForm = {
  handleEmailCheck: check((text) => EMAIL_REGEX.test(text), TRAVELER_SCREEN.EMAIL_ERROR_MESSAGE),
  handleFullNameCheck: check(isFullName, TRAVELER_SCREEN.TRAVELER_ERROR_MESSAGE),
  handleGstInCheck: check((text) => gstin.test(text), GST_SCREEN.GST_NUMBER_ERROR_MESSAGE),
  handleGstCompanyNameCheck: check(() => true, GST_SCREEN.GST_COMPANY_NAME_ERROR_MESSAGE),
  handleGstCompanyAddressCheck: check(() => true, GST_SCREEN.GST_COMPANY_ADDRESS_ERROR_MESSAGE),
};
