import { type StackHeaderProps } from '../../../scaffolding/StackHeader';
import { writes } from '../../log';

export const stackHeaderProps: StackHeaderProps = {
  title: 'Header Title',
  subTitle: 'Subheader text xyz',
  onBackClick: writes('back button pressed'),
};
