/** Only browsers show an address. */
export const AddressOfPage = () => null;
