/*
 * Checks how the traveller form combines what the guest types with data from a record, a chosen
 * traveller or a saved GSTIN. Each test passes a series of actions through the reducer and looks
 * at the resulting form. The form remembers the record that filled it, and a part that differs
 * from this record counts as typed, so the order of the actions decides what a later update may
 * replace.
 */
import { handleUnauthorizedAccess } from '../app/slice';
import {
  followTraveller,
  pickGstin,
  pickTraveller,
  travellerDetailsReducer as reduce,
  updateCountryCode,
  updateGst,
  updateMobileNumber,
  updateTravellerEmail,
  updateTravellerName,
  updateTravellersError,
} from './slice';

const start = reduce(undefined, { type: 'start' });
const mira = {
  firstName: 'Mira',
  lastName: 'Veldi',
  countryCode: '+44',
  mobile: '7700900123',
  email: 'mira@example.in',
};
/**
 * Has an `id` and a country code without "+", unlike `mira`, who stands for the guest's own
 * record.
 */
const rohan = { ...mira, id: 7, firstName: 'Rohan', countryCode: '91', mobile: '9812345678' };

test('fills empty fields from the account, and keeps typed ones', () => {
  const typed = [
    updateTravellerName({ firstName: 'Asha', lastName: 'Rao' }),
    // A country code without a number does not count as typed.
    updateCountryCode('+65'),
    updateTravellersError({ email: 'Enter a valid email address' }),
  ].reduce(reduce, start);
  // Neither the form nor `mira` has an id, so the update applies. The email comes from the record,
  // which also clears the error below it.
  const { traveller, errors } = reduce(typed, followTraveller(mira));
  expect(traveller).toMatchObject({ ...mira, firstName: 'Asha', lastName: 'Rao' });
  expect(errors.email).toBe('');
});

test('if the record changes, the fields that the guest has not typed in change too', () => {
  const email = 'new@example.in';
  // Only the phone number now differs from the record, so the next update may change the email but
  // not the number.
  const own = reduce(reduce(start, followTraveller(mira)), updateMobileNumber('7700900999'));
  const later = reduce(own, followTraveller({ ...mira, mobile: '7700900456', email }));
  expect(later.traveller).toMatchObject({ ...mira, mobile: '7700900999', email });

  const picked = reduce(own, pickTraveller(rohan));
  // The form now has id 7 and this record has none, so the update is ignored.
  expect(reduce(picked, followTraveller({ ...mira, email })).traveller).toMatchObject(rohan);
  expect(reduce(picked, followTraveller({ ...rohan, email })).traveller.email).toBe(email);
});

test('when the session ends, only what the guest has typed is kept', () => {
  const typed = updateTravellerEmail('asha@example.in');
  // The email is typed after the record has filled the form, so it differs from the record and
  // survives the end of the session. The name and phone still match the record and are removed,
  // and the company goes because it has a `gstId`.
  const actions = [followTraveller(mira), typed, pickGstin({ id: 3, gstin: '27AAPFU0939F1ZV' })];
  const ended = [...actions, handleUnauthorizedAccess()].reduce(reduce, start);
  const phone = { countryCode: '+91', mobile: '' };
  const left = { ...phone, firstName: '', lastName: '', email: 'asha@example.in' };
  expect(ended.traveller).toMatchObject({ ...left, gstin: undefined, gstId: undefined });

  const picked = [pickTraveller(rohan), handleUnauthorizedAccess()].reduce(reduce, start);
  // This works only because the end of the session has cleared id 7. Otherwise the record without
  // an id would not match the form.
  expect(reduce(picked, followTraveller(mira)).traveller).toMatchObject(mira);
});

// A missing country code becomes "+91", a number becomes text, and a country code at the start of
// the phone number is removed.
test.each([
  [{ countryCode: null, lastName: null, mobile: 9812345678 }, '+91', '9812345678'],
  [{ countryCode: 44, lastName: '', mobile: '+44 7700 900123' }, '44', '7700900123'],
])('fields that a chosen traveller lacks are empty: %j', (odd, countryCode, mobile) => {
  // Picks `mira` first, so that a value left over from her, such as her last name, would show up
  // in the result.
  const picked = reduce(reduce(start, pickTraveller(mira)), pickTraveller({ ...rohan, ...odd }));
  expect(picked.traveller).toMatchObject({ ...rohan, lastName: '', countryCode, mobile });
});

test('choosing a traveller does not change the company, and the other way round', () => {
  const wrong = { email: 'Wrong', gstin: 'Wrong' };
  // Both halves of the form start with a value and an error, so each choice below can show that it
  // resets its own half only.
  const before = [
    updateTravellerEmail('x'),
    updateGst(' 27aapfu'),
    updateTravellersError(wrong),
  ].reduce(reduce, start);
  expect(before.traveller.gstin).toBe('27AAPFU');

  const person = reduce(before, pickTraveller(mira));
  expect(person.traveller.gstin).toBe('27AAPFU');
  expect(person.errors).toMatchObject({ email: '', gstin: 'Wrong' });

  const company = reduce(before, pickGstin({ id: 3, gstin: '27AAPFU0939F1ZV' }));
  expect(company.traveller).toMatchObject({ email: 'x', gstId: 3 });
  expect(company.errors).toMatchObject({ email: 'Wrong', gstin: '' });
  // An edited GSTIN is no longer the saved one, so it loses id 3.
  expect(reduce(company, updateGst('08')).traveller.gstId).toBeUndefined();
});
