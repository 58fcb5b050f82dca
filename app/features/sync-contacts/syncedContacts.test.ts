/*
 * Checks that spaces are removed before duplicates are dropped, so '98 123' and '98123' become one
 * number, and that an entry without any digit in its phones is left out.
 */
import { toSyncedContacts } from './syncedContacts';

test('only contacts with a phone number are sent, with each number once', () => {
  const mira = { id: '1', givenName: 'Mira', emails: [], phones: ['98 123', '98123', ' ', '12'] };
  const mailOnly = { id: '2', givenName: 'Rohan', emails: ['rohan@example.in'], phones: [] };
  const noNumber = { id: '3', givenName: 'Tara', emails: [], phones: ['', '-'] };
  expect(toSyncedContacts([mira, mailOnly, noNumber])).toEqual([
    { id: '1', name: 'Mira', emails: [], phoneNumbers: ['98123', '12'] },
  ]);
});
