import { NetworkLayer, Toast } from '@tarvilo/base';
import { pickGstin, travellerDetailsReducer, updateGstAdd } from '#/state/traveller/slice';
import { openStore } from '#test/store';
import { savedGstins } from './savedGstins';

const { actions, reducer, watcher } = savedGstins;
const kesar = {
  id: 1,
  gstin: '08ABCDE1234F1Z5',
  companyName: 'Kesar Textiles',
  address: 'Kesarpur',
};

test.each([
  ['reaches the booking that it was picked for', undefined, 'Suryanagar'],
  ['leaves alone what was typed over it', 'Nilambari', 'Nilambari'],
])('a correction %s', async (_, typed, address) => {
  jest.spyOn(Toast, 'show').mockImplementation();
  const { store } = openStore({ gstInReducer: reducer, travellerDetailsReducer }, watcher);
  store.dispatch(pickGstin(kesar));
  if (typed) store.dispatch(updateGstAdd(typed));
  const corrected = { ...kesar, address: 'Suryanagar' };
  jest.spyOn(NetworkLayer, 'post').mockResolvedValueOnce({ data: corrected });
  store.dispatch(actions.edit(corrected));
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().travellerDetailsReducer.traveller.gstAdd).toBe(address);
});
