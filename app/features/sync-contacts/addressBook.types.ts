/**
 * One contact as readAddressBook returns it; without emails or phones, the lists are empty.
 */
export interface AddressBookEntry {
  id: string;
  givenName?: string | null;
  emails: string[];
  phones: string[];
}
