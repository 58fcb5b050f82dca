import { appConstants } from '#/lib/texts/appConstants';
import { takeLink } from './linkIntake';

/** No browser opens addresses of the app's own scheme. */
export function openAppLink(link: string) {
  takeLink(link.replace(appConstants.deepLinkPrefix, ''));
}
