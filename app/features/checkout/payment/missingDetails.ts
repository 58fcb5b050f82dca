import { Utils } from '#/core/constants';
import { type RootState } from '#/state/store/rootState';
import { getTypedParts } from '#/state/traveller/slice';
import { readFields } from '../travellers/readFields';

/** What the guest is told instead of paying. Nothing, when all details are there and fine. */
export function findMissingDetails(details: RootState['travellerDetailsReducer']) {
  const { traveller, errors } = details;
  const { firstName, lastName, mobile, email, haveGSTIN } = traveller;
  // Without its box, the part for companies is not on the page, and nobody could mend it.
  const { gstin, gstCompName, gstAdd, ...own } = errors;
  const notes = haveGSTIN ? Object.values(errors) : Object.values(own);
  const isMissing = [firstName, lastName, mobile, email].some(Utils.isEmpty);
  // A field says what is wrong once it is left, which none hears that a browser fills in, or that has
  // the focus while its page closes.
  const fields = readFields(traveller);
  const isWrong = getTypedParts(details).some((part) => fields[part].rule(fields[part].value));
  if (isMissing || isWrong || notes.some(Boolean)) {
    return 'Enter the traveller details...';
  }
  if (!haveGSTIN) return '';
  const { gstin: number, gstCompName: company, gstAdd: address, gstId } = traveller;
  const isGstinMissing = [number, company, address].some(Utils.isEmpty);
  const isGstinWrong = !gstId && fields.gstin.rule(number);
  return isGstinMissing || isGstinWrong ? 'Enter the GSTIN details...' : '';
}
