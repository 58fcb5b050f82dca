/*
 * Runs the reducer and watcher of the saved travellers on a store, without drawing a screen. A
 * test queues replies, dispatches actions, lets the watcher finish with `settle`, and then checks
 * the state, the requests or the toast. Page loads are replaced at `TravelerAPI`, but saves at
 * `NetworkLayer.post`, so `callOnce` and the reading of replies take part. The spies are shared by
 * all tests, and replies queued with `Once` are used up in order.
 */
import { NetworkLayer, ServerError, ServerErrorType, Toast } from '@tarvilo/base';
import { beginSession } from '#/core/sign-in/session';
import { appReducer } from '#/state/app/slice';
import { pickTraveller, travellerDetailsReducer } from '#/state/traveller/slice';
import { openStore } from '#test/store';
import { type SavedTraveller, TravelerAPI } from './api';
import { savedTravellers } from './savedTravellers';

const { actions, reducer, watcher } = savedTravellers;
const mira = { id: 1, firstName: 'Mira', lastName: 'Veldi' } as SavedTraveller;
const rohan = { ...mira, id: 2, firstName: 'Rohan' };
/**
 * With two pages in total, there is still a page to load after the first.
 */
const page = (...travellers: SavedTraveller[]) => ({ data: { travellers, totalPages: 2 } });

const fetchPage = jest.spyOn(TravelerAPI, 'fetchTravelersData');
/**
 * Edits are posted as well, so this spy also answers `actions.edit`.
 */
const create = jest.spyOn(NetworkLayer, 'post');
const toast = jest.spyOn(Toast, 'show').mockImplementation();

// Clears the recorded calls but keeps the implementations, so `Toast.show` stays silent in every
// test.
beforeEach(() => jest.clearAllMocks());

