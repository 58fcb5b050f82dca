import { NetworkLayer, Toast } from '@tarvilo/base';
import { act, screen } from '@testing-library/react-native';
import { appReducer } from '#/state/app/slice';
import { openStore } from '#test/store';
import { type SavedTraveller, TravelerAPI } from './api';
import { savedTravellers } from './savedTravellers';
import TravelerList from './TravelerList';

const { actions, reducer, watcher } = savedTravellers;
const mira = { id: 1, firstName: 'Mira', lastName: 'Veldi', email: 'mira@example.in' };
const rohan = { id: 2, firstName: 'Rohan', lastName: 'Veldi' };

test('a traveller who is being saved is edited again with what was saved', async () => {
  jest.spyOn(Toast, 'show').mockImplementation();
  const travellers = [mira, rohan] as SavedTraveller[];
  jest
    .spyOn(TravelerAPI, 'fetchTravelersData')
    .mockResolvedValue({ data: { travellers, totalPages: 1 } });
  let answer = (_saved: object) => {};
  jest.spyOn(NetworkLayer, 'post').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { store, draw } = openStore({ appReducer, travelerReducer: reducer }, watcher);
  draw(<TravelerList />);
  const edit = await screen.findByRole('button', { name: 'Edit Mira Veldi' });

  const corrected = { ...mira, email: 'mira@example.org' };
  act(() => {
    store.dispatch(actions.openSheet());
    store.dispatch(actions.edit(corrected));
    store.dispatch(actions.closeSheet());
  });
  expect(edit).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Edit Rohan Veldi' })).toBeEnabled();

  await act(async () => answer({ data: corrected }));
  await screen.findByText('mira@example.org');
  expect(edit).toBeEnabled();
});
