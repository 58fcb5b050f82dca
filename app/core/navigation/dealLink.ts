import { type Dispatch } from '@reduxjs/toolkit';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, showStay } from './linkStay';
import { NavigationService } from './NavigationService';
import { type LinkQuery, SCREENS } from './routes';

/** Opens a deal. Most links to one name no stay, and the guest's own one holds. */
export function openDealLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const occupancy = decodeLinkValue(query['occupancy%5B%5D'])?.split(',');
  showStay(readStay(query), occupancy, dispatch);
  const dealName = path.replace('deals/', '');
  NavigationService.navigate(SCREENS.OFFERS_SRP, { dealName, dealParams: query });
}
