import { type AddressBookEntry } from './addressBook.types';

export const hasAddressBook = false;

/** Browsers have no address book that a page can read. */
export const readAddressBook = async (): Promise<AddressBookEntry[]> => [];
