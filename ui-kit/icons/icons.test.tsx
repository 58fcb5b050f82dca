/*
 * Renders the exported icons together without props, and fails if React or a library writes an
 * error to the console.
 */
import { render } from '@testing-library/react-native';
import { type Icon } from './icon';
import { Icons } from './index';

test('all icons render on phones without an error', () => {
  const complaints = jest.spyOn(console, 'error');
  render(
    <>
      {Object.values<Icon>(Icons).map((Icon, index) => (
        <Icon key={index} />
      ))}
    </>,
  );
  expect(complaints).not.toHaveBeenCalled();
});
