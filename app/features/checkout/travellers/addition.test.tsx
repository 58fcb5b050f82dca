import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appReducer } from '#/state/app/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { travellerDetailsReducer } from '#/state/traveller/slice';
import { openStore } from '#test/store';
import { TravelerAPI, travelerReducer } from '../../travelers';
import { travellerDetailsWatcher } from './saga';
import { TravellerDetailForm } from './TravellerDetailForm';

test('a new traveller is sent once for each press, and stays in the form until saved', async () => {
  const { store, draw } = openStore(
    { appReducer, pdpReducer, profileReducer, travelerReducer, travellerDetailsReducer },
    travellerDetailsWatcher,
  );
  store.dispatch(toggleLoggedIn(true));
  draw(<TravellerDetailForm />);
  const asha = { id: 7, firstName: 'Asha', lastName: 'Rao', mobile: '9811111111' };
  const create = jest
    .spyOn(TravelerAPI, 'createTraveler')
    .mockRejectedValueOnce(new Error('Refused'))
    .mockResolvedValueOnce({ data: asha });

  fireEvent.press(screen.getByText('Pick Primary Traveller'));
  await screen.findByText('Hang on...');
  act(
    () => void store.dispatch({ type: 'travelers/loaded', payload: { items: [], totalPages: 1 } }),
  );
  fireEvent.press(screen.getByText('Add Traveller'));
  const name = await screen.findByLabelText('Full name');
  fireEvent.changeText(name, 'Asha Rao');
  fireEvent.changeText(screen.getAllByLabelText('Mobile number').at(-1)!, asha.mobile);
  fireEvent.changeText(screen.getAllByLabelText('Email').at(-1)!, 'asha@example.in');
  const save = () => {
    const button = screen.getByText('Save');
    fireEvent.press(button);
    fireEvent.press(button);
  };
  save();
  await screen.findByText('Save');
  expect(create).toHaveBeenCalledTimes(1);
  expect(name.props.value).toBe('Asha Rao');

  save();
  await waitFor(() => expect(screen.queryByLabelText('Full name')).toBeNull());
  expect(create).toHaveBeenCalledTimes(2);
  expect(store.getState().travellerDetailsReducer.traveller).toMatchObject(asha);
});
