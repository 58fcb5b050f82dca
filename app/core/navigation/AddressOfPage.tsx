/** Needed in browsers only: phones show no URL. */
export const AddressOfPage = () => null;
