import { type Dispatch } from '@reduxjs/toolkit';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, showStay } from './linkStay';
import { NavigationService } from './NavigationService';
import { type LinkQuery, SCREENS } from './routes';

/** Opens a deal. Most links to one leave the guest's own stay as it is. */
export function openDealLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const occupancy = decodeLinkValue(query['occupancy%5B%5D'])?.split(',');
  if (query.checkIn || query.guests || occupancy) showStay(readStay(query), occupancy, dispatch);
  const dealName = path.replace('deals/', '');
  NavigationService.navigate(SCREENS.OFFERS_SRP, { dealName, dealParams: query });
}
