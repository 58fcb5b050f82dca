import { type AddressBookEntry } from './addressBook.types';

export const hasAddressBook = false;

/** Browsers keep no address book that a page could read. */
export const readAddressBook = async (): Promise<AddressBookEntry[]> => [];
