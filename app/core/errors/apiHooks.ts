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
  /** A text, unless the server is in trouble itself. */
  message?: unknown;
  data?: Record<string, unknown> | null;
}

/** Looks for word of a newer version in every answer. It concerns the guest, not the caller. */
export function checkForSoftUpgrade({ headers }: Response) {
  if (headers.get('force-upgrade') === '1') {
    // Every answer leads there anew: a browser's back button leaves the screen without asking.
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

/** When a refusal has ended the session last. Calls that were out by then are refused as well. */
let endedAt = 0;

/** Turns every answer that is no success into the error that callers tell apart. */
export async function handleApiResponseErrors(
  response: Response,
  status: number,
  sentAt: number,
): Promise<never> {
  if (status === 401) {
    // Sent for another guest, or for none: asked again it may well be answered.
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

/** The refused call is not sent again: the guest repeats the step after the check. */
function handleCaptchaError({ headers }: Response) {
  store.dispatch(showAppLevelCaptcha(headers.get('recaptcha_key') ?? undefined));
  if (store.getState().appReducer.captchaResponse) store.dispatch(saveCaptchaResponse(false));
}
