import { Utils } from '#/core/constants';
import { type RootState } from '#/state/store/rootState';
import { getTypedParts } from '#/state/traveller/slice';
import { readFields } from '../travellers/readFields';

/** Returns the message for a guest whose details are missing or wrong, or "" if all are fine. */
export function findMissingDetails(details: RootState['travellerDetailsReducer']) {
  const { traveller, errors } = details;
  const { firstName, lastName, mobile, email, haveGSTIN } = traveller;
  // If the guest has not ticked the GST box, its fields are hidden, so ignore their errors.
  const { gstin, gstCompName, gstAdd, ...own } = errors;
  const notes = haveGSTIN ? Object.values(errors) : Object.values(own);
  const isMissing = [firstName, lastName, mobile, email].some(Utils.isEmpty);
  // Fields are checked on blur, but some fields get no blur event. For example, the browser has
  // filled in the field, or the page has closed while the field had the focus. So check all values
  // here.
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
