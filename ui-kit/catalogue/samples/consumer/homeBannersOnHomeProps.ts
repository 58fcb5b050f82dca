import { type ComponentProps } from 'react';
import { type BannersOnHome } from '../../../consumer-app/home/BannersOnHome';
import { picture } from '../../pictures';

export const homeBannersOnHomeProps: ComponentProps<typeof BannersOnHome> = {
  data: [
    { img: picture('poster/monsoon'), fullWidth: false },
    {
      img: picture('poster/sign-up'),
      action: { actionTitle: 'Get ₹1500 on Sign up', actionType: 'signup', url: '/user/login' },
      fullWidth: false,
    },
    {
      img: picture('poster/guarantee'),
      action: {
        actionTitle: '',
        actionType: 'serviceGuarantee',
        url: '/consumer/v3/ios/home/program/serviceguarantee',
      },
      fullWidth: false,
    },
    { img: picture('poster/snow'), fullWidth: true },
  ].map((data) => ({ data, containerStyle: { paddingTop: 8 } })),
};
