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
  ['also changes the booking that uses it', undefined, 'Suryanagar'],
  ['keeps what the guest has typed over it', 'Nilambari', 'Nilambari'],
])('correcting a saved GSTIN %s', async (_, typed, address) => {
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
