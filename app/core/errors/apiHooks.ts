import { NetworkLayer, showAlert } from '@tarvilo/base';
import { SOFT_UPGRADE_MODAL } from '#/lib/texts/literals/softUpgradeModal';
import { openAppMarketPlace } from '#/lib/utils/openAppMarketPlace';
import {
  handleForbiddenAccess,
  handleUnauthorizedAccess,
  saveCaptchaResponse,
  setSoftUpgradeModalShown,
  showAppLevelCaptcha,
} from '#/state/app/slice';
import { store } from '#/state/store/storeRef';
import { NavigationService } from '../navigation/NavigationService';
import { SCREENS } from '../navigation/routes';
import { isOfThisSession } from '../sign-in/session';
import { ApiError } from './ApiError';

interface ErrorBody {
  /** A text, but anything is possible if the server itself has failed. */
  message?: unknown;
  data?: Record<string, unknown> | null;
}

/**
 * Checks the headers of every response for a newer version of the app, and tells the guest. Callers
 * get their response as usual.
 */
export function checkForSoftUpgrade({ headers }: Response) {
  if (headers.get('force-upgrade') === '1') {
    // Do this for every response, because the browser's back button can leave that screen.
    NavigationService.reset(SCREENS.FORCE_UPGRADE);
    return;
  }
  const { softUpgradeModalShown } = store.getState().appReducer;
  if (headers.get('soft-upgrade') !== '1' || softUpgradeModalShown) return;
  store.dispatch(setSoftUpgradeModalShown());
  const { SOFTWARE_UPDATE, SOFT_UPGRADE_MESSAGE, LATER, UPGRADE_APP } = SOFT_UPGRADE_MODAL;
  showAlert(SOFTWARE_UPDATE, headers.get('soft-upgrade-msg') || SOFT_UPGRADE_MESSAGE, [
    { text: LATER, style: 'cancel' },
    { text: UPGRADE_APP, onPress: openAppMarketPlace },
  ]);
}

/**
 * When a 401 last ended the session. Requests that were already on their way get a 401 too, and
 * must not end it again.
 */
let endedAt = 0;

/**
 * Throws an error for every response that is no success. Callers distinguish the errors by type.
 */
export async function handleApiResponseErrors(
  response: Response,
  status: number,
  sentAt: number,
): Promise<never> {
  if (status === 401) {
    // The request belongs to an earlier session. Throw a `ServerError`, so that it can be tried
    // again.
    if (!isOfThisSession(sentAt)) throw new ApiError.ServerError();
    if (sentAt > endedAt) {
      endedAt = performance.now();
      store.dispatch(handleUnauthorizedAccess());
    }
    throw new ApiError.CommonApiError();
  }
  if (status === 403) {
    store.dispatch(handleForbiddenAccess());
    throw new ApiError.CommonApiError();
  }
  if (status === 429) handleCaptchaError(response);

  const { message: given, data } = await NetworkLayer.parseResponse<ErrorBody>(response);
  const message = typeof given === 'string' ? given : undefined;
  if (status >= 500 && status < 600) throw new ApiError.ServerError(message, data, status);
  throw new ApiError.ApiResponseError(message ?? '', data, status);
}

/**
 * Opens the human check. The refused request is not sent again: the guest repeats the step after
 * the check.
 */
function handleCaptchaError({ headers }: Response) {
  store.dispatch(showAppLevelCaptcha(headers.get('recaptcha_key') ?? undefined));
  if (store.getState().appReducer.captchaResponse) store.dispatch(saveCaptchaResponse(false));
}
