import { type ComponentProps } from 'react';
import { type HomeHeader } from '../../../approvals/home/HomeHeader';
import { writes } from '../../log';
import { picture } from '../../pictures';

export const homeHeaderProps: ComponentProps<typeof HomeHeader> = {
  profileName: 'Asha',
  profileImage: picture('icon/guests'),
  openProfileImagePicker: writes('open image picker'),
};
