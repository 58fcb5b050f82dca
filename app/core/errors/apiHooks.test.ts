/*
 * Tests how responses turn into typed errors, store changes and update notices. Most tests pass a
 * made-up response to `handleApiResponseErrors`, which always rejects, and then check the error
 * and the state. The send time decides whether a 401 counts for the current session, so the tests
 * choose it with care. The last test checks the headers that announce a newer version.
 */
import { Alert } from 'react-native';
import { appReducer, handleUnauthorizedAccess, saveCaptchaResponse } from '#/state/app/slice';
import { profileReducer } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';
import { openStore } from '#test/store';
import { NavigationService } from '../navigation/NavigationService';
import { signOut } from '../sign-in/signOut';
import { ApiError } from './ApiError';
import { checkForSoftUpgrade, handleApiResponseErrors } from './apiHooks';

const { ApiResponseError, CommonApiError, ServerError } = ApiError;

beforeEach(() => openStore({ appReducer, profileReducer }));

// A message that is not a text is dropped. The 404 then has an empty message, while the 500 gets
// the default text of `ServerError`.
test.each([
  [401, '<html>', CommonApiError, ''],
  [403, '<html>', CommonApiError, ''],
  [404, '{"message":"No such hotel"}', ApiResponseError, 'No such hotel'],
  [416, '{}', ApiResponseError, ''],
  [304, '{"message":"Old"}', ApiResponseError, 'Old'],
  [500, '{"message":"Down"}', ServerError, 'Down'],
  [404, '{"message":{"en":"No such hotel"}}', ApiResponseError, ''],
  [500, '{"message":null}', ServerError, 'Please try again'],
  [503, '<html>', ServerError, /^Our apologies/],
])('%i with %s', async (status, body, kind, message) => {
  const failure = await handleApiResponseErrors(
    new Response(body),
    status,
    performance.now(),
  ).catch((error) => error);
  // Compares the exact class, because `ServerError` extends `ApiResponseError` and `instanceof`
  // would accept either for a 500.
  expect(failure.constructor).toBe(kind);
  expect(failure.message).toMatch(message);
});

test('a 401 does not end the session if the request was sent before the guest signed in or out', async () => {
  // One millisecond before `signOut`, so the request belongs to the earlier session.
  const sentAt = performance.now() - 1;
  signOut();
  const refusal = handleApiResponseErrors(new Response(), 401, sentAt);
  await expect(refusal).rejects.toBeInstanceOf(ServerError);
  expect(store.getState().appReducer.hasSessionEnded).toBe(false);
});

test('several requests that get a 401 end the session only once', async () => {
  const sentAt = performance.now();
  const { actions } = openStore({ appReducer, profileReducer });
  for (const status of [401, 401]) {
    // The first 401 sets `endedAt` to a time after `sentAt`, so the second one dispatches nothing.
    // It still throws the same error.
    const refusal = handleApiResponseErrors(new Response(), status, sentAt);
    await expect(refusal).rejects.toBeInstanceOf(CommonApiError);
  }
  expect(actions.filter(handleUnauthorizedAccess.match)).toHaveLength(1);
});

test('a 429 opens the human check', async () => {
  // Starts with an earlier answer of true, so that the test can see it being reset to false.
  store.dispatch(saveCaptchaResponse(true));
  const answer = new Response('{"message":"Slow down"}', { headers: { recaptcha_key: 'key' } });
  await expect(handleApiResponseErrors(answer, 429, performance.now())).rejects.toThrow(
    'Slow down',
  );
  expect(store.getState().appReducer).toMatchObject({
    showAppLevelCaptcha: true,
    recaptchaKey: 'key',
    captchaResponse: false,
  });
});

test('an optional update is offered once, a required one with every response', () => {
  const offer = jest.spyOn(Alert, 'alert').mockImplementation();
  const demand = jest.spyOn(NavigationService, 'reset').mockImplementation();
  const answer = (headers: Record<string, string>) =>
    checkForSoftUpgrade(new Response(null, { headers }));

  // Only the exact value `1` counts, so `true` triggers nothing. The next response carries both
  // headers, and the required update wins before the optional one is looked at.
  answer({ 'force-upgrade': 'true' });
  answer({ 'force-upgrade': '1', 'soft-upgrade': '1' });
  answer({ 'force-upgrade': '1' });
  expect(demand.mock.calls).toEqual([['ForceUpgrade'], ['ForceUpgrade']]);
  expect(offer).not.toHaveBeenCalled();

  // An empty message falls back to the default text. This offer also sets the flag in the store,
  // so the next response shows no second alert, although its text differs.
  answer({ 'soft-upgrade': '1', 'soft-upgrade-msg': '' });
  answer({ 'soft-upgrade': '1', 'soft-upgrade-msg': 'Version 9 is here' });
  expect(offer).toHaveBeenCalledTimes(1);
  expect(offer.mock.calls[0]?.[1]).toBe('New version of Tarvilo app available');
});
