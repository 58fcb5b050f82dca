import { Utils } from '#/core/constants';
import { type RootState } from '#/state/store/rootState';

/** What the guest is told instead of paying. Nothing, when all details are there and fine. */
export function findMissingDetails({ traveller, errors }: RootState['travellerDetailsReducer']) {
  const { firstName, lastName, mobile, email, haveGSTIN } = traveller;
  // Without its box, the part for companies is not on the page, and nobody could mend it.
  const { gstin, gstCompName, gstAdd, ...own } = errors;
  const notes = haveGSTIN ? Object.values(errors) : Object.values(own);
  const isMissing = [firstName, lastName, mobile, email].some(Utils.isEmpty);
  if (isMissing || notes.some(Boolean)) {
    return 'Enter the traveller details...';
  }
  const { gstin: number, gstCompName: company, gstAdd: address } = traveller;
  const isGstinMissing = haveGSTIN && [number, company, address].some(Utils.isEmpty);
  return isGstinMissing ? 'Enter the GSTIN details...' : '';
}
