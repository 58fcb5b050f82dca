/*
 * Feeds actions straight to the login reducer, without a store, and compares the errors it leaves
 * in the state. The table runs one `verifyLoginData` over typed values. The last two tests
 * continue from a refused state, to see which later edits remove an error.
 */
import {
  loginReducer,
  type LoginState,
  updateCountryCode,
  updateFullName,
  updateMobileNumber,
  updateReferralCode,
  verifyLoginData,
} from './slice';

const phone = 'Enter a valid phone number';
const tenDigits = 'Enter a valid 10 digit phone number';
const fullName = 'Enter full name (e.g. Elio Marsk)';
const characters = 'Please enter valid characters in your name';

const india = { countryCode: '+91', mobileNumber: '9812345670' };
const abroad = { countryCode: '+1' };

/**
 * The unknown action type makes the reducer return its initial state, so a row without a country
 * is checked under +91. The typed values go in directly, without the reading that
 * `updateMobileNumber` does.
 */
const check = (typed: Partial<LoginState>) =>
  loginReducer({ ...loginReducer(undefined, { type: '' }), ...typed }, verifyLoginData());

test.each<[Partial<LoginState>, { mobileNumberError?: string; fullNameError?: string }]>([
  [india, {}],
  [{ mobileNumber: ' 9812345670 ' }, {}],
  [{ mobileNumber: '' }, { mobileNumberError: phone }],
  [{ mobileNumber: '981234567' }, { mobileNumberError: tenDigits }],
  [{ mobileNumber: '0812345670' }, { mobileNumberError: tenDigits }],
  [{ ...abroad, mobileNumber: '4155' }, {}],
  [{ ...abroad, mobileNumber: '415' }, { mobileNumberError: phone }],
  [{ ...abroad, mobileNumber: '41555501321234' }, { mobileNumberError: phone }],
  [
    { ...india, referralCode: 'ISHA12' },
    { fullNameError: 'Enter your full name (e.g. Arin Velto)' },
  ],
  [{ ...india, referralCode: 'ISHA12', fullName: 'Rohan Veldi' }, {}],
  [{ ...india, fullName: '  ' }, {}],
  [{ ...india, fullName: 'Rohan' }, { fullNameError: fullName }],
  [{ ...india, fullName: 'Rohan K. Veldi' }, { fullNameError: characters }],
])('%j', (typed, errors) => {
  const { error, isDataValid } = check(typed);
  // The empty texts come first, so a row names only the errors it expects, and an unexpected one
  // fails.
  expect(error).toMatchObject({ mobileNumberError: '', fullNameError: '', ...errors });
  expect(isDataValid).toBe(Object.keys(errors).length === 0);
});

test('a number may be typed before its country is chosen', () => {
  // Eight digits are too few for +91 but pass for +65, so choosing the country must check the
  // number again.
  const refused = check({ mobileNumber: '81234567' });
  expect(refused.error.mobileNumberError).toBe(tenDigits);
  const singapore = { code: 'SG', countryCode: '+65', country: 'Singapore' } as const;
  expect(loginReducer(refused, updateCountryCode(singapore)).error.mobileNumberError).toBe('');
});

test('an error disappears when the guest edits its field', () => {
  const refused = check({ mobileNumber: '98', referralCode: 'ISHA12' });
  const edited = [updateMobileNumber('981'), updateFullName('R')].reduce(loginReducer, refused);
  expect(edited.error).toEqual(loginReducer(undefined, { type: '' }).error);
  // The name was required only because of the referral code, so emptying the code removes the
  // name's error too.
  expect(loginReducer(refused, updateReferralCode('')).error.fullNameError).toBe('');
});
