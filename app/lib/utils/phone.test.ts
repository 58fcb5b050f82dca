import { checkPhoneNumber, readPhoneNumber } from './phone';

test.each([
  ['+91', '98123 45678', '9812345678'],
  ['+91', '919812345678', '9812345678'],
  ['91', '+91 98123-45678', '9812345678'],
  ['+91', '(+91) 098123 45678', '9812345678'],
  ['+91', '0091 9812345678', '9812345678'],
  ['+91', '09812345678', '9812345678'],
  ['+91', '9198123456', '9198123456'],
  ['+91', '98123456789', '98123456789'],
  ['+91', '+65 8123 4567', '+6581234567'],
  ['+65', '+6581234567', '81234567'],
  ['+65', '6581234567', '6581234567'],
  ['+44', '0044 7700 900123', '7700900123'],
  ['+1', '+1 (415) 555-0132', '4155550132'],
  [undefined, ' ', ''],
])('under %s, "%s" is the number %s', (countryCode, typed, expected) => {
  expect(readPhoneNumber(countryCode, typed)).toBe(expected);
});

const tenDigits = 'Enter a valid 10 digit phone number';
const anyNumber = 'Enter a valid phone number';

test.each([
  ['+91', ' 9812345678 ', ''],
  ['+91', '0', ''],
  ['+91', '0812345678', tenDigits],
  ['91', '981234567', tenDigits],
  ['+91', '+6581234567', tenDigits],
  ['+91', '', anyNumber],
  ['+44', '1234', ''],
  ['+44', '123', anyNumber],
  ['+44', '0812345670', anyNumber],
  ['+44', '12345678901234', anyNumber],
])('the number %s %s', (countryCode, phone, error) => {
  expect(checkPhoneNumber(countryCode, phone)).toBe(error);
});
