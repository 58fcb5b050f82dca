import { type Dispatch } from '@reduxjs/toolkit';
import { decodeUrlObjectKey, generateURL } from '#/lib/utils/query';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, showStay, getStayQuery } from './linkStay';
import { NavigationService } from './NavigationService';
import { type LinkQuery, type RouteParams, SCREENS } from './routes';

/** Opens a deal. Most links to one name no stay, and the guest's own one holds. */
export function openDealLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const dealParams = decodeUrlObjectKey(query);
  const occupancy = decodeLinkValue(dealParams['occupancy[]'])?.split(',');
  showStay(readStay(query), occupancy, dispatch);
  const dealName = path.replace('deals/', '');
  // A deal may be one of the towns of another, to which the guest comes back.
  NavigationService.push(SCREENS.OFFERS_SRP, { dealName, dealParams });
}

export function getDealLink({ dealName, dealParams }: RouteParams[typeof SCREENS.OFFERS_SRP]) {
  // The rooms of a link would say how many guests come, and the guest may have changed that.
  const { 'occupancy[]': _, ...query } = dealParams;
  return generateURL(`deals/${dealName}`, { ...query, ...getStayQuery() });
}
