import { type RootState } from '#/state/store/rootState';

/** What the guest is told instead of paying. Nothing, when all details are there and fine. */
export function findMissingDetails({ traveller, errors }: RootState['travellerDetailsReducer']) {
  const { firstName, lastName, mobile, email, haveGSTIN } = traveller;
  // Without its box, the part for companies is not on the page, and nobody could mend it.
  const { gstin, gstCompName, gstAdd, ...own } = errors;
  const notes = haveGSTIN ? Object.values(errors) : Object.values(own);
  if (!firstName || !lastName || !mobile || !email || notes.some(Boolean)) {
    return 'Enter the traveller details...';
  }
  const { gstin: number, gstCompName: company, gstAdd: address } = traveller;
  return haveGSTIN && (!number || !company || !address) ? 'Enter the GSTIN details...' : '';
}
