import { Contact, ContactField } from 'expo-contacts';
import { type AddressBookEntry } from './addressBook.types';

export const hasAddressBook = true;

const fields = [ContactField.GIVEN_NAME, ContactField.EMAILS, ContactField.PHONES] as const;

/** Returns all contacts of the phone. Call this only after the guest has agreed. */
export async function readAddressBook(): Promise<AddressBookEntry[]> {
  const contacts = await Contact.getAllDetails(fields);
  return contacts.map(({ id, givenName, emails, phones }) => ({
    id,
    givenName,
    emails: emails.flatMap(({ address }) => address ?? []),
    phones: phones.flatMap(({ number }) => number ?? []),
  }));
}
