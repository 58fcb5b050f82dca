/** Only browsers show an address. */
export const AddressOfSearch = () => null;
