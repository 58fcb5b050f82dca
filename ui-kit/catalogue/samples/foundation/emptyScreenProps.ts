import { type EmptyScreenProps } from '../../../scaffolding/EmptyScreen';
import { writes } from '../../log';

export const emptyScreenProps: EmptyScreenProps = {
  heading: 'This list is empty',
  subHeading: 'This list is empty',
  btnText: 'Refresh',
  btnType: 'PRIMARY',
  onPress: writes('Button Pressed'),
};
