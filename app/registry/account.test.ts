import { type Slice, type Store, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type Saga } from 'redux-saga';
import { useLocalReducer } from '#/core/constants';
import { AppApis } from '#/core/launch/api';
import { BookingConfirmationAPI } from '#/features/booking-confirmation/api';
import { createEditProfileSaga } from '#/features/edit-profile/saga';
import { editProfile, editProfileSlice, updateUser } from '#/features/edit-profile/slice';
import { GstInAPI } from '#/features/gst-in/api';
import { deleteUserSaga, deleteUserSlice, initiateDeleteUser } from '#/features/help/deleteUser';
import { ProfileAPI } from '#/features/profile/api';
import { ReferralAPI } from '#/features/refer-and-earn/api';
import {
  consumerNameSheetSlice,
  createConsumerNameSheetSaga,
  initConsumerNameUpdate,
  updateConsumerName,
} from '#/features/refer-and-earn/nameSheet/saveName';
import { ScratchCardApi } from '#/features/scratch-card/api';
import { Api as SignUpReferralAPI } from '#/features/sign-up-referral/api';
import { TravelerAPI } from '#/features/travelers/api';
import { WalletAPI } from '#/features/wallet/api';
import { logoutUser, optWhatsApp, toggleLoggedIn } from '#/state/profile/slice';
import { createAppStore } from '#/state/store/createAppStore';
import { type RootState } from '#/state/store/rootState';
import { plugInStore } from '#/state/store/storeRef';
import { callDemoServer } from '#test/demoServer';
import { rootReducer } from './reducers';
import { watchers } from './sagas';

// Without this mock, the test would load all screens.
jest.mock('#/core/lazyScreen', () => ({ lazyScreen: () => null }));

const { signIn } = callDemoServer();

beforeEach(async () => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  await signIn();
});

const travellers = async (page = 1, size = 20) =>
  (await TravelerAPI.fetchTravelersData(page, size)).data.travellers;
const companies = async (page = 1, size = 20) =>
  (await GstInAPI.fetchGstInData(page, size)).data.gstinList;
const friends = async (page: number, level?: number) =>
  (await ReferralAPI.getFriendTrackingData(page, level)).rows;

test.each<[string, (page: number) => Promise<object[]>]>([
  ['travellers', (page) => travellers(page, 5)],
  ['companies', (page) => companies(page, 1)],
  ['friends', friends],
  ['rewards', async (page) => (await ReferralAPI.getRewardTrackingData(page)).rows],
  ['credits', async (page) => (await WalletAPI.getWalletTxnData(page - 1)).data.transactions],
  ['cards', async (page) => (await ScratchCardApi.fetchScratchCardList(page, 5)).data.scratchCards],
])('the second page of %s contains other entries', async (_, load) => {
  const [first, second] = [await load(1), await load(2)];
  expect(second).not.toEqual([]);
  expect(first).not.toContainEqual(second[0]);
});

test('travellers and companies can be added, edited and deleted', async () => {
  const [otherTravellers, otherCompanies] = [await travellers(), await companies()];
  const phone = { mobile: '9000000002', countryCode: '91', isoCode: 'IN' };
  const asha = { ...phone, firstName: 'Asha', lastName: 'Menon', email: 'asha@example.in' };
  const kesar = { gstin: '27AAPFU0939F1ZV', companyName: 'Kesar Textiles', address: 'Suryanagar' };
  const { data: traveller } = await TravelerAPI.createTraveler(asha);
  const { data: company } = await GstInAPI.createGstIn(kesar);
  const edited = { ...traveller!, lastName: 'Rao' };
  const renamed = { ...company!, companyName: 'Kesar Silks' };
  await Promise.all([TravelerAPI.editTraveler(edited), GstInAPI.editGstIn(renamed)]);
  expect(await travellers()).toEqual([edited, ...otherTravellers]);
  expect(await companies()).toEqual([renamed, ...otherCompanies]);

  await Promise.all([TravelerAPI.deleteTraveler(edited.id), GstInAPI.deleteGstIn(renamed.id)]);
  expect(await travellers()).toEqual(otherTravellers);
  expect(await companies()).toEqual(otherCompanies);
});

/** Fills in a form and sends it. */
function send<State>(slice: Slice<State>, saga: Saga, ...actions: UnknownAction[]) {
  const { result } = renderHook(() => useLocalReducer(slice, saga));
  act(() => actions.forEach(result.current.localDispatch));
}

test.each<[string, (app: Store<RootState>) => unknown, object | undefined]>([
  [
    'a change of details',
    (app) => {
      const typed = updateUser({ fullName: 'Asha Rao', email: 'asha@example.in' });
      send(editProfileSlice, createEditProfileSaga(app, jest.fn()), typed, editProfile());
    },
    { email: 'asha@example.in' },
  ],
  [
    'a change of name',
    (app) => {
      const saga = createConsumerNameSheetSaga(app);
      const typed = updateConsumerName('Asha Rao');
      send(consumerNameSheetSlice, saga, typed, initConsumerNameUpdate());
    },
    { firstName: 'Asha', lastName: 'Rao' },
  ],
  [
    'the WhatsApp setting',
    (app) => app.dispatch(optWhatsApp(true)),
    { whatsAppStatus: { optIn: true } },
  ],
  ['scratching a card', () => ScratchCardApi.callRealizeScratchCard('sc-1'), { totalPoints: 1325 }],
  ['signing out', (app) => app.dispatch(logoutUser()), undefined],
  [
    'deleting the account',
    () => send(deleteUserSlice, deleteUserSaga, initiateDeleteUser()),
    undefined,
  ],
])('%s reaches the server', async (_, change, expected) => {
  const app: Store<RootState> = createAppStore(rootReducer, ...watchers);
  plugInStore(app);
  app.dispatch(toggleLoggedIn(true));
  await change(app);
  const readProfile = () =>
    ProfileAPI.fetchUserDetail().then(
      ({ data }) => data,
      () => undefined,
    );
  await waitFor(async () => {
    const profile = await readProfile();
    if (expected) expect(profile).toMatchObject(expected);
    else expect(profile).toBeUndefined();
  });
});

test('the server accepts all other requests of the account', async () => {
  const [friend, ...others] = await friends(1);
  expect((await friends(1, 1)).length).toBeLessThan(1 + others.length);
  await ReferralAPI.sendReferralReminder(friend!.referralId);
  const { levels } = (await ReferralAPI.getReferralLanding()).data;
  const { name } = (await ReferralAPI.getReferralLevelDetails(levels[1]!.levelId)).data;
  expect(name).toBe(levels[1]?.name);
  await AppApis.postCaptchaApi('passed');
  await BookingConfirmationAPI.checkTravellerWhatsAppStatus('TV240801');
  await SignUpReferralAPI.createReferral('ISHA12');
  await ReferralAPI.sendReferralShareEvent('ct-1');
  await ReferralAPI.checkPersonalizedCode('ASHA07');
  expect((await ReferralAPI.getReferralSummary()).data.referralCode).toBe('ISHA12');
  await ReferralAPI.createPersonalizedCode('ASHA07');
  expect((await ReferralAPI.getReferralSummary()).data.referralCode).toBe('ASHA07');
});