/**
 * A timer runs only after the waiting promise callbacks, so replies that are already resolved have
 * passed through the watcher by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test('if a page fails to load, the list stays and the page can be loaded again', async () => {
  const { store } = openStore({ appReducer, travelerReducer: reducer }, watcher);
  fetchPage.mockResolvedValueOnce(page(mira)).mockRejectedValueOnce(new ServerError('Down'));
  store.dispatch(actions.load({ page: 1 }));
  await settle();
  store.dispatch(actions.load({ page: 2 }));
  await settle();
  expect(toast).toHaveBeenLastCalledWith(
    'Failed to load more results',
    true,
    10_000,
    expect.any(Function),
  );
  // `pageToLoad` is still 2, so the same page is asked for again. No page error is set, as it
  // could take the place of the travellers already listed.
  expect(store.getState().travelerReducer).toMatchObject({ list: [mira], pageToLoad: 2 });
  expect(store.getState().appReducer.pageErrors).toEqual({});
});

test('a page that arrives after the guest has left is ignored', async () => {
  const { store } = openStore({ travelerReducer: reducer }, watcher);
  fetchPage.mockResolvedValueOnce(page(mira));
  store.dispatch(actions.load({ page: 1 }));
  // Even a resolved reply is delivered only after the running code has ended, so the reset comes
  // before the page.
  store.dispatch(actions.reset());
  await settle();
  expect(store.getState().travelerReducer.list).toEqual([]);
});

test('two presses save one traveller, who is first in the list', async () => {
  const { store } = openStore({ travelerReducer: reducer }, watcher);
  fetchPage.mockResolvedValueOnce(page(mira));
  store.dispatch(actions.load({ page: 1 }));
  await settle();
  create.mockResolvedValue({ data: rohan });
  // Both presses come before `settle`, so the second one meets a save that is still pending and
  // must not send another request.
  store.dispatch(actions.create(rohan));
  store.dispatch(actions.create(rohan));
  await settle();
  expect(create).toHaveBeenCalledTimes(1);
  expect(store.getState().travelerReducer.list).toEqual([rohan, mira]);
  expect(toast).toHaveBeenLastCalledWith('Traveler created successfully');
});

test('after a lost answer, saving again sends the same key, but not for the next guest', async () => {
  const { store } = openStore({ travelerReducer: reducer }, watcher);
  // After a network failure nobody knows whether the server saved the traveller. Every save in
  // this test fails in this way.
  create.mockRejectedValue(new ServerError('', { type: ServerErrorType.NETWORK_REQUEST_FAILED }));
  const save = async () => {
    store.dispatch(actions.create(rohan));
    await settle();
    // The key is read from the headers of the latest post.
    return create.mock.lastCall![0].options?.headers?.['Idempotency-Key'];
  };
  const key = await save();
  expect(key).toBeTruthy();
  expect(await save()).toBe(key);
  // A new session must not reuse the key, even for an identical draft, or the next guest's
  // traveller could pass for a repeat of the earlier save.
  beginSession();
  expect(await save()).not.toBe(key);
});

test('a guest who leaves and returns before the answer sees the new traveller once', async () => {
  const { store } = openStore({ travelerReducer: reducer }, watcher);
  let answer = (_reply: object) => {};
  create.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  // The save is still pending when the list is reset and loaded again. The page already contains
  // Rohan, so the late answer has to be matched by id 2 and must not add him a second time.
  store.dispatch(actions.create(rohan));
  store.dispatch(actions.reset());
  fetchPage.mockResolvedValueOnce(page(rohan, mira));
  store.dispatch(actions.load({ page: 1 }));
  await settle();
  answer({ data: rohan });
  await settle();
  expect(store.getState().travelerReducer.list).toEqual([rohan, mira]);
});

test('a traveller is saved even if the reply lacks the record', async () => {
  const { store } = openStore({ travelerReducer: reducer }, watcher);
  // The second page is ready for a reload, since the reply to the creation has no id and cannot
  // serve as a record.
  fetchPage.mockResolvedValueOnce(page(mira)).mockResolvedValueOnce(page(rohan, mira));
  store.dispatch(actions.load({ page: 1 }));
  await settle();
  create.mockResolvedValueOnce({ data: { firstName: 'Rohan' } }).mockResolvedValueOnce(null);
  store.dispatch(actions.create(rohan));
  await settle();
  store.dispatch(actions.edit({ ...mira, email: 'mira@example.in' } as SavedTraveller));
  await settle();
  // Neither page contains Mira's address, and the reply to the edit was null, so the address must
  // come from the record that was sent. `pageToLoad` is 2, as after loading the first page.
  expect(store.getState().travelerReducer).toMatchObject({
    list: [rohan, { ...mira, email: 'mira@example.in' }],
    pageToLoad: 2,
  });
  expect(toast).toHaveBeenLastCalledWith('Traveler updated successfully');
});

test('editing a traveller also changes the booking for that traveller', async () => {
  const reducers = { travelerReducer: reducer, travellerDetailsReducer };
  const { store } = openStore(reducers, watcher);
  // The booking keeps its traveller in another slice, which an edit reaches through `follow` in
  // the saved list.
  store.dispatch(pickTraveller(mira));
  const corrected = { ...mira, lastName: 'Rao' };
  create.mockResolvedValueOnce({ data: corrected });
  store.dispatch(actions.edit(corrected));
  await settle();
  expect(store.getState().travellerDetailsReducer.traveller.lastName).toBe('Rao');
});

test('after a deletion no traveller is skipped or listed twice', async () => {
  const { store } = openStore({ travelerReducer: reducer }, watcher);
  // Asha has the same name as Mira, so only the id tells them apart.
  const asha = { ...mira, id: 3 };
  jest.spyOn(NetworkLayer, 'get').mockResolvedValue({});
  // Once Mira is deleted, the later travellers move up by one, and Asha now ends the first page.
  // Going on with page 2 would skip her, so page 1 is loaded again. Rohan, who is already listed,
  // is not added twice.
  fetchPage.mockResolvedValueOnce(page(mira, rohan)).mockResolvedValueOnce(page(rohan, asha));
  store.dispatch(actions.load({ page: 1 }));
  await settle();
  store.dispatch(actions.remove(mira.id));
  await settle();
  store.dispatch(actions.load({ page: store.getState().travelerReducer.pageToLoad }));
  await settle();
  expect(fetchPage).toHaveBeenLastCalledWith(1, 10);
  expect(store.getState().travelerReducer.list).toEqual([rohan, asha]);
});

test('if all travellers of a page are already listed, the next page is loaded', async () => {
  const { store } = openStore({ appReducer, travelerReducer: reducer }, watcher);
  // Page 2 brings only Mira again. A list that does not grow might never ask for more, so page 3
  // must follow without another action.
  for (const travellers of [[mira], [mira], [rohan]]) {
    fetchPage.mockResolvedValueOnce({ data: { travellers, totalPages: 3 } });
  }
  store.dispatch(actions.load({ page: 1 }));
  await settle();
  store.dispatch(actions.load({ page: 2 }));
  await settle();
  // The one action for page 2 has also loaded page 3, so `pageToLoad` is 4, beyond the total of 3.
  expect(store.getState().travelerReducer).toMatchObject({
    list: [mira, rohan],
    isLoadingList: false,
    pageToLoad: 4,
  });
});

test('each sheet saves its own traveller, and a late answer does not close the next sheet', async () => {
  const { store } = openStore({ travelerReducer: reducer }, watcher);
  const answers: ((saved: object) => void)[] = [];
  // Each post gets its own pending promise, and the resolvers are collected in the order of the
  // requests.
  create.mockImplementation(() => new Promise((resolve) => answers.push(resolve)) as never);
  for (const traveller of [mira, rohan]) {
    store.dispatch(actions.openSheet());
    store.dispatch(actions.create(traveller));
    store.dispatch(actions.create(traveller));
  }
  // Four presses give two requests: the second press in a sheet is ignored, but a new sheet may
  // save while the previous save is pending.
  expect(answers).toHaveLength(2);

  const sheet = () => store.getState().travelerReducer;
  // The answer for the first sheet arrives while the second is open. Mira is added, but the sheet
  // stays open and loading until Rohan's own answer comes.
  answers[0]!({ data: mira });
  await settle();
  expect(sheet()).toMatchObject({ list: [mira], isSheetOpen: true, isLoading: true });
  answers[1]!({ data: rohan });
  await settle();
  expect(sheet()).toMatchObject({ list: [rohan, mira], isSheetOpen: false, isLoading: false });
});
