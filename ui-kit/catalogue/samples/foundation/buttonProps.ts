import { type ButtonProps } from '../../../button/Button';
import { writes } from '../../log';

export const buttonProps: ButtonProps = {
  type: 'PRIMARY',
  children: 'Press Me',
  selected: false,
  disabled: false,
  onPress: writes('Button Pressed'),
};
