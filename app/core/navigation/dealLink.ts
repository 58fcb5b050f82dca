import { type Dispatch } from '@reduxjs/toolkit';
import { decodeUrlObjectKey, generateURL } from '#/lib/utils/query';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, showStay, getStayQuery } from './linkStay';
import { NavigationService } from './NavigationService';
import { type LinkQuery, type RouteParams, SCREENS } from './routes';

/** Opens a deal. Most of these links name no dates or guests, so the current ones are kept. */
export function openDealLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const dealParams = decodeUrlObjectKey(query);
  const occupancy = decodeLinkValue(dealParams['occupancy[]'])?.split(',');
  showStay(readStay(query), occupancy, dispatch);
  const dealName = path.replace('deals/', '');
  // Use `push`: a deal can list towns that are deals too, and the guest goes back from those to
  // this one.
  NavigationService.push(SCREENS.OFFERS_SRP, { dealName, dealParams });
}

export function getDealLink({ dealName, dealParams }: RouteParams[typeof SCREENS.OFFERS_SRP]) {
  // Leave out the link's rooms: they would set the number of guests, which the guest may have
  // changed.
  const { 'occupancy[]': _, ...query } = dealParams;
  return generateURL(`deals/${dealName}`, { ...query, ...getStayQuery() });
}
