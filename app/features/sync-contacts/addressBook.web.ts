import { type AddressBookEntry } from './addressBook.types';

/** Browsers keep no address book that a page could read. */
export const readAddressBook = async (): Promise<AddressBookEntry[]> => [];
