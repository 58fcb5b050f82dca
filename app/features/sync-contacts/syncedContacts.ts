import { type AddressBookEntry } from './addressBook.types';

/** Those who can be reached by phone, each number once. */
export const toSyncedContacts = (entries: AddressBookEntry[]) =>
  entries
    .map(({ id, givenName, emails, phones }) => ({
      id,
      name: givenName ?? undefined,
      emails,
      phoneNumbers: [...new Set(phones.map((phone) => phone.replace(/\s/g, '')))],
    }))
    .filter(({ phoneNumbers }) => phoneNumbers.length > 0);
