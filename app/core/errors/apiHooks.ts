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
  /** Usually a text. If the server itself has failed, the value can have any type. */
  message?: unknown;
  data?: Record<string, unknown> | null;
}

/**
 * Checks the headers of every response for a newer version of the app, and tells the guest. Callers
 * get their response as usual.
 */
export function checkForSoftUpgrade({ headers }: Response) {
  if (headers.get('force-upgrade') === '1') {
    // Open this screen after every response, because the guest can leave it with the browser's back
    // button.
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
 * The time at which a 401 last ended the session. Requests that were sent before this time get a
 * 401, too, but must not end the session again.
 */
let endedAt = 0;

/** Throws an error if the request was not successful. Callers distinguish the errors by type. */
export async function handleApiResponseErrors(
  response: Response,
  status: number,
  sentAt: number,
): Promise<never> {
  if (status === 401) {
    // The request belongs to an earlier session. Throw a `ServerError`, so that the guest can try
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
 * Opens the human check. The app does not send the refused request again, so the guest repeats the
 * step after the check.
 */
function handleCaptchaError({ headers }: Response) {
  store.dispatch(showAppLevelCaptcha(headers.get('recaptcha_key') ?? undefined));
  if (store.getState().appReducer.captchaResponse) store.dispatch(saveCaptchaResponse(false));
}
