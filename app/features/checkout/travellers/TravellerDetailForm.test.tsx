import { act, fireEvent, screen } from '@testing-library/react-native';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { initTravellerDetails, travellerDetailsReducer } from '#/state/traveller/slice';
import { openStore } from '#test/store';
import { findMissingDetails } from '../payment/missingDetails';
import TravellerDetailForm from './TravellerDetailForm';

function open() {
  const { store, draw } = openStore({ pdpReducer, profileReducer, travellerDetailsReducer });
  draw(<TravellerDetailForm />);
  return { store, getDetails: () => store.getState().travellerDetailsReducer };
}

test.each([
  ['Mobile number', '98123', 'Enter a valid 10 digit phone number'],
  ['Mobile number', ' ', ''],
  ["Traveller's Full Name", 'Mira', 'Enter traveller’s full name (e.g. Arin Velto)'],
  ["Traveller's Full Name", 'Mira Veldi', ''],
  ['Email', 'mira@example', 'Enter a valid email address'],
])('%s "%s" shows the error: %s', (field, text, expected) => {
  open();
  fireEvent.changeText(screen.getByLabelText(field), text);
  fireEvent(screen.getByLabelText(field), 'blur');
  if (expected) screen.getByText(expected);
  else expect(screen.queryByText(/^Enter/)).toBeNull();
});

test('a space at the end stays in the field until the next word begins', () => {
  const { getDetails } = open();
  const type = (text: string) =>
    fireEvent.changeText(screen.getByLabelText("Traveller's Full Name"), text);
  type('Mira');
  type('Mira ');
  expect(screen.getByLabelText("Traveller's Full Name").props.value).toBe('Mira ');
  type('Mira Anne Veldi');
  expect(getDetails().traveller).toMatchObject({ firstName: 'Mira', lastName: 'Anne Veldi' });
});

test('nobody can pay with wrong details, even if their fields have had no blur', () => {
  const { getDetails } = open();
  const type = (field: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(field), text);
  type('Mobile number', '9812345677');
  type("Traveller's Full Name", 'Mira Veldi');
  type('Email', 'mira@');
  expect(findMissingDetails(getDetails())).toMatch(/^Enter/);
  type('Email', 'mira@example.in');
  expect(findMissingDetails(getDetails())).toBe('');

  fireEvent.press(screen.getByLabelText('I have a GST number (optional)'));
  type('Company name', 'Veldi Textiles');
  type('Company address', 'Suryanagar');
  type('GSTIN', '27AAPF');
  expect(findMissingDetails(getDetails())).toMatch(/^Enter/);
  type('GSTIN', '27AAPFU0939F1ZV');
  expect(findMissingDetails(getDetails())).toBe('');
});

test('only signed-in guests can use and save what is in their account', () => {
  const { store } = open();
  fireEvent.press(screen.getByLabelText('I have a GST number (optional)'));
  screen.getByLabelText('Company name');
  const offers = ['Pick Primary Traveller', 'Pick GSTIN', 'Save this GSTIN to your profile'];
  const count = () => offers.filter((text) => screen.queryByText(text)).length;
  expect(count()).toBe(0);
  act(() => void store.dispatch(toggleLoggedIn(true)));
  expect(count()).toBe(3);
});

test('a picked traveller replaces the details and their errors', () => {
  const { store, getDetails } = open();
  fireEvent.changeText(screen.getByLabelText('Email'), 'x');
  fireEvent(screen.getByLabelText('Email'), 'blur');
  const rohan = {
    id: 7,
    firstName: 'Rohan',
    lastName: 'Veldi',
    countryCode: '44',
    mobile: '712345',
  };
  act(() => void store.dispatch(initTravellerDetails({ ...rohan, email: 'rohan@example.in' })));
  expect(getDetails().errors.email).toBe('');
  screen.getByLabelText('Country code +44');
});
