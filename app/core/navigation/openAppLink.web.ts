import { appConstants } from '#/lib/texts/appConstants';
import { takeLink } from './linkIntake';

/** Browsers cannot open links with the app's own scheme, so the app handles them itself. */
export function openAppLink(link: string) {
  takeLink(link.replace(appConstants.deepLinkPrefix, ''));
}
