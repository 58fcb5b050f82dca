import { ValidateForm } from './validation';

const {
  handleEmailCheck,
  handleFullNameCheck,
  handleGstCompanyNameCheck,
  handleGstInCheck,
  handlePhoneNumberCheck,
} = ValidateForm;

const badNumber = 'Enter a valid phone number';
const badIndianNumber = 'Enter a valid 10 digit phone number';

test.each([
  ['+91', '9812345670', ''],
  ['+91', ' 9812345670 ', ''],
  ['+91', '0', ''],
  ['+91', '0812345670', badIndianNumber],
  ['+44', '0812345670', badNumber],
  ['91', '981234567', ''],
  ['+91', '', badNumber],
  ['', '9812345670', badNumber],
])('%s %s', (code, phone, expected) => expect(handlePhoneNumberCheck(code, phone)).toBe(expected));

test.each<[string, (text?: string) => string, string[], (string | undefined)[]]>([
  [
    'a mail address',
    handleEmailCheck,
    ['mira@example.in', ' mira@example..travel '],
    ['mira@example', ' ', undefined],
  ],
  [
    'a full name',
    handleFullNameCheck,
    ['Mira Veldi', 'Anne-Marie O’Neil', 'Mira - Veldi', ' Mira  Veldi '],
    ['Mira', 'Mira V2', 'José Veldi', 'Mr. Veldi', 'Mira Veldi.', ''],
  ],
  [
    'a GSTIN',
    handleGstInCheck,
    ['27AAPFU0939F1ZV', ' 27AAPFU0939F1ZV '],
    ['27aapfu0939f1zv', 'x27AAPFU0939F1ZV', '27AAPFU0939F1ZVX', '27AAPFU0939F0ZV'],
  ],
  ['a company', handleGstCompanyNameCheck, ['V'], [' ', undefined]],
])('%s', (_, check, good, bad) => {
  expect(good.map(check)).toEqual(good.map(() => ''));
  expect(bad.map((text) => check(text) !== '')).toEqual(bad.map(() => true));
});
