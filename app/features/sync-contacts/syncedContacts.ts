import { type AddressBookEntry } from './addressBook.types';

const hasDigit = (text: string) => /\d/.test(text);

/** The contacts that have a phone number, with each number once. */
export const toSyncedContacts = (entries: AddressBookEntry[]) =>
  entries
    .map(({ id, givenName, emails, phones }) => ({
      id,
      name: givenName ?? undefined,
      emails,
      phoneNumbers: [...new Set(phones.map((phone) => phone.replace(/\s/g, '')))].filter(hasDigit),
    }))
    .filter(({ phoneNumbers }) => phoneNumbers.length > 0);
