import { EMAIL_REGEX, readCode, readOtp, validateName } from './validation';

const missing = 'Enter full name (e.g. Elio Marsk)';
const invalid = 'Please enter valid characters in your name';

test.each([
  ['', '', ''],
  ['Mira', '', missing],
  ['Mira', 'Rao', ''],
  ['Mira', 'Anne Rao', ''],
  ['Mira', 'Anne de Rao', invalid],
  ['Mira', ' Rao', invalid],
  ['Mira', "D'Souza", invalid],
  ['a'.repeat(50_000), '1', invalid],
])('the name %.9s %s', (firstName, lastName, error) => {
  expect(validateName(firstName, lastName)).toBe(error);
});

test('recognises e-mail addresses', () => {
  const addresses = ['Mira.Rao+trip@stay.co.in', 'kavya@studio.design'];
  const others = ['mira@stay', 'mira@stay.i', 'm r@stay.in'];
  const accepted = [...addresses, ...others].filter((text) => EMAIL_REGEX.test(text));
  expect(accepted).toEqual(addresses);
});

test('a pasted code loses its spaces, not its end', () => {
  expect(readCode(' ISHA 12\n', 6)).toBe('ISHA12');
  expect(readOtp('Your OTP is 467 291, good for 10 minutes')).toBe('467291');
  expect(readOtp('४६७२९१')).toBe('467291');
});
