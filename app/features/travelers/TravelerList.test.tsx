/*
 * Draws the traveller list on a store that runs the real reducer and watcher, and checks what the
 * guest sees while saves and reloads overlap. Page loads are replaced at `TravelerAPI`, but saves
 * at `NetworkLayer.post`, so the code that reads a saved reply still runs. The tests dispatch the
 * sheet actions themselves instead of filling in the form. Where the order of answers matters, a
 * promise is left pending and resolved by hand.
 */
import { ApiResponseError, NetworkLayer, ServerError, Toast } from '@tarvilo/base';
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { appReducer } from '#/state/app/slice';
import { openStore } from '#test/store';
import { type SavedTraveller, TravelerAPI } from './api';
import { savedTravellers } from './savedTravellers';
import TravelerList from './TravelerList';

const { actions, reducer, watcher } = savedTravellers;
const mira = { id: 1, firstName: 'Mira', lastName: 'Veldi', email: 'mira@example.in' };
const rohan = { id: 2, firstName: 'Rohan', lastName: 'Veldi' };

test('a traveller can be edited again only after the last change is saved', async () => {
  jest.spyOn(Toast, 'show').mockImplementation();
  const travellers = [mira, rohan] as SavedTraveller[];
  jest
    .spyOn(TravelerAPI, 'fetchTravelersData')
    .mockResolvedValue({ data: { travellers, totalPages: 1 } });
  // The promise constructor runs its callback at once, so after the next statement `answer` is the
  // resolver of the pending save. The placeholder is never called.
  let answer = (_saved: object) => {};
  jest.spyOn(NetworkLayer, 'post').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { store, draw } = openStore({ appReducer, travelerReducer: reducer }, watcher);
  draw(<TravelerList />);
  const edit = await screen.findByRole('button', { name: 'Edit Mira Veldi' });

  const corrected = { ...mira, email: 'mira@example.org' };
  // The sheet is closed again while the save is still pending, so the disabled button below can
  // only come from the unfinished save and not from an open sheet.
  act(() => {
    store.dispatch(actions.openSheet());
    store.dispatch(actions.edit(corrected));
    store.dispatch(actions.closeSheet());
  });
  expect(edit).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Edit Rohan Veldi' })).toBeEnabled();

  // The async `act` lets the watcher handle the answer and the list draw again before the test
  // goes on.
  await act(async () => answer({ data: corrected }));
  await screen.findByText('mira@example.org');
  expect(edit).toBeEnabled();
});

test('changes from another device appear, but not while a sheet is open', async () => {
  jest.spyOn(Toast, 'show').mockImplementation();
  const fetchPage = jest.spyOn(TravelerAPI, 'fetchTravelersData');
  // Sets what the server holds from now on. It also forgets earlier calls, so a later
  // `not.toHaveBeenCalled` covers just the time since the last `nowSaved`.
  const nowSaved = (...travellers: object[]) =>
    fetchPage.mockClear().mockResolvedValue({
      data: { travellers: travellers as SavedTraveller[], totalPages: 1 },
    });
  // The spy must be in place before the list is drawn, or the listeners it adds would not be
  // recorded. `comeBack` then calls each of them with 'active', as if the app had returned to the
  // foreground.
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const comeBack = () => act(async () => listen.mock.calls.forEach(([, tell]) => tell('active')));

  nowSaved(mira, rohan);
  const { store, draw } = openStore({ appReducer, travelerReducer: reducer }, watcher);
  draw(<TravelerList />);
  await screen.findByText('Rohan Veldi');

  nowSaved({ ...mira, email: 'mira@example.org' }, rohan);
  await comeBack();
  await screen.findByText('mira@example.org');

  // Mira is deleted elsewhere while a sheet is open. The reload has to wait for the sheet to
  // close, and only then does she disappear.
  nowSaved(rohan);
  act(() => void store.dispatch(actions.openSheet()));
  await comeBack();
  expect(fetchPage).not.toHaveBeenCalled();
  act(() => void store.dispatch(actions.closeSheet()));
  await waitFor(() => expect(screen.queryByText('Mira Veldi')).toBeNull());

  const post = jest.spyOn(NetworkLayer, 'post');
  // Both errors leave the list unsure of what is saved: a lost answer may hide a successful
  // change, and a 404 means that the record no longer exists. So each round expects a reload,
  // which shows 'Rohan Rao' in the first and brings back Mira in the second.
  const gone = new ApiResponseError('Gone', null, 404);
  for (const [error, saved, shown] of [
    [new ServerError('The answer was lost'), [{ ...rohan, lastName: 'Rao' }], 'Rohan Rao'],
    [gone, [mira], 'Mira Veldi'],
  ] as const) {
    nowSaved(...saved);
    post.mockRejectedValueOnce(error);
    await act(async () => {
      store.dispatch(actions.openSheet());
      store.dispatch(actions.edit(rohan));
    });
    // The save has failed by now, but the sheet is still open, so the reload has not started yet.
    expect(fetchPage).not.toHaveBeenCalled();
    act(() => void store.dispatch(actions.closeSheet()));
    await screen.findByText(shown);
  }
});

test('a change that is saved while the list loads again stays in the list', async () => {
  jest.spyOn(Toast, 'show').mockImplementation();
  const corrected = { ...mira, email: 'mira@example.org' };
  const pageOf = (traveller: object) => ({
    data: { travellers: [traveller as SavedTraveller], totalPages: 1 },
  });
  const fetchPage = jest.spyOn(TravelerAPI, 'fetchTravelersData').mockResolvedValue(pageOf(mira));
  const { store, draw } = openStore({ appReducer, travelerReducer: reducer }, watcher);
  draw(<TravelerList />);
  await screen.findByText('mira@example.in');

  let save = (_saved: object) => {};
  jest.spyOn(NetworkLayer, 'post').mockReturnValue(new Promise((resolve) => (save = resolve)));
  let answer = (_page: ReturnType<typeof pageOf>) => {};
  fetchPage.mockResolvedValue(pageOf(corrected));
  // A once-reply goes before the standing one. The first reload therefore hangs until `answer` is
  // called, while any further reload would get the corrected record.
  fetchPage.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  act(() => {
    store.dispatch(actions.openSheet());
    store.dispatch(actions.edit(corrected));
    // The guest looks at another traveller meanwhile.
    store.dispatch(actions.openSheet());
    store.dispatch(actions.closeSheet());
    store.dispatch(actions.outdate());
  });
  // The save is answered first and the page second, with the old address that the server read
  // before the change. The old page must not overwrite the newer record.
  await act(async () => save({ data: corrected }));
  await act(async () => answer(pageOf(mira)));
  expect(screen.getByText('mira@example.org')).toBeOnTheScreen();
});
