import { type TextInputProps } from 'react-native';
import { TRAVELER_SCREEN } from '#/lib/texts/literals/travelerScreen';
import { extractFirstAndLastName } from '#/lib/utils/names';
import { checkPhoneNumber, readPhoneNumber } from '#/lib/utils/phone';
import { readGstin } from '#/lib/utils/validation';
import { type SheetType, ValidateForm } from './validation';

export interface FormField {
  placeHolder: string;
  value: string;
  errorMessage: string;
  /** The country code of a phone number, including the "+". */
  countryCodeValue?: string;
  isoCode?: string;
}

/** The fields of a form, in the order in which they are shown. */
export interface TravellerFormData {
  fullName: FormField;
  mobileNumber: FormField;
  email: FormField;
}

export interface GstinFormData {
  gstIn: FormField;
  companyName: FormField;
  companyAddress: FormField;
}

export type FormData = TravellerFormData | GstinFormData;

/** What a form passes on when the guest saves it. */
export interface SavedForm<Data extends FormData = FormData> {
  type: SheetType;
  data: Data;
}

type FieldName = keyof TravellerFormData | keyof GstinFormData;

/**
 * These functions clean up what the guest types. A field without a function here keeps its text
 * unchanged.
 */
export const readers: { [Name in FieldName]?: (field: FormField) => string } = {
  mobileNumber: ({ value, countryCodeValue }) => readPhoneNumber(countryCodeValue, value),
  email: ({ value }) => value.trim(),
  gstIn: ({ value }) => readGstin(value),
};

/** The keyboard of each field, and what autofill offers there. */
export const keyboards = {
  fullName: { autoCapitalize: 'words', autoComplete: 'name' },
  mobileNumber: { keyboardType: 'numeric', returnKeyType: 'done', autoComplete: 'tel-national' },
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' },
  gstIn: { autoCapitalize: 'characters' },
  companyName: {},
  companyAddress: {},
} as const satisfies Record<FieldName, TextInputProps>;

/** The check of each field. Returns an error message, or an empty text if the field is valid. */
export const checks: Record<FieldName, (field: FormField) => string> = {
  fullName: ({ value }) => ValidateForm.handleFullNameCheck(value),
  mobileNumber: ({ value, countryCodeValue }) => checkPhoneNumber(countryCodeValue, value),
  email: ({ value }) => ValidateForm.handleEmailCheck(value),
  gstIn: ({ value }) => ValidateForm.handleGstInCheck(value),
  companyName: ({ value }) => ValidateForm.handleGstCompanyNameCheck(value),
  companyAddress: ({ value }) => ValidateForm.handleGstCompanyAddressCheck(value),
};

const field = (placeHolder: string, value = ''): FormField => ({
  placeHolder,
  value,
  errorMessage: '',
});

interface TravellerValues {
  fullName?: string;
  mobile?: string;
  email?: string;
  countryCode?: string;
  isoCode?: string;
}

/** Returns the form of a traveller, which is empty for a new one. */
export function getTravellerForm({
  fullName,
  mobile,
  email,
  countryCode = '+91',
  isoCode = 'IN',
}: TravellerValues = {}): TravellerFormData {
  return {
    fullName: field(TRAVELER_SCREEN.FULL_NAME, fullName),
    mobileNumber: {
      ...field(TRAVELER_SCREEN.MOBILE_NUMBER, mobile),
      countryCodeValue: countryCode,
      isoCode,
    },
    email: field(TRAVELER_SCREEN.EMAIL, email),
  };
}

/** Returns the form of a GSTIN, which is empty for a new one. */
export function getGstinForm(gstin?: string, company?: string, address?: string): GstinFormData {
  return {
    gstIn: field('GSTIN', gstin),
    companyName: field('Company Name', company),
    companyAddress: field('Company Address', address),
  };
}

/**
 * Returns a traveller in the server's format: the country code without "+", and first and last name
 * separately.
 */
export function readTravellerForm({ fullName, mobileNumber, email }: TravellerFormData) {
  return {
    ...extractFirstAndLastName(fullName.value),
    email: email.value,
    mobile: mobileNumber.value,
    countryCode: mobileNumber.countryCodeValue?.replace('+', '') ?? '',
    isoCode: mobileNumber.isoCode,
  };
}

export const readGstinForm = ({ gstIn, companyName, companyAddress }: GstinFormData) => ({
  gstin: gstIn.value,
  companyName: companyName.value,
  address: companyAddress.value,
});
