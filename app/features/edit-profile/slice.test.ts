import { editProfile, editProfileSlice, getCompleteness, initialize, updateUser } from './slice';

const { reducer } = editProfileSlice;
const mira = {
  firstName: 'Mira',
  lastName: 'Veldi',
  email: 'mira@example.in',
  nativeCity: 'Kesarpur',
  enableRelationshipMode: true,
};
const open = (changes = {}) => reducer(undefined, initialize({ ...mira, ...changes }));
const check = (changes: Parameters<typeof updateUser>[0]) =>
  reducer(reducer(open(), updateUser(changes)), editProfile());

test.each([
  [{ fullName: '' }, 'Enter your full name (e.g. Arin Velto)', ''],
  [{ fullName: '  ' }, 'Enter your full name (e.g. Arin Velto)', ''],
  [{ fullName: 'Mira' }, 'Enter full name (e.g. Elio Marsk)', ''],
  [{ fullName: 'Mira V3ldi' }, 'Please enter valid characters in your name', ''],
  [{ email: '' }, '', 'Enter a valid email address'],
  [{ email: 'mira@example' }, '', 'Please enter valid email'],
  [{ email: ' mira@example.in ' }, '', ''],
  [{ fullName: ' Mira   Anne Veldi' }, '', ''],
])('%j', (changes, fullNameError, emailError) => {
  expect(check(changes).error).toEqual({ fullNameError, emailError });
});

test('a saved name that breaks newer rules does not prevent saving other fields', () => {
  const jose = open({ firstName: 'José', lastName: 'García' });
  expect(reducer(jose, editProfile()).isSaving).toBe(true);
  const corrected = reducer(jose, updateUser({ fullName: 'José Garcia' }));
  expect(reducer(corrected, editProfile()).error.fullNameError).not.toBe('');
});

test('a newer record updates only fields that the guest has not changed', () => {
  const typing = reducer(open(), updateUser({ residenceCity: 'Suryanagar' }));
  const fresh = { ...mira, email: 'new@example.in', residenceCity: 'Nilambari' };
  expect(reducer(typing, initialize(fresh)).user).toMatchObject({
    email: 'new@example.in',
    residenceCity: 'Suryanagar',
  });
});

test('an error about a missing value disappears when the record brings the value', () => {
  const refused = reducer(open({ email: '' }), editProfile());
  expect(reducer(refused, initialize({ ...mira, email: '' })).error.emailError).not.toBe('');
  expect(reducer(refused, initialize(mira)).error.emailError).toBe('');
});

test('if relationship mode is off, the cities on the ID cards are cleared', () => {
  expect(check({}).user.nativeCity).toBe('Kesarpur');
  expect(check({ enableRelationshipMode: false }).user).toMatchObject({
    nativeCity: '',
    partnerCity: '',
  });
});

test('fields that are missing in the profile are not sent', () => {
  expect(Object.keys(JSON.parse(JSON.stringify(open().user)))).not.toContain('gender');
  expect(JSON.parse(JSON.stringify(open({ birthDate: null }).user)).birthDate).toBeNull();
});

test('the profile is complete when seven fields are filled in', () => {
  const { user } = open();
  expect(getCompleteness(user)).toBeCloseTo(28.8);
  const rest = { birthDate: 'x', gender: 'x', residenceCity: 'x', preferredCity: 'x' };
  expect(getCompleteness({ ...user, ...rest, travelType: 'x' })).toBeCloseTo(100.8);
});
