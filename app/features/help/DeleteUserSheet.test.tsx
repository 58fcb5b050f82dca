import { NetworkLayer, ServerError, ServerErrorType, Toast } from '@tarvilo/base';
import { fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { appReducer } from '#/state/app/slice';
import { profileReducer } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { DeleteUserSheet } from './DeleteUserSheet';

const refusal = new ServerError('Not today', { type: ServerErrorType.NETWORK_REQUEST_FAILED });

test.each([
  ['Gone', () => Promise.resolve({ message: 'Gone' })],
  ['Not today', () => Promise.reject(refusal)],
])('screen readers on phones say once how the deletion has ended: %s', async (result, answer) => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  // Screen readers also say each toast.
  const toast = jest.spyOn(Toast, 'show').mockReset();
  jest.spyOn(NetworkLayer, 'delete').mockImplementation(answer as never);
  openStore({ appReducer, profileReducer }).draw(<DeleteUserSheet close={() => {}} />);
  fireEvent.press(screen.getByText('Yes'));
  await screen.findByText('Okay');
  const said = [...toast.mock.calls, ...announce.mock.calls].map(([text]) => text);
  expect(said).toEqual([result]);
});
