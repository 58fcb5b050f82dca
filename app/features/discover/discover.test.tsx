import { NetworkLayer } from '@tarvilo/base';
import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appReducer } from '#/state/app/slice';
import { profileReducer } from '#/state/profile/slice';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import DiscoverScreen from './DiscoverScreen';
import { DiscoverSaga } from './saga';
import { discoverReducer } from './slice';

callDemoServer();

test('the stories can be loaded again after a failure, and their links open', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  const follow = jest.spyOn(NavigationService, 'navigateUsingDeeplink').mockReturnValue(false);
  jest.spyOn(NetworkLayer, 'get').mockResolvedValueOnce({ data: {} });
  const reducers = { appReducer, discoverReducer, profileReducer };
  openStore(reducers, DiscoverSaga).drawScreen('Discover', DiscoverScreen);
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));

  fireEvent.press(await screen.findByText('Two days in Madhuvanta'));
  fireEvent.press(screen.getAllByText('Books').at(-1)!);
  fireEvent.press(screen.getByText('Monsoon'));
  const url = (path: string) => expect.stringMatching(RegExp(`/stories/${path}$`));
  expect(navigate.mock.calls).toEqual([
    ['WebView', { url: url('two-days-in-madhuvanta'), title: 'Two days in Madhuvanta' }],
    ['WebView', { url: url('books'), title: 'Books' }],
  ]);
  expect(follow.mock.calls).toEqual([['/deals/monsoon']]);
});
