import { type SnackBarProps } from '../../../feedback/SnackBar';
import { writes } from '../../log';

export const snackBarProps: SnackBarProps = {
  message: 'This is snack bar',
  buttonText: 'Button',
  visible: true,
  duration: 10_000,
  onButtonPress: writes('on button Press'),
  onHide: () => {},
};
